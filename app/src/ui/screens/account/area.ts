/** The member's account, one file of its own in the browser. Nothing else of this folder is imported from outside. */
export { BareGiftConvert, GiftConvert } from "./gift/GiftConvert";
export { GiftRejoinReview } from "./gift/GiftRejoinReview";
export { OrderHistory } from "./orders/OrderHistory";
export { OrderHistoryDetail } from "./orders/OrderHistoryDetail";
export { MyPlanScreen } from "./plan/MyPlanScreen";
export { AccountDetails } from "./profile/AccountDetails";
export { ReferAFriend } from "./referrals/ReferAFriend";
export { CallToCancel } from "./renewal/CallToCancel";
export { MembershipDetails } from "./renewal/MembershipDetails";
export { AppSettings } from "./settings/AppSettings";
