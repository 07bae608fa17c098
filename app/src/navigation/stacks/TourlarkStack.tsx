import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const screens: StackScreens = {
  trlk: { title: "Tourlark" },
  virtualLanding: { title: "Tourlark" },
  trlkDetails: { title: "Tourlark episode" },
};

export const TourlarkStack = () => (
  <ScreenStack navigator="TourlarkStack" screens={screens} headerShown={false} />
);
