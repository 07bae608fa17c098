/*
 * Shows a menu icon, a back arrow or nothing, and works out where a press leads. The action named
 * by the caller is weighed against an explicit path, and the navigation state is the last resort.
 * The order of these checks matters, because several may apply at once.
 */
import { DrawerActions, StackActions } from "@react-navigation/native";
import { Pressable, StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import type { RouteName } from "@/navigation/routeNames";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { logEvent } from "@/services/analytics/analyticsService";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { MenuIcon } from "./MenuIcon";

export type BackAction =
  "" | "none" | "hide" | "openDrawer" | "pop2" | "giftSelectPlan" | "giftLanding" | "welcome" | "darire";

type LeftIconActionsProps = {
  backAction?: BackAction;
  backPath?: RouteName | "";
  logClickData?: { eventName: string };
};

/** The left control of the page frames: the menu, or a way back that each flow chooses. */
export const LeftIconActions = ({ backAction = "", backPath = "", logClickData }: LeftIconActionsProps) => {
  const { navigate, goBack, goHome, navigation } = useAppNavigation();

  // The drawer and the double pop win over backPath, while backPath wins over the named
  // destinations: "welcome" together with a path goes to the path.
  const leave = () => {
    if (backAction === "openDrawer") return navigation.dispatch(DrawerActions.openDrawer());
    if (backAction === "pop2") return navigation.dispatch(StackActions.pop(2));
    // Links pass every parameter as text, a missing one as "undefined".
    if (backPath && (backPath as string) !== "undefined") return navigate(backPath);
    if (backAction === "giftSelectPlan") return navigate("giftSelectPlan");
    if (backAction === "giftLanding") return navigate("gift");
    if (backAction === "welcome") return navigate("welcome");
    if (backAction === "darire") return goHome();
    // Without a state the three values are undefined, the test below fails and goBack runs.
    const { index, routes, routeNames } = navigation.getState() ?? {};
    const first = routeNames?.[0];
    // Covers a flow entered in the middle. With routeNames ["home", "plan"] and "plan" as the sole
    // route, nothing lies beneath it, so "plan" is replaced by "home". If "home" is already there,
    // goBack runs instead.
    if (index === 0 && first && routes?.[0]?.name !== first) {
      return navigation.dispatch(StackActions.replace(first));
    }
    goBack();
  };
  const handlePress = () => {
    if (logClickData) logEvent(logClickData.eventName, {});
    leave();
  };
  // Runs for presses on the icon itself; the innermost pressable takes the touch, so handlePress
  // does not run as well. Presses on the box around the icon go to handlePress, which opens the
  // drawer too but logs the caller's event.
  const openMenu = () => {
    navigation.dispatch(DrawerActions.openDrawer());
    logEvent("click_hamburger_menu");
  };

  // An empty View rather than null still counts as a child in the parent's layout, for instance
  // when it spaces its children apart.
  if (backAction === "hide") return <View />;
  // The arrow is drawn without a pressable, so it keeps its place but does not react.
  if (backAction === "none") {
    return (
      <View style={styles.box}>
        <BackArrow />
      </View>
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Back arrow in circle"
      hitSlop={2}
      onPress={handlePress}
      style={({ pressed }) => [styles.box, pressed && styles.pressed]}
    >
      {backAction === "openDrawer" ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="HamburgerMenu"
          hitSlop={9}
          onPress={openMenu}
        >
          <MenuIcon width={26} height={26} color={ColorPalette.black} />
        </Pressable>
      ) : (
        <BackArrow />
      )}
    </Pressable>
  );
};

const BackArrow = () => (
  <Svg width={9.5} height={20} viewBox="0 0 9.5 20" fill="none" style={[styles.arrow]}>
    <Path
      d="M8.3 2.2 1.4 10l6.9 7.8"
      stroke={ColorPalette.black}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

/**
 * In the centred box, the arrow's right margin of 4 moves it 2 points to the left.
 */
const styles = StyleSheet.create({
  box: { width: 40, height: 50, flexDirection: "row", alignItems: "center", justifyContent: "center" },
  pressed: { opacity: 0.98 },
  arrow: { marginRight: 4 },
});
