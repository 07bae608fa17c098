import type { ReactNode } from "react";
import { Animated, Platform, type StyleProp, StyleSheet, type ViewStyle } from "react-native";

type SidePaneProps = {
  width?: number;
  isHidden: boolean;
  /** On its way out of sight, where a second tap on its buttons must not count. */
  isLeaving?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** One of several pages that lie side by side. Neither touch, keyboard nor screen reader reaches a hidden one. */
export const SidePane = ({ width, isHidden, isLeaving = false, style, children }: SidePaneProps) => (
  <Animated.View
    aria-hidden={isHidden}
    pointerEvents={isHidden || isLeaving ? "none" : "auto"}
    style={[{ width }, isHidden && look.hidden, style]}
  >
    {children}
  </Animated.View>
);

const look = StyleSheet.create({
  hidden: Platform.select({ web: { visibility: "hidden" } as ViewStyle, default: {} }),
});
