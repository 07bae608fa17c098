/*
 * Gives `BestNewBooks` a stack of its own, with `showMenu` where the `bnb` route of `AddonsStack`
 * has a `backPath`.
 */
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";
import { BestNewBooks } from "@/ui/screens/selections/BestNewBooks";

const screens: StackScreens<"BestNewBooksStack"> = {
  bestNewBooks: {
    component: BestNewBooks,
    params: { darkMode: true, showLogo: false, showTitleOnScroll: true, hideBox: false, showMenu: true },
  },
};

export const BestNewBooksStack = () => <ScreenStack navigator="BestNewBooksStack" screens={screens} />;
