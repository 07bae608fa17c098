/*
 * Builds a screen's header from its route parameters, the member's account and the animated scroll
 * position. One path ends early with a bare logo. The other stacks a background, fading button
 * backdrops and a row with a left control, a title and the box button. The left control is picked
 * by a fixed order of cases, and its cell stays 44 points wide when nothing is picked, so the
 * title does not shift.
 */
import { DrawerActions, type NavigationProp, type ParamListBase } from "@react-navigation/native";
import { use } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import type { RouteName } from "@/navigation/routeNames";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useCanGoBack } from "@/navigation/useCanGoBack";
import { useAccount } from "@/providers/AccountProvider";
import { useScrollPosition } from "@/providers/ScrollPositionProvider";
import { CloseButton } from "@/ui/elements/shared/CloseButton";
import { LogoVnq } from "@/ui/elements/shared/LogoVnq";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { AppHeaderTitle } from "./AppHeaderTitle";
import { BackButton } from "./BackButton";
import { BoxButton } from "./BoxButton";
import { BoxDualViewHeader } from "./BoxDualViewHeader";
import { MenuButton } from "./MenuButton";
import { NavigationalButton } from "./NavigationalButton";
import { PageStatusBar } from "./PageStatusBar";

/** The height of the header's row, without the status bar above it. */
export const HEADER_HEIGHT = 48;

/** The route parameters by which a screen configures its header. */
export type AppHeaderParams = {
  showMenu?: boolean;
  darkMode?: boolean;
  /**
   * Left out, it counts as true in AppHeaderTitle, so hiding the title takes an explicit false.
   */
  showTitle?: boolean;
  showLogo?: boolean;
  hideBox?: boolean;
  hideBack?: boolean;
  showTitleOnScroll?: boolean;
  /**
   * Takes the early return below, where darkMode is the one other parameter still read.
   */
  onlyLogo?: boolean;
  /**
   * The background starts transparent and becomes solid over the first 100 points of scrolling.
   */
  isFloating?: boolean;
  /**
   * Wins over the navigation history, and shows the arrow even when there is nothing to go back
   * to.
   */
  backPath?: RouteName;
  onClose?: () => void;
  /**
   * Puts the box tabs in place of the title.
   */
  isDualView?: boolean;
};

type HeaderNavigation = Pick<NavigationProp<ParamListBase>, "canGoBack" | "goBack" | "dispatch">;

type AppHeaderNavigationProps = {
  navigation: HeaderNavigation;
  route: { params?: object };
  options?: { title?: string };
};

export const AppHeaderNavigation = ({ navigation, route, options }: AppHeaderNavigationProps) => {
  // A route without parameters gives an empty object, so each flag is undefined and falls to its
  // default.
  const params: AppHeaderParams = route.params ?? {};
  const { darkMode = false, isFloating = false } = params;
  const { scrollPositionY } = useScrollPosition();
  const { account, canJoin } = useAccount();
  // Reads the context itself because useSafeAreaInsets throws without a provider; here a missing
  // provider gives an inset of 0.
  const top = use(SafeAreaInsetsContext)?.top ?? 0;
  const color = darkMode ? ColorPalette.offWhite1 : ColorPalette.black;
  const background = darkMode ? ColorPalette.primary5 : ColorPalette.white;

  // Comes after the hooks above, so their order stays the same if onlyLogo changes between
  // renders.
  if (params.onlyLogo) {
    return (
      <View style={{ paddingTop: top }}>
        <PageStatusBar onDark={darkMode} />
        <View style={[styles.row, styles.onlyLogo]}>
          <LogoVnq knockout={darkMode} />
        </View>
      </View>
    );
  }

  // Clamping holds the ends: fade(0, 1) gives 0.5 at 50, stays 1 at 250 and stays 0 when the page
  // is pulled below 0.
  const fade = (from: number, to: number) =>
    scrollPositionY.interpolate({ inputRange: [0, 100], outputRange: [from, to], extrapolate: "clamp" });
  const rule = { borderBottomWidth: 1, borderColor: darkMode ? ColorPalette.primary5 : ColorPalette.gray2 };

  // Siblings paint in this order, so the row must come last to lie over the background and
  // backdrops. While floating, the backdrops fade out as the background fades in. The dual view
  // comes first within the row for the same reason, and the title's "box-none" lets touches on its
  // empty area reach the tabs beneath.
  return (
    <View style={{ paddingTop: top }}>
      <PageStatusBar onDark={darkMode} />
      <Animated.View
        testID="headerBackground"
        style={[
          StyleSheet.absoluteFill,
          { backgroundColor: background },
          isFloating && [rule, { opacity: fade(0, 1) }],
        ]}
      />
      {isFloating && (
        <Animated.View pointerEvents="none" style={[styles.backdrops, { top, opacity: fade(1, 0) }]}>
          <NavigationalButton size="small" />
          {account && !canJoin && <NavigationalButton size="small" />}
        </Animated.View>
      )}
      <View style={styles.row}>
        {params.isDualView && (
          <View style={styles.dualView}>
            <BoxDualViewHeader />
          </View>
        )}
        <View style={styles.cell}>
          <LeftButton navigation={navigation} params={params} color={color} />
        </View>
        <View style={styles.title} pointerEvents="box-none">
          {!params.isDualView && (
            <AppHeaderTitle
              title={options?.title}
              darkMode={darkMode}
              showTitle={params.showTitle}
              showTitleOnScroll={params.showTitleOnScroll}
              showLogo={params.showLogo}
              textStyle={{ color }}
            />
          )}
        </View>
        <View style={styles.cell}>{!params.hideBox && <BoxButton darkMode={darkMode} />}</View>
      </View>
    </View>
  );
};

type LeftButtonProps = { navigation: HeaderNavigation; params: AppHeaderParams; color: string };

/**
 * The first match wins: close, menu, nothing, fixed path, history. With both showMenu and hideBack
 * set the menu still shows, because hideBack governs just the back arrows.
 */
const LeftButton = ({ navigation, params, color }: LeftButtonProps) => {
  const { navigate } = useAppNavigation();
  const { onClose, showMenu, hideBack, backPath } = params;
  // Called before any return, as a hook must be, though the last cases alone use the result.
  const canGoBack = useCanGoBack(navigation);
  if (onClose) return <CloseButton size={24} color={color} onPress={onClose} />;
  if (showMenu) {
    return <MenuButton color={color} onPress={() => navigation.dispatch(DrawerActions.openDrawer())} />;
  }
  if (hideBack) return null;
  if (backPath) return <BackButton color={color} onPress={() => navigate(backPath)} />;
  if (!canGoBack) return null;
  return <BackButton color={color} onPress={() => navigation.goBack()} />;
};

/**
 * The backdrops repeat the row's height and its inset of 12, so they line up with the buttons;
 * they sit outside the row and need the safe area's top passed in.
 */
const styles = StyleSheet.create({
  row: {
    height: HEADER_HEIGHT,
    paddingHorizontal: 12,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
  },
  onlyLogo: { justifyContent: "center" },
  cell: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  title: { flex: 1, alignItems: "center", justifyContent: "center" },
  dualView: { position: "absolute", inset: 0 },
  backdrops: {
    position: "absolute",
    left: 12,
    right: 12,
    height: HEADER_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
});
