/** The screens of joining, one file of their own in the browser. Nothing else of this folder is imported from outside. */
export { HowItWorks } from "./HowItWorks";
export { Join } from "./Join";
export { JoinBilling } from "./JoinBilling";
export { JoinReview } from "./JoinReview";
export { JoinShip } from "./JoinShip";
