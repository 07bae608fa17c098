/*
 * Serves the wishlist as a stack with a single page, imported through `ownFile` and given the
 * menu.
 */
import { ownFile } from "@/navigation/ownFile";
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const Wishlist = ownFile(async () => (await import("@/ui/screens/tbr/area")).Wishlist);

const screens: StackScreens<"TBRStack"> = {
  tbr: { component: Wishlist, title: "Your TBR", params: { darkMode: true, showMenu: true } },
};

export const TBRStack = () => <ScreenStack navigator="TBRStack" screens={screens} />;
