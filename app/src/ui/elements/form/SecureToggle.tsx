/*
 * Shows "show" or "hide" as a pressable word and reports presses, while the field around it keeps
 * the state and does the hiding. The word names what a press will do, not the present state.
 */
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";

type SecureToggleProps = {
  isRevealed: boolean;
  onToggle: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  logClickData?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The word in a password field that shows or hides what was typed. */
export const SecureToggle = ({
  isRevealed,
  onToggle,
  onFocus,
  onBlur,
  logClickData,
  style,
  textStyle,
}: SecureToggleProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={isRevealed ? "hide" : "show"}
    hitSlop={4}
    onFocus={onFocus}
    onBlur={onBlur}
    onPress={() => {
      // The owner is told first; the event is logged only if it has a name, and doesn't say which
      // way the toggle went.
      onToggle();
      if (logClickData) logEvent(logClickData, {});
    }}
    style={style}
  >
    <Text style={[styles.text, textStyle]}>{isRevealed ? "hide" : "show"}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  text: { fontFamily: "FoldGrotesquePro-Regular", fontSize: 14, lineHeight: 18 },
});
