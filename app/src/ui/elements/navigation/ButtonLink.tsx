/*
 * Draws a framed button with a text label and an optional drawing after it. A press logs the
 * event, if one is given, and then runs the caller's action.
 */
import { Pressable, type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { P1Alt } from "@/ui/elements/text";
import type { LogClickData } from "@/ui/logClickData";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type ButtonLinkProps = {
  text: string;
  action: () => void;
  /**
   * Each value must also be a key of the style sheet below, since it is looked up there by name.
   */
  type?: "default" | "noColor";
  size?: number;
  /** The address of a drawing that follows the words. */
  icon?: string;
  top?: number;
  bottom?: number;
  customText?: StyleProp<TextStyle>;
  logClickData?: LogClickData;
};

/** A bordered button that reads like a link. */
export const ButtonLink = ({
  text,
  action,
  type = "default",
  size = 16,
  icon,
  top = 0,
  bottom = 0,
  customText,
  logClickData,
}: ButtonLinkProps) => {
  const press = () => {
    // Logged first, so the event is already sent off when the action leaves the screen or throws.
    if (logClickData) logEvent(logClickData.eventName, logClickData.data);
    action();
  };
  // The drawing is 2 points smaller than the text, so size 16 gives 14. The ternary turns a
  // missing or empty address into null, because a bare string may not sit outside a Text.
  // customText comes last and can override the size.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={press}
      style={[styles.frame, { marginTop: top, marginBottom: bottom }]}
    >
      <P1Alt custom={[styles[type], { fontSize: size }, customText]}>{text}</P1Alt>
      {icon ? <SVGImage uri={icon} width={size - 2} height={size - 2} /> : null}
    </Pressable>
  );
};

/**
 * minHeight rather than height lets the frame grow when the label wraps.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: ColorPalette.primary5,
    borderRadius: 4,
  },
  default: { color: ColorPalette.primary5, fontFamily: "FoldGrotesquePro-Medium" },
  noColor: { color: ColorPalette.black },
});
