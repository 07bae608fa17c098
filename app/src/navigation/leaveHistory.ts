import { CommonActions, type NavigationState } from "@react-navigation/native";
import { navigationRef } from "@/navigation/navigationRef";
import type { RouteName } from "@/navigation/routes";

type Route = NavigationState["routes"][number];

/** The state without the finished pages: the same object where it held none, nothing where it held no other. */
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

  // Behind the root stack's screens there is always the one where the app opens.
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
 * Nobody goes back into a page that has done its work: a purchase, a conversion, a sign-in. Called once the next
 * screen is in front, it takes the pages out of the history, in whichever navigator they stand.
 */
export const leaveHistory = (...finished: RouteName[]) => {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const next = state && without(finished, state, true);
  if (next && next !== state) navigationRef.dispatch({ ...CommonActions.reset(next), target: state.key });
};
