/*
 * Hands the position and the paddings to `FixedWrapper` and puts the children in an inner view
 * that fills it. A caller's `style` therefore changes that inner view after `flex: 1`, and not the
 * bar itself.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { FixedWrapper } from "@/ui/containers/banners/FixedWrapper";

type FixedWrapperWithHeightProps = {
  children?: ReactNode;
  position?: "top" | "bottom";
  paddingTop?: number;
  paddingBottom?: number;
  style?: StyleProp<ViewStyle>;
};

/** The bar that holds the buttons of the box's pages. */
export const FixedWrapperWithHeight = ({
  children,
  position = "bottom",
  paddingTop = 20,
  paddingBottom = 40,
  style,
}: FixedWrapperWithHeightProps) => (
  <FixedWrapper position={position} top={paddingTop} bottom={paddingBottom}>
    <View style={[styles.content, style]}>{children}</View>
  </FixedWrapper>
);

const styles = StyleSheet.create({ content: { flex: 1 } });
