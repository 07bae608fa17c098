/*
 * Shows where an order stands: a line with status and date, a link to the carrier, and for
 * audiobooks a link to the library and the club's note. Each part appears only when its data is
 * there, but the heading is always drawn. Both links leave through handlers, one to the carrier's
 * page and one to the listen tab.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { logEvent } from "@/services/analytics/analyticsService";
import { formatDate } from "@/services/formatDate";
import { openCarrierPage } from "@/services/openCarrierPage";
import type { HtmlNode } from "@/types";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { Link } from "@/ui/elements/navigation/Link";
import { H6, P1Alt } from "@/ui/elements/text";
import { parseHtmlTree } from "@/ui/elements/text/richText";

type DeliveryStatusProps = {
  status?: string;
  date?: string;
  /**
   * Only a condition for the link, never shown itself. "Track order" needs both this and
   * trackingLink.
   */
  trackingNumber?: string;
  trackingLink?: string;
  isAudiobook?: boolean;
  /** The club's note that an audiobook comes later. Only its first paragraph is shown. */
  delayMessage?: HtmlNode[] | null;
};

/**
 * Constant so that "wrap" keeps its literal type, which a text style requires.
 */
const delayText = { fontSize: 14, lineHeight: 22, letterSpacing: 0, flexWrap: "wrap" } as const;

/** The delivery status of an order. */
export const DeliveryStatus = ({
  status,
  date,
  trackingNumber,
  trackingLink,
  isAudiobook = false,
  delayMessage,
}: DeliveryStatusProps) => {
  const { navigate } = useAppNavigation();
  // False for anything that isn't an audiobook, even if a message came along, and undefined when
  // the message is null or empty. Either way no banner is drawn.
  const delay = isAudiobook && delayMessage?.[0];

  const openLibrary = () => {
    logEvent("view_in_library");
    navigate("MainTabNavigator", { screen: "listen" });
  };

  return (
    <View>
      <H6 accessibilityRole="header">STATUS</H6>
      <View style={look.line}>
        {status || date ? (
          <P1Alt custom={look.status}>
            {[status, formatDate(date, "UTC:mm/dd/yyyy")].filter(Boolean).join(" ")}
          </P1Alt>
        ) : null}
        {trackingNumber && trackingLink ? (
          <Link size={16} onPress={() => openCarrierPage(trackingLink)}>
            Track order
          </Link>
        ) : null}
      </View>
      {isAudiobook ? (
        <Link size={16} onPress={openLibrary}>
          View in library
        </Link>
      ) : null}
      {delay ? (
        <StatusMessage style="preOrder" custom={look.delay}>
          {parseHtmlTree(delay, "LardentPro", delayText)}
        </StatusMessage>
      ) : null}
    </View>
  );
};

const look = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", gap: 16, marginVertical: 8 },
  status: { flexShrink: 1 },
  delay: { marginTop: 20 },
});
