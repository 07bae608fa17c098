export { AudiobooksPlatformSurvey } from "./AudiobooksPlatformSurvey";
export { BirthdayPopup } from "./BirthdayPopup";
export { BookFormatSurvey } from "./BookFormatSurvey";
export { PostCycleSurvey } from "./PostCycleSurvey";
