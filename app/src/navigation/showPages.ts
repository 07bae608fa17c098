import { CommonActions, type NavigationState } from "@react-navigation/native";
import { navigationRef } from "@/navigation/navigationRef";
import type { NavigatorName, RouteName } from "@/navigation/routes";

const stateOf = (navigator: NavigatorName, state: NavigationState): NavigationState | undefined => {
  for (const route of state.routes) {
    if (route.state?.stale !== false) continue;
    const below = route.state as NavigationState;
    const found = route.name === navigator ? below : stateOf(navigator, below);
    if (found) return found;
  }
  return undefined;
};

/**
 * Replaces the pages of a stack, the last one in front. A member who has left the stack meanwhile stays where they are,
 * and finds these pages on coming back.
 */
export const showPages = (navigator: NavigatorName, ...names: RouteName[]) => {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const stack = root && stateOf(navigator, root);
  if (!stack) return;
  const routes = names.map((name) => stack.routes.find((route) => route.name === name) ?? { name });
  const pages = { index: routes.length - 1, routes } as Parameters<typeof CommonActions.reset>[0];
  navigationRef.dispatch({ ...CommonActions.reset(pages), target: stack.key });
};
