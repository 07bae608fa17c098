/*
 * Checks `useAppNavigation`, `navigateTo` and `leaveHistory` against a real navigation container
 * holding a small copy of the app's nested navigators. Each page stores its hook result by route
 * name, the tests call those results, and `open` turns the container's state into a path to
 * compare. Every test starts from a fresh render, with `welcome` in front.
 */
import { NavigationContainer, type ParamListBase } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, render } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Text } from "react-native";
import { leaveHistory } from "@/navigation/leaveHistory";
import { navigateTo } from "@/navigation/navigateTo";
import { navigationRef, rootNavigation } from "@/navigation/navigationRef";
import { navigatorScreens } from "@/navigation/routes";

import { useAppNavigation } from "@/navigation/useAppNavigation";

type ScreenComponent = (props: { route: { name: string } }) => ReactNode;
/**
 * The hook's newest result per route name, filled as pages render. It isn't emptied between tests,
 * so use only pages that the running test has opened.
 */
const current: Record<string, ReturnType<typeof useAppNavigation>> = {};

const Page = ({ route }: { route: { name: string } }) => {
  current[route.name] = useAppNavigation();
  return <Text>{route.name}</Text>;
};

/**
 * The navigator is created once per call, outside the returned component. Created during render,
 * it would be a new type each time and lose its state. The first key is the screen it starts on.
 */
const stack = (screens: Record<string, ScreenComponent>) => {
  const { Navigator, Screen } = createStackNavigator<ParamListBase>();
  return () => (
    <Navigator screenOptions={{ headerShown: false, animation: "none" }}>
      {Object.entries(screens).map(([name, component]) => (
        <Screen key={name} name={name} component={component} />
      ))}
    </Navigator>
  );
};
const pages = (names: readonly string[]) => Object.fromEntries(names.map((name) => [name, Page]));

/**
 * A stack stands in for the tabs too, which `open` relies on.
 */
const MainTabs = stack({
  DaRireStack: stack(pages(navigatorScreens.DaRireStack)),
  AddonsStack: stack(pages(navigatorScreens.AddonsStack)),
  AccountStack: stack(pages(navigatorScreens.AccountStack)),
});
const AppStack = stack({
  EntryStack: stack(pages(navigatorScreens.EntryStack)),
  MainTabNavigator: MainTabs,
  boxPreview: Page,
  pdp: Page,
});
const Root = stack({ AppStack });

/**
 * Follows the last route of each level down, as in a stack that is the one in front. The outermost
 * name, `AppStack`, is dropped: `AppStack`, `MainTabNavigator`, `AddonsStack`, `allMonths` gives
 * "MainTabNavigator AddonsStack allMonths". A navigator that hasn't rendered has no state yet,
 * which ends the walk.
 */
const open = () => {
  const names: string[] = [];
  let state = navigationRef.getRootState() as { routes: { name: string; state?: unknown }[] } | undefined;
  while (state) {
    const route = state.routes[state.routes.length - 1];
    names.push(route?.name ?? "");
    state = route?.state as typeof state;
  }
  return names.slice(1).join(" ");
};

beforeEach(() => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Root />
    </NavigationContainer>,
  );
});

// `as const` keeps the names as literals, which `navigate` needs for its typed route names. The
// last case expects no move at all.
it.each([
  ["a screen of a tab that was never shown", "hiw", undefined, "MainTabNavigator AccountStack hiw"],
  [
    "a stack with its screen",
    "AddonsStack",
    { screen: "allMonths" },
    "MainTabNavigator AddonsStack allMonths",
  ],
  [
    "a request that leaves levels out",
    "MainTabNavigator",
    { screen: "darire" },
    "MainTabNavigator DaRireStack darire",
  ],
  ["a screen of the caller's own stack", "entryStart", undefined, "EntryStack entryStart"],
  ["a screen that the root stack does not hold", "BoxOrderSummary", undefined, "EntryStack welcome"],
] as const)("reaches %s", (_case, name, params, expected) => {
  act(() => current.welcome?.navigate(name, params));
  expect(open()).toBe(expected);
});

it("goes back to a screen that is open instead of laying a copy over it", () => {
  act(() => current.welcome?.navigate("boxPreview"));
  act(() => current.boxPreview?.navigate("pdp", { itemId: 7 }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: "pdp", params: { itemId: 7 } });
  // Must drop `pdp` and uncover the first `boxPreview`. With a copy on top, the next `goBack`
  // would land on `pdp` instead of `welcome`.
  act(() => current.pdp?.navigate("boxPreview"));
  act(() => current.boxPreview?.goBack());
  expect(open()).toBe("EntryStack welcome");
});

it("leads home when nothing lies behind the screen", () => {
  act(() => current.welcome?.goBack());
  expect(open()).toBe("MainTabNavigator DaRireStack darire");
});

it("a page of a tab that was never shown has the tab's first page behind it", () => {
  act(() => current.welcome?.navigate("allMonths"));
  act(() => current.allMonths?.goBack());
  expect(open()).toBe("MainTabNavigator AddonsStack addons");
});

it("works for code outside the screens", () => {
  // Goes through `rootNavigation`, without any page's hook.
  act(() => navigateTo(rootNavigation, "boxPreview"));
  expect(open()).toBe("boxPreview");
});

it("a finished page leaves the history, wherever it stands, and is never taken from the front", () => {
  // Goes back for real, so it uses up the front page, and the next step starts from the page it
  // uncovered.
  const behind = () => {
    act(() => navigationRef.goBack());
    return open();
  };
  act(() => current.welcome?.navigate("AccountStack", { screen: "accountDetails" }));
  act(() => current.accountDetails?.navigate("giftConvert"));
  // `giftConvert` is in front here, so it has to stay. Once `boxPreview` covers it, the same call
  // removes it, and going back skips to `accountDetails`.
  act(() => leaveHistory("giftConvert"));
  expect(open()).toBe("MainTabNavigator AccountStack giftConvert");
  act(() => current.giftConvert?.navigate("boxPreview"));
  act(() => leaveHistory("giftConvert"));
  expect(behind()).toBe("MainTabNavigator AccountStack accountDetails");

  // The finished page is the only one of its stack, so the stack goes back to its first page.
  act(() => current.accountDetails?.navigate("boxPreview"));
  act(() => leaveHistory("accountDetails"));
  expect(behind()).toBe("MainTabNavigator AccountStack accountDetails");

  act(() => current.accountDetails?.navigate("pdp", { itemId: 7 }));
  act(() => leaveHistory("EntryStack", "MainTabNavigator"));
  expect(behind()).toBe("boxPreview");
});
