/*
 * Serves the pages for buying a gift membership, from landing page to confirmation, as one stack
 * without a header. All components come from the gifts area through `ownFile`, and the table ties
 * them to their routes and titles.
 */
import { ownFile } from "@/navigation/ownFile";
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

/**
 * The local name differs from the export: `Gift` is `GiftLandingExp120`, and `SelectPlan` below is
 * `SelectPlanExp120`. Swapping in another variant needs a change only here, as the table knows
 * just the local names.
 */
const Gift = ownFile(async () => (await import("@/ui/screens/gifts/area")).GiftLandingExp120);
const SelectPlan = ownFile(async () => (await import("@/ui/screens/gifts/area")).SelectPlanExp120);
const SelectDeliveryMethod = ownFile(
  async () => (await import("@/ui/screens/gifts/area")).SelectDeliveryMethod,
);
const SelectDetail = ownFile(async () => (await import("@/ui/screens/gifts/area")).SelectDetail);
const CustomizeGiftCard = ownFile(async () => (await import("@/ui/screens/gifts/area")).CustomizeGiftCard);
const GiftBillingSummary = ownFile(async () => (await import("@/ui/screens/gifts/area")).GiftBillingSummary);
const GiftPurchaseConfirmation = ownFile(
  async () => (await import("@/ui/screens/gifts/area")).GiftPurchaseConfirmation,
);

const screens: StackScreens<"GiftPurchaseStack"> = {
  gift: { component: Gift, title: "Gift a membership" },
  giftSelectPlan: { component: SelectPlan, title: "Plan" },
  giftSelectDeliveryMethod: { component: SelectDeliveryMethod, title: "Delivery" },
  giftSelectDetail: { component: SelectDetail, title: "Details" },
  giftCustomizeGiftCard: { component: CustomizeGiftCard, title: "Gift card" },
  giftBillingSummary: { component: GiftBillingSummary, title: "Billing" },
  giftPurchaseConfirmation: { component: GiftPurchaseConfirmation, title: "Thank you" },
};

export const GiftPurchaseStack = () => (
  <ScreenStack navigator="GiftPurchaseStack" screens={screens} headerShown={false} />
);
