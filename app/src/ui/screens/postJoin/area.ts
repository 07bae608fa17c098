/** What follows on joining, one file of its own in the browser. Nothing else of this folder is imported from outside. */
export { ChooseAvatar } from "./ChooseAvatar";
export { JoinConfirmation } from "./JoinConfirmation";
export { AudiobooksPref, Occupation, PostJoinSurvey, PostJoinSurveyTwo, Tourlark } from "./questions";
export { MembershipUpgrade } from "./upgrade/MembershipUpgrade";
