/** The screens of giving and redeeming, one file of their own in the browser. Nothing else of this folder is imported from outside. */
export { CustomizeGiftCard } from "./CustomizeGiftCard";
export { GiftBillingSummary } from "./GiftBillingSummary";
export { GiftLandingExp120 } from "./GiftLanding";
export { GiftPurchaseConfirmation } from "./GiftPurchaseConfirmation";
export { GiftRedeem } from "./redeem/GiftRedeem";
export { GiftUserRedeem } from "./redeem/GiftUserRedeem";
export { SelectDeliveryMethod } from "./SelectDeliveryMethod";
export { SelectDetail } from "./SelectDetail";
export { SelectPlanExp120 } from "./SelectPlan";
