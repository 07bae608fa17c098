/*
 * Draws a round button with an icon from the static host. It does no scrolling itself: a press
 * runs the caller's `action` and then logs an event, if the caller gave one.
 */
import { StyleSheet, TouchableOpacity } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { settings } from "@/settings";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import type { LogClickData } from "@/ui/logClickData";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";

type ToTopButtonProps = {
  action: () => void;
  top?: number;
  bottom?: number;
  logClickData?: LogClickData;
};

export const ToTopButton = ({ action, top = 0, bottom = 0, logClickData }: ToTopButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel="Back to top"
    onPress={() => {
      // The action comes first, so one that throws leaves the press unlogged. Nothing waits for
      // the logging.
      action();
      if (logClickData) void logEvent(logClickData.eventName, {});
    }}
    style={[look.button, { marginTop: top, marginBottom: bottom }]}
  >
    <SVGImage uri={`${settings.staticAssetHost}svgs/Icon-to_top.svg`} width="29px" height="26px" />
  </TouchableOpacity>
);

/**
 * The radius is half the side of 44, which makes the square a circle; change the three numbers
 * together.
 */
const look = StyleSheet.create({
  button: {
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 8, opacity: 0.2 }),
    alignSelf: "center",
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: ColorPalette.white,
  },
});
