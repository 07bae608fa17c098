/*
 * Puts three home and selection pages into one stack, all imported directly rather than through
 * `ownFile`.
 */
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";
import { DaRire } from "@/ui/screens/home/DaRire";
import { DynamicHomeExp } from "@/ui/screens/home/DynamicHomeExp";
import { BestNewBooks } from "@/ui/screens/selections/BestNewBooks";

/**
 * One object for all three routes: a change here reaches each of them. Spread it to vary a single
 * route.
 */
const params = { darkMode: true, showLogo: false, showTitleOnScroll: true, hideBox: false };

const screens: StackScreens<"DaRireStack"> = {
  darire: { component: DaRire, params },
  home: { component: DynamicHomeExp, params },
  bnb: { component: BestNewBooks, params },
};

/** The member's home. */
export const DaRireStack = () => <ScreenStack navigator="DaRireStack" screens={screens} />;
