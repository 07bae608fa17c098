/*
 * Serves the shop's landing, product and size chart pages as one stack, loaded through `ownFile`.
 */
import { ownFile } from "@/navigation/ownFile";
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const Merchery = ownFile(async () => (await import("@/ui/screens/shop/area")).Merchery);
const SizeChart = ownFile(async () => (await import("@/ui/screens/shop/area")).SizeChart);
const SwagProductDetail = ownFile(async () => (await import("@/ui/screens/shop/area")).SwagProductDetail);

/**
 * `swagPdp` turns the header off for itself alone, through `options`; the other two leave it to
 * `ScreenStack`.
 */
const screens: StackScreens<"SwagShopStack"> = {
  swagShop: { component: Merchery, title: "Merchery", params: { darkMode: true, showMenu: true } },
  swagPdp: { component: SwagProductDetail, options: { headerShown: false } },
  sizeChart: { component: SizeChart },
};

export const SwagShopStack = () => <ScreenStack navigator="SwagShopStack" screens={screens} />;
