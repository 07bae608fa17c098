/*
 * Draws a white circle around its children and makes it pressable only when the caller passes a
 * handler. The size name picks a diameter, and one style built from it serves both branches. The
 * pressable branch adds the label, the busy and toggle states and a wider touch area.
 */
import type { ReactNode } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { toggled } from "@/platform/toggled";
import { Shadow } from "@/ui/elements/shared/Shadow";
import { ColorPalette } from "@/ui/theme/ColorPalette";

const diameters = { mini: 32, miniTBR: 40, small: 44, large: 48, largeTBR: 56 };

type NavigationalButtonProps = {
  size?: keyof typeof diameters;
  children?: ReactNode;
  action?: () => void;
  custom?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  /** The state of a toggle button. */
  isOn?: boolean;
  isBusy?: boolean;
};

/** A round white button; without an action it is a plain shape that lets touches through. */
export const NavigationalButton = ({
  size = "mini",
  children,
  action,
  custom,
  accessibilityLabel = "NavigationalButton",
  isOn,
  isBusy,
}: NavigationalButtonProps) => {
  // A size that is not in the table at run time falls back to 32.
  const diameter = diameters[size] ?? diameters.mini;
  // `custom` comes last, so it can override the computed size and the white fill.
  const shape = [styles.button, { width: diameter, height: diameter, borderRadius: diameter / 2 }, custom];
  if (!action) {
    return (
      <View pointerEvents="none" style={shape}>
        {children}
      </View>
    );
  }
  // The hit slop brings the target up to 44 points: a diameter of 32 gets (44 - 32) / 2 = 6 on
  // each side, while 48 would give -2 and is held at 0.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-busy={isBusy}
      {...(isOn === undefined ? undefined : toggled(isOn))}
      hitSlop={Math.max(0, (44 - diameter) / 2)}
      onPress={action}
      style={shape}
    >
      {children}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: {
    ...Shadow.clickableItemShadow,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: ColorPalette.white,
    elevation: 2,
  },
});
