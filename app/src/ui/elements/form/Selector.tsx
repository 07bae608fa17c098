/*
 * Draws a checkbox or radio button with its text, where a press on either counts. It holds no
 * state: a press sends the opposite of `selected` to `action`, and the mark changes only when the
 * owner passes the new value back.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { Check } from "@/ui/elements/icons/Check";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type SelectorProps = {
  type?: "checkbox" | "radio";
  text?: string;
  /**
   * Changes colours only; a selector with an error can still be pressed.
   */
  state?: "default" | "error";
  selected?: boolean;
  /**
   * Gets the state that the press asks for, not the present one.
   */
  action: (isSelected: boolean) => void;
  custom?: StyleProp<ViewStyle>;
  logClickData?: { event: string; params?: Record<string, string> };
};

/** A checkbox or radio button whose choice its owner keeps. */
export const Selector = ({
  type = "checkbox",
  text = "",
  state = "default",
  selected = false,
  action,
  custom,
  logClickData,
}: SelectorProps) => {
  const hasError = state === "error";
  // Both types flip: pressing a selected radio button sends false, and its owner decides whether
  // that clears the choice.
  const press = () => {
    action(!selected);
    if (logClickData) logEvent(logClickData.event, logClickData.params);
  };
  return (
    <Pressable
      accessibilityRole={type}
      aria-checked={selected}
      accessibilityLabel={text}
      hitSlop={12}
      onPress={press}
      style={({ pressed }) => [look.row, pressed && look.pressed, custom]}
    >
      <View style={[look.box, look[type], selected && look.filled, hasError && look.wrong]}>
        {selected && (type === "checkbox" ? <Check /> : <View style={look.dot} />)}
      </View>
      <P2Alt custom={[look.label, hasError && look.wrongLabel]}>{text}</P2Alt>
    </Pressable>
  );
};

/**
 * The radius of 10 is half the box's 20, which makes the radio button round. `wrong` is applied
 * after `filled` and brings back the border that a selected box drops. With a `hitSlop` of 12 on
 * each side, even a row only as high as the box can be pressed over 20 + 24 = 44.
 */
const look = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  pressed: { opacity: 0.98 },
  box: {
    width: 20,
    height: 20,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    backgroundColor: ColorPalette.white,
  },
  checkbox: { borderRadius: 4 },
  radio: { borderRadius: 10 },
  filled: { borderWidth: 0, backgroundColor: ColorPalette.primary5 },
  wrong: { borderWidth: 1, borderColor: ColorPalette.error6, backgroundColor: ColorPalette.white },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: ColorPalette.white },
  label: { flexShrink: 1, color: ColorPalette.gray5 },
  wrongLabel: { color: ColorPalette.error6 },
});
