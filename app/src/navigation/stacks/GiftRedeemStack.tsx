/*
 * Serves the gift redeeming pages as one headerless stack, joining three directly imported entry
 * pages with two from the gifts area.
 */
import { ownFile } from "@/navigation/ownFile";
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";
import { EnterAccountInfo } from "@/ui/screens/entry/EnterAccountInfo";
import { EnterPassword } from "@/ui/screens/entry/EnterPassword";
import { EntryStart } from "@/ui/screens/entry/EntryStart";

const GiftRedeem = ownFile(async () => (await import("@/ui/screens/gifts/area")).GiftRedeem);
const GiftUserRedeem = ownFile(async () => (await import("@/ui/screens/gifts/area")).GiftUserRedeem);

/**
 * Routes are reached by bare name, so the `gift` prefix keeps these entry pages apart from the
 * same components in `EntryStack`, such as `entryStart`.
 */
const screens: StackScreens<"GiftRedeemStack"> = {
  giftEntryStart: { component: EntryStart },
  giftEnterPassword: { component: EnterPassword },
  giftEnterAccountInfo: { component: EnterAccountInfo },
  giftEnterCode: { component: GiftRedeem, title: "Redeem a gift" },
  giftUserRedeem: { component: GiftUserRedeem, title: "Your address" },
};

export const GiftRedeemStack = () => (
  <ScreenStack navigator="GiftRedeemStack" screens={screens} headerShown={false} />
);
