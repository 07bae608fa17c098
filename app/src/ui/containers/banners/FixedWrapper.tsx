/*
 * Pins a row of actions to one edge of its parent and measures itself after layout. The height
 * goes to `useClearActionBar` when the bar stands at the foot, so other parts of the screen can
 * keep clear of it. The padding below likewise comes from `useFootEdge` there, and from `bottom`
 * elsewhere.
 */
import { type ReactNode, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";
import { useFootEdge } from "@/ui/useFootEdge";
import { useClearActionBar } from "./footHeights";

type FixedWrapperProps = {
  children?: ReactNode;
  position?: "top" | "bottom";
  /** The four are paddings inside the bar. */
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
  custom?: StyleProp<ViewStyle>;
  hasShadow?: boolean;
  hasBackground?: boolean;
};

/** A full-width bar of actions at the top or bottom of the screen. Its parent has to reach that edge. */
export const FixedWrapper = ({
  children,
  position,
  top = 10,
  bottom = 10,
  left = 20,
  right = 20,
  custom,
  hasShadow = true,
  hasBackground = true,
}: FixedWrapperProps) => {
  const [height, setHeight] = useState(0);
  const isAtFoot = position === "bottom";
  // Zero for a bar at the top or without a position, and for one at the foot before its first
  // layout.
  useClearActionBar(isAtFoot ? height : 0);
  const edge = useFootEdge(bottom);
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        styles.bar,
        position && styles[position],
        hasShadow && styles.shadow,
        hasBackground && styles.background,
        { paddingTop: top, paddingBottom: isAtFoot ? edge : bottom, paddingLeft: left, paddingRight: right },
        custom,
      ]}
    >
      {children}
    </View>
  );
};

/**
 * `custom` is applied after these and after the paddings, so a caller can override either. Without
 * a `position`, `bar` is absolute but tied to no edge.
 */
const styles = StyleSheet.create({
  bar: { position: "absolute", flex: 1, flexDirection: "row", alignItems: "stretch", width: "100%" },
  top: { alignSelf: "flex-start", top: 0, left: 0 },
  bottom: { alignSelf: "flex-end", bottom: 0, left: 0 },
  shadow: dropShadow(ColorPalette.pureBlack, { x: 6, y: 6, blur: 6 }),
  background: { backgroundColor: "white" },
});
