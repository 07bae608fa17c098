import { CommonActions, type NavigationState } from "@react-navigation/native";
import { navigationRef } from "@/navigation/navigationRef";
import type { RouteName } from "@/navigation/routes";

type Route = NavigationState["routes"][number];

/**
 * The navigation state without the finished pages. Returns the same object if it held none of them, and undefined if it
 * held nothing else.
 */
const without = (finished: string[], state: NavigationState, isInFront: boolean) => {
  const front = isInFront ? state.routes[state.index] : undefined;
  const routes = state.routes.flatMap((route): Route | Route[] => {
    if (route !== front && state.type === "stack" && finished.includes(route.name)) return [];
    if (route.state?.stale !== false) return route;
    const below = without(finished, route.state as NavigationState, route === front);
    if (below === route.state) return route;
    // Without a state, the navigator opens at its first screen.
    return below ? { ...route, state: below } : { key: route.key, name: route.name };
  });
  if (routes.length === state.routes.length && routes.every((route, i) => route === state.routes[i]))
    return state;

  // If the root stack's first screen was removed, the one where the app opens takes its place, so that Back leads
  // somewhere.
  const home = state.routeNames.find((name) => !finished.includes(name));
  const isRoot = state.routeNames.includes("MainTabNavigator");
  if (
    isRoot &&
    home &&
    routes[0]?.key !== state.routes[0]?.key &&
    !routes.some(({ name }) => name === home || name === "MainTabNavigator")
  ) {
    routes.unshift({ key: `${home}-behind`, name: home });
  }
  const index = state.type === "stack" ? routes.length - 1 : state.index;
  return routes.length > 0 ? { ...state, routes, index } : undefined;
};

/**
 * Removes finished pages, such as a purchase or a sign-in, from the history of all navigators, so that Back doesn't
 * lead into them. Call it once the next screen is in front: a page in front is never removed.
 */
export const leaveHistory = (...finished: RouteName[]) => {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const next = state && without(finished, state, true);
  if (next && next !== state) navigationRef.dispatch({ ...CommonActions.reset(next), target: state.key });
};
