/*
 * Shows a checkbox with a label. It holds its checked state itself, flips it at once on a press
 * and then reports the new value to `action`, without waiting for an answer. A change of
 * `initialValue` replaces whatever the member has chosen.
 */
import { type ReactNode, useState } from "react";
import { ActivityIndicator, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { Checkmark } from "@/ui/elements/icons/Checkmark";
import { P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type CheckboxProps = {
  initialValue?: boolean;
  action: (isChecked: boolean) => void;
  children?: ReactNode;
  /**
   * Only swaps the box for a spinner: presses still toggle the value.
   */
  isUpdating?: boolean;
  /**
   * The line height is 4 more, so the default of 16 gives 20, the height of the box.
   */
  fontSize?: number;
  custom?: StyleProp<ViewStyle>;
  /**
   * The name of the event, which is logged without data.
   */
  logClickData?: string;
};

export const Checkbox = ({
  initialValue = false,
  action,
  children,
  isUpdating = false,
  fontSize = 16,
  custom,
  logClickData,
}: CheckboxProps) => {
  const [isChecked, setIsChecked] = useState(initialValue);
  const [lastInitialValue, setLastInitialValue] = useState(initialValue);
  // Compares with the last `initialValue`, not with `isChecked`. If the box starts as false and
  // the member checks it, another render with false leaves it checked; only a changed prop is
  // taken over. Setting state while rendering makes React render again before it shows the old
  // value, and storing the new prop first keeps that from looping.
  if (initialValue !== lastInitialValue) {
    setLastInitialValue(initialValue);
    setIsChecked(initialValue);
  }

  const toggle = () => {
    setIsChecked(!isChecked);
    // `isChecked` still holds the old value here, so both lines work out the same new one. If the
    // action fails, the box keeps that value for as long as `initialValue` doesn't change.
    action(!isChecked);
    if (logClickData) logEvent(logClickData, {});
  };

  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      aria-busy={isUpdating}
      hitSlop={12}
      onPress={toggle}
      style={({ pressed }) => [styles.row, pressed && styles.pressed, custom]}
    >
      {isUpdating ? (
        <ActivityIndicator size="small" color={ColorPalette.primary5} />
      ) : (
        <View style={[styles.box, isChecked && styles.checkedBox]}>
          {isChecked && <Checkmark size={16} color={ColorPalette.white} />}
        </View>
      )}
      <P1Alt custom={[styles.label, { fontSize, lineHeight: fontSize + 4 }]}>{children}</P1Alt>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  pressed: { opacity: 0.98 },
  box: {
    width: 20,
    height: 20,
    padding: 2,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 4,
    alignItems: "center",
    justifyContent: "center",
  },
  checkedBox: { backgroundColor: ColorPalette.primary5, borderColor: ColorPalette.primary5 },
  label: { flexShrink: 1, flexWrap: "wrap", color: "#222" },
});
