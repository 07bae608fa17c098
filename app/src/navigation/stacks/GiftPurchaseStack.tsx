import { ScreenStack } from "@/navigation/ScreenStack";

export const GiftPurchaseStack = () => <ScreenStack navigator="GiftPurchaseStack" headerShown={false} />;
