import type { ReactNode } from "react";
import { Animated, Platform, type StyleProp, StyleSheet, type ViewStyle } from "react-native";

type BoxPaneProps = { width: number; isHidden: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/** One of two pages that lie side by side. Neither touch, keyboard nor screen reader reaches the hidden one. */
export const BoxPane = ({ width, isHidden, style, children }: BoxPaneProps) => (
  <Animated.View
    aria-hidden={isHidden}
    pointerEvents={isHidden ? "none" : "auto"}
    style={[{ width }, isHidden && look.hidden, style]}
  >
    {children}
  </Animated.View>
);

const look = StyleSheet.create({
  hidden: Platform.select({ web: { visibility: "hidden" } as ViewStyle, default: {} }),
});
