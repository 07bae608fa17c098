/** Rejoining for members with a loyalty tier, one file of its own in the browser. Nothing else of this folder is imported from outside. */
export { BFFRejoinBilling } from "./BFFRejoinBilling";
export { BFFRejoinShipping } from "./BFFRejoinShipping";
export { PostBFFRejoin } from "./PostBFFRejoin";
export { PostTierRejoin } from "./PostTierRejoin";
