import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
  StackActions,
} from "@react-navigation/native";
import { useContext } from "react";
import { type AnyNavigation, navigateTo } from "@/navigation/navigateTo";
import { navigationRef, rootNavigation } from "@/navigation/navigationRef";
import type { ParamsOf } from "@/navigation/routeParams";
import type { RouteName } from "@/navigation/routes";

export type AppNavigation = NavigationProp<ParamListBase>;

/** Navigation by route name from anywhere: a screen, the frame around the screens, or a provider. */
export const useAppNavigation = () => {
  const screen = useContext(NavigationContext) as AppNavigation | undefined;
  const navigation = screen ?? (navigationRef as unknown as AppNavigation);

  /** Returns false, and does nothing, if this member's screens don't include the route. */
  const navigate = <Name extends RouteName>(name: Name, params?: ParamsOf<Name>) =>
    navigateTo((screen as AnyNavigation | undefined) ?? rootNavigation, name, params);

  /** Pushes a new page onto the caller's stack, even if the same screen is already open. */
  const push = <Name extends RouteName>(name: Name, params?: ParamsOf<Name>) =>
    navigation.dispatch(StackActions.push(name, params));

  const goHome = () => navigate("MainTabNavigator", { screen: "darire" });

  /** A screen that a link opened may have nothing behind it; its way back is the home screen. */
  const goBack = () => {
    if (!screen && !navigationRef.isReady()) return;
    if (navigation.canGoBack()) navigation.goBack();
    else goHome();
  };

  return {
    navigate,
    push,
    goBack,
    goHome,
    setParams: (params: Record<string, unknown>) => screen?.setParams(params),
    setOptions: (options: Record<string, unknown>) => screen?.setOptions(options),
    navigation,
  };
};
