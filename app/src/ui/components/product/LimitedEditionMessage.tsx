/*
 * Shows a message, with an optional label above it, in a rounded box whose gradient has the same
 * grey at both ends and another in the middle.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { LinearGradient } from "@/platform/gradient";
import { Label3, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type LimitedEditionMessageProps = {
  /**
   * An empty label is treated like a missing one, so no gap is left above the message.
   */
  label?: string;
  children?: ReactNode;
  isCentered?: boolean;
  custom?: StyleProp<ViewStyle>;
};

/**
 * Start and end share the same `y`, which makes the colours run straight from left to right.
 */
export const LimitedEditionMessage = ({
  label,
  children,
  isCentered = true,
  custom,
}: LimitedEditionMessageProps) => (
  <LinearGradient
    colors={[ColorPalette.gray3, "#F0F0F0", ColorPalette.gray3]}
    start={{ x: 0, y: 0.5 }}
    end={{ x: 1, y: 0.5 }}
    style={[styles.box, custom]}
  >
    {label ? (
      <Label3 center={isCentered} bottom={4}>
        {label}
      </Label3>
    ) : null}
    <P2Alt center={isCentered}>{children}</P2Alt>
  </LinearGradient>
);

const styles = StyleSheet.create({ box: { width: "100%", padding: 10, borderRadius: 4 } });
