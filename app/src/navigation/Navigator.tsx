import { getDrawerStatusFromState } from "@react-navigation/drawer";
import {
  DefaultTheme,
  DrawerActions,
  type DrawerNavigationState,
  NavigationContainer,
  type ParamListBase,
  type Route,
} from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { DrawerNavigator } from "@/navigation/DrawerNavigator";
import { navigateTo } from "@/navigation/navigateTo";
import { navigationRef, rootNavigation } from "@/navigation/navigationRef";
import { openLink, setLinksOpen } from "@/navigation/openLink";
import { pageAddress } from "@/navigation/pageAddress";
import { RootSheets } from "@/navigation/RootSheets";
import { focus } from "@/platform/focus";
import { monitoring } from "@/platform/monitoring";
import { pageHistory } from "@/platform/pageHistory";
import { analyticsService } from "@/services/analytics/analyticsService";
import { appEmitter } from "@/services/appEmitter";
import { useAppDispatch, useAppSelector } from "@/store";
import { setHideNavigationTabBar, setShowMiniTray } from "@/store/actions";
import { ColorPalette } from "@/ui/theme/ColorPalette";

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: ColorPalette.white } };

const routesWithoutTabBar = [
  "giftSelectPlan",
  "giftSelectDeliveryMethod",
  "giftSelectDetail",
  "giftBillingSummary",
  "pdp",
  "audioPdp",
  "swagRewardPdp",
  "hatPdp",
];

/** The screens on which a visitor signs in. */
const signInSteps = ["entryStart", "enterPassword", "giftEntryStart", "giftEnterPassword", "resetPassword"];

/** Opens the link that launched the app, or a newer one that has arrived before the screens were mounted. */
const useEarlierLinks = (isReady: boolean) => {
  useEffect(() => {
    if (!isReady) return;
    const hasNewerLink = setLinksOpen(true);
    void pageHistory.takeLaunchLink().then((link) => link && !hasNewerLink && openLink(link));
    return () => void setLinksOpen(false);
  }, [isReady]);
};

const isMenuOpen = () =>
  getDrawerStatusFromState(navigationRef.getRootState() as DrawerNavigationState<ParamListBase>) === "open";

const usePageHistory = (isReady: boolean) => {
  useEffect(() => {
    if (!isReady) return;
    const history = pageHistory.follow({
      canGoBack: () => navigationRef.isReady() && navigationRef.canGoBack(),
      // The menu covers the page, so Back closes it first.
      goBack: () =>
        isMenuOpen() ? navigationRef.dispatch(DrawerActions.closeDrawer()) : navigationRef.goBack(),
      openLink,
      address: () => pageAddress(navigationRef.getRootState()),
    });
    const unsubscribe = navigationRef.addListener("state", history.update);
    return () => {
      unsubscribe();
      history.stop();
    };
  }, [isReady]);
};

/** The navigation root: the one container, and what acts on navigation as a whole. */
export const Navigator = () => {
  const dispatch = useAppDispatch();
  const isTabBarHidden = useAppSelector(({ ui }) => ui.hideNavigationTabBar);
  const isMiniTrayOpen = useAppSelector(({ ui }) => Boolean(ui.showMiniTray));
  const [isReady, setIsReady] = useState(false);
  // A ref, not state: a new route must not render the root again.
  const currentRoute = useRef<Route<string> | undefined>(undefined);
  useEarlierLinks(isReady);
  usePageHistory(isReady);

  useEffect(
    () =>
      appEmitter.on("authenticationError", () => {
        // After a lost sign-in every pending request fails with this event, some late. A late one must not interrupt a
        // new sign-in.
        if (signInSteps.includes(navigationRef.getCurrentRoute()?.name ?? "")) return;
        appEmitter.emit("leaveSheets", {});
        navigateTo(rootNavigation, "EntryStack", { screen: "welcome" });
      }),
    [],
  );

  // An emergency unmounts the screens, but the store keeps these flags. Without the reset the app would come back
  // without its tab bar.
  useEffect(
    () => () => {
      dispatch(setHideNavigationTabBar(false));
      dispatch(setShowMiniTray(false));
    },
    [dispatch],
  );

  const onReady = () => {
    currentRoute.current = navigationRef.getCurrentRoute();
    if (currentRoute.current) monitoring.trackView(currentRoute.current.name);
    setIsReady(true);
  };

  const onStateChange = () => {
    const last = currentRoute.current;
    const route = navigationRef.getCurrentRoute();
    currentRoute.current = route;
    if (route?.key !== last?.key) focus.toScreen();
    if (!route || route.name === last?.name) return;
    if (routesWithoutTabBar.includes(route.name)) {
      dispatch(setHideNavigationTabBar(true));
    } else {
      if (isTabBarHidden) dispatch(setHideNavigationTabBar(false));
      if (isMiniTrayOpen) dispatch(setShowMiniTray(false));
    }
    // The name only: parameters can hold a password-reset token.
    monitoring.trackView(route.name);
    void analyticsService.trackScreenView(route.name);
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      onReady={onReady}
      onStateChange={onStateChange}
      documentTitle={{
        formatter: (options) => (options?.title ? `${options.title} – Readvane` : "Readvane"),
      }}
    >
      <DrawerNavigator currentRoute={currentRoute} />
      <RootSheets />
    </NavigationContainer>
  );
};
