import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const screens: StackScreens = {
  swagShop: { title: "Merchery", params: { darkMode: true, showMenu: true } },
  swagPdp: { title: "Merchery", options: { headerShown: false } },
  sizeChart: { title: "Size chart" },
};

export const SwagShopStack = () => <ScreenStack navigator="SwagShopStack" screens={screens} />;
