/*
 * Lays out a message and a link side by side on a bordered card that offers no way to close it.
 */
import { StyleSheet, View } from "react-native";
import { Link } from "@/ui/elements/navigation/Link";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";

type NonDismissableBannerProps = {
  copy: string;
  ctaText: string;
  action: () => void;
  /**
   * Event name for a press on the link. Absent or empty, the link receives no click data.
   */
  logClickData?: string;
};

export const NonDismissableBanner = ({ copy, ctaText, action, logClickData }: NonDismissableBannerProps) => (
  <View style={styles.card}>
    <P2Alt custom={styles.copy}>{copy}</P2Alt>
    <Link
      size={14}
      type="standalone"
      left={8}
      custom={styles.link}
      onPress={action}
      logClickData={logClickData ? { eventName: logClickData } : undefined}
    >
      {ctaText}
    </Link>
  </View>
);

/**
 * The message gives way and wraps when space is short, while the link keeps its width.
 */
const styles = StyleSheet.create({
  card: {
    width: "100%",
    flexDirection: "row",
    flexWrap: "nowrap",
    justifyContent: "space-between",
    padding: 16,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 8,
    backgroundColor: ColorPalette.gray1,
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 12, opacity: 0.12 }),
  },
  copy: { flexShrink: 1 },
  link: { flexShrink: 0, lineHeight: 20 },
});
