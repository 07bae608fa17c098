/** The member's account, one file of its own in the browser. Nothing else of this folder is imported from outside. */
export { OrderHistory } from "./orders/OrderHistory";
export { OrderHistoryDetail } from "./orders/OrderHistoryDetail";
export { MyPlanScreen } from "./plan/MyPlanScreen";
export { AccountDetails } from "./profile/AccountDetails";
export { ReferAFriend } from "./referrals/ReferAFriend";
export { AppSettings } from "./settings/AppSettings";
