import { CommonActions, type NavigationProp, type ParamListBase } from "@react-navigation/native";
import type { ParamsOf } from "@/navigation/routeParams";
import { isNavigator, navigatorScreens, pathBelow, type RouteName } from "@/navigation/routes";

/** What a screen's `navigation` and the container's ref have in common. */
export type AnyNavigation = Pick<NavigationProp<ParamListBase>, "dispatch"> & {
  getState: () => NavigatorState | undefined;
  getParent: () => AnyNavigation | undefined;
};

interface NavigatorState {
  key?: string;
  routeNames?: string[];
  routes: { name: string; state?: unknown }[];
}

type Params = Record<string, unknown> | undefined;

/** "AddonsStack" with `{ screen: "addonsDetail", params }` names two routes; the innermost gets the parameters. */
const namedRoutes = (name: string, params: Params) => {
  const names = [name];
  let rest = params;
  while (isNavigator(names[names.length - 1] ?? "") && typeof rest?.screen === "string") {
    names.push(rest.screen);
    rest = rest.params as Params;
  }
  // Navigating to "AppStack" itself would leave an open menu over the new screen.
  if (name === "AppStack" && names.length > 1) names.shift();
  return { names, params: rest };
};

/** Adds the navigators that a request leaves out between two routes. */
const fullPath = (start: readonly string[], names: readonly string[]) => {
  const path = [...start];
  for (const next of names) path.push(...(pathBelow(path[path.length - 1] ?? "", next) ?? [next]));
  return path;
};

/**
 * The first pages of these tabs. A tab shows the page that was last in front; if another page opened without the first
 * one below it, nothing would lead to the first.
 */
const firstPages: Record<string, string> = {
  AddonsStack: navigatorScreens.AddonsStack[0],
  BookshelfStack: navigatorScreens.BookshelfStack[0],
  listen: navigatorScreens.listen[0],
};

/** `pop` goes back to a screen that is already open; without it a second copy would be laid over it. */
const navigateAction = (path: string[], params: Params) => {
  const [first = "", ...below] = path;
  const nested = below.reduceRight<Params>((inner, screen, index) => {
    const firstPage = firstPages[path[index] ?? ""] ?? screen;
    return { screen, pop: true, initial: screen === firstPage, ...(inner ? { params: inner } : {}) };
  }, params);
  return CommonActions.navigate(first, nested, { pop: true });
};

export const appStackOf = (state: NavigatorState | undefined) =>
  state?.routes.find((route) => route.name === "AppStack")?.state as NavigatorState | undefined;

/**
 * Goes to any route by its name, or by a navigator's name with `screen` and `params`. Looks in the caller's own
 * navigator and those above it first, then in the rest of the app. Returns false, and does nothing, if the root stack
 * doesn't hold the screen at the moment.
 */
export const navigateTo = <Name extends RouteName>(
  from: AnyNavigation,
  name: Name,
  params?: ParamsOf<Name>,
): boolean => {
  const request = namedRoutes(name, params as Params);
  const [first = "", ...rest] = request.names;

  for (let level: AnyNavigation | undefined = from; level; level = level.getParent()) {
    const state = level.getState();
    if (state?.routeNames?.includes(first)) {
      level.dispatch({ ...navigateAction(fullPath([first], rest), request.params), target: state.key });
      return true;
    }
    const root = state?.routeNames?.includes("MainTabNavigator") ? state : appStackOf(state);
    const start = root && pathBelow("AppStack", first, root.routeNames);
    if (start) {
      level.dispatch({ ...navigateAction(fullPath(start, rest), request.params), target: root.key });
      return true;
    }
  }
  return false;
};
