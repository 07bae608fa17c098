import { ownFile } from "@/navigation/ownFile";
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const HowItWorks = ownFile(async () => (await import("@/ui/screens/join/area")).HowItWorks);

const screens: StackScreens = {
  join: { title: "Review order" },
  joinShip: { title: "Shipping" },
  joinBilling: { title: "Billing" },
  joinReview: { title: "Review" },
  HowItWorks: { title: "How it works", component: HowItWorks },
  rejoin: { title: "Resume your membership." },
};

export const JoinStack = () => <ScreenStack navigator="JoinStack" screens={screens} headerShown={false} />;
