import { ScreenStack } from "@/navigation/ScreenStack";

export const GiftRedeemStack = () => <ScreenStack navigator="GiftRedeemStack" headerShown={false} />;
