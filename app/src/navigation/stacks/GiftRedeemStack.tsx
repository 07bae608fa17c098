import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";
import { EnterAccountInfo } from "@/ui/screens/entry/EnterAccountInfo";
import { EnterPassword } from "@/ui/screens/entry/EnterPassword";
import { EntryStart } from "@/ui/screens/entry/EntryStart";

const screens: StackScreens = {
  giftEntryStart: { component: EntryStart },
  giftEnterPassword: { component: EnterPassword },
  giftEnterAccountInfo: { component: EnterAccountInfo },
  giftEnterCode: { title: "Redeem a gift" },
  giftUserRedeem: { title: "Your address" },
};

export const GiftRedeemStack = () => (
  <ScreenStack navigator="GiftRedeemStack" screens={screens} headerShown={false} />
);
