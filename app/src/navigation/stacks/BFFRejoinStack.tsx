import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const screens: StackScreens = {
  bffRejoinShipping: { title: "Shipping" },
  bffRejoinBilling: { title: "Billing" },
  postTierRejoin: { title: "Welcome back" },
  postBFFRejoin: { title: "Welcome back" },
};

export const BFFRejoinStack = () => (
  <ScreenStack navigator="BFFRejoinStack" screens={screens} headerShown={false} />
);
