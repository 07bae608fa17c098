/** The screens of coming back, one file of their own in the browser. Nothing else of this folder is imported from outside. */
export { CCFailLitMagRenewal } from "./CCFailLitMagRenewal";
export { CCFailRenewal } from "./CCFailRenewal";
export { PostRejoinSurvey } from "./PostRejoinSurvey";
export { BareRejoinReview, RejoinReview } from "./RejoinReview";
