/*
 * Shows a card as its brand's logo followed by dots and the last four digits, leaving out
 * whichever part is unknown. Screen readers get the row as one image with a spoken label.
 */
import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type CurrentPaymentMethodBlockProps = {
  cardType?: string;
  /**
   * Kept as text because a leading zero counts, as in "0341".
   */
  last4?: string;
  /**
   * Font size of the dots alone; the digits keep the size of `P1Alt`.
   */
  dotSize?: number;
  align?: "left" | "right";
  alt?: boolean;
  /** Marks the card of a failed renewal. */
  showExp159?: boolean;
};

/**
 * Looked up by exact spelling, hence the two entries for Visa. A brand without an entry is drawn
 * without a logo, but its name stays in the label.
 */
const logos: Record<string, string | undefined> = {
  Visa: "Visa_Inc._logo.svg",
  visa: "Visa_Inc._logo.svg",
  MasterCard: "Mastercard-logo.svg",
  Discover: "discover-logo.svg",
  "American Express": "amex-logo.svg",
};

/** A saved card: its brand's logo and its last four digits. */
export const CurrentPaymentMethodBlock = ({
  cardType = "",
  last4,
  dotSize = 16,
  align = "left",
  alt = false,
  showExp159 = false,
}: CurrentPaymentMethodBlockProps) => {
  const logo = logos[cardType];
  // The error color outranks `alt`.
  const color = showExp159 ? ColorPalette.error6 : alt ? ColorPalette.gray5 : ColorPalette.black;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={[cardType, last4 && `ending in ${last4}`].filter(Boolean).join(" ")}
      style={[look.row, align === "right" && look.atEnd]}
    >
      {logo && <SVGImage uri={`${settings.staticAssetHost}elements/${logo}`} width={30} height={20} />}
      {last4 ? (
        <P1Alt custom={{ color }}>
          <P1Alt custom={{ color, fontSize: dotSize }}>{"••• "}</P1Alt>
          {last4}
        </P1Alt>
      ) : null}
    </View>
  );
};

const look = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "flex-start", gap: 8 },
  atEnd: { justifyContent: "flex-end" },
});
