import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const screens: StackScreens = {
  join: { title: "Review order" },
  joinShip: { title: "Shipping" },
  joinBilling: { title: "Billing" },
  joinReview: { title: "Review" },
  HowItWorks: { title: "How it works" },
  rejoin: { title: "Resume your membership." },
};

export const JoinStack = () => <ScreenStack navigator="JoinStack" screens={screens} headerShown={false} />;
