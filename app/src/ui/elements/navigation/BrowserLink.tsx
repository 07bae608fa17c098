/*
 * Renders text that opens a web page through the member website's link hook. A press logs its
 * event, runs the caller's hook and then checks the address, so the first two happen even when the
 * address is refused.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, Text, type TextStyle } from "react-native";
import { useBrowserLink } from "@/services/account/memberWebsite";
import { logEvent } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import { textPress } from "@/ui/elements/text/textPress";
import type { LogClickData } from "@/ui/logClickData";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type Props = {
  /** The full web address of the page. */
  path: string;
  children?: ReactNode;
  type?: "standalone" | "inline" | "disabled" | "gray" | "noColor";
  size?: number;
  /** The margins do not apply to inline links. */
  top?: number;
  bottom?: number;
  custom?: StyleProp<TextStyle>;
  logClickData?: LogClickData;
  beforeNavigation?: () => void;
};

/** Opens a page of the member website, signed in when a member is signed in. */
export const BrowserLink = ({
  path,
  children,
  type = "inline",
  size = 18,
  top = 0,
  bottom = 0,
  custom,
  logClickData,
  beforeNavigation,
}: Props) => {
  const openPage = useBrowserLink();

  const press = () => {
    // Sends the event's name without logClickData.data, unlike Link and ButtonLink.
    if (logClickData) logEvent(logClickData.eventName);
    beforeNavigation?.();
    if (/^https?:\/\//i.test(path)) openPage(path);
    else logger.warn("A link to something other than a web page was not opened");
  };

  // Later styles win, so custom can override the size, the colour and the margins.
  return (
    <Text
      {...textPress(press)}
      accessibilityRole="link"
      style={[
        { fontFamily: "FoldGrotesquePro-Medium", fontSize: size },
        looks[type],
        type !== "inline" && { marginTop: top, marginBottom: bottom },
        custom,
      ]}
    >
      {children}
    </Text>
  );
};

const looks = StyleSheet.create({
  standalone: { color: ColorPalette.primary5 },
  inline: { color: ColorPalette.primary5, textDecorationLine: "underline" },
  disabled: { color: ColorPalette.gray1 },
  gray: { color: ColorPalette.gray3 },
  noColor: { color: ColorPalette.black },
});
