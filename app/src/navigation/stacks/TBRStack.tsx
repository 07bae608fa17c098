import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const screens: StackScreens = {
  tbr: { title: "To be read", params: { darkMode: true, showMenu: true } },
};

export const TBRStack = () => <ScreenStack navigator="TBRStack" screens={screens} />;
