import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const screens: StackScreens = {
  swagShop: { title: "Merchery", params: { darkMode: true, showMenu: true } },
  swagPdp: { options: { headerShown: false } },
};

export const SwagShopStack = () => <ScreenStack navigator="SwagShopStack" screens={screens} />;
