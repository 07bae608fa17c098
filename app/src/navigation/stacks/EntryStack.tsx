/*
 * Serves the welcome, sign-in and account pages as one stack, with every component imported
 * directly.
 */
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";
import { AccountConfirm } from "@/ui/screens/entry/AccountConfirm";
import { EnterAccountInfo } from "@/ui/screens/entry/EnterAccountInfo";
import { EnterPassword } from "@/ui/screens/entry/EnterPassword";
import { EntryStart } from "@/ui/screens/entry/EntryStart";
import { ResetPassword } from "@/ui/screens/entry/ResetPassword";
import { WelcomeFlow } from "@/ui/screens/entry/WelcomeFlow";

/**
 * Only `welcome` hides its header through its own options. `GiftRedeemStack` reuses `EntryStart`,
 * `EnterPassword` and `EnterAccountInfo`, so a change to one of them affects both flows.
 */
const screens: StackScreens<"EntryStack"> = {
  welcome: { component: WelcomeFlow, options: { headerShown: false } },
  entryStart: { component: EntryStart },
  enterPassword: { component: EnterPassword },
  resetPassword: { component: ResetPassword },
  enterAccountInfo: { component: EnterAccountInfo },
  accountConfirm: { component: AccountConfirm },
};

export const EntryStack = () => <ScreenStack navigator="EntryStack" screens={screens} />;
