import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const screens: StackScreens = {
  gift: { title: "Gift a membership" },
  giftSelectPlan: { title: "Plan" },
  giftSelectDeliveryMethod: { title: "Delivery" },
  giftSelectDetail: { title: "Details" },
  giftCustomizeGiftCard: { title: "Gift card" },
  giftBillingSummary: { title: "Billing" },
  giftPurchaseConfirmation: { title: "Thank you" },
};

export const GiftPurchaseStack = () => (
  <ScreenStack navigator="GiftPurchaseStack" screens={screens} headerShown={false} />
);
