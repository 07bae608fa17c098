/*
 * Draws a card for a plan: an optional coloured band with a heading and a date, then the price
 * line, a description, a disclaimer and an optional button. It holds no state and works nothing
 * out, so the caller supplies finished texts. Except for the band and the button, which have their
 * own switches, a part appears when its text is given. The button's props have no effect until
 * `showButton` is set.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Button } from "@/ui/elements/form/Button";
import { Card } from "@/ui/elements/shared/Card";
import { H4Alt, Label3, P2Alt, P3, P4 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export type OfferPlanSelectorProps = {
  /** The coloured band at the top. */
  showBanner?: boolean;
  /**
   * An empty string also falls back to "Current plan".
   */
  topperHed?: string;
  /** The word before the date. */
  topperDek?: string;
  /**
   * Printed as it comes, so it must already be formatted: "01/10/2024" reads "Renews 01/10/2024".
   * Without it the whole date text is left out, along with `topperDek`.
   */
  renewalDate?: string;
  /**
   * Fills the band only, so it does nothing when `showBanner` is false.
   */
  color?: string;
  /** An old price, without the dollar sign. */
  crossedOutPrice?: string;
  /**
   * Unlike `crossedOutPrice` this is printed unchanged, so it has to bring its own dollar sign.
   */
  pricePerCreditLine?: string;
  /**
   * Stands at the far end of the price line and wraps below the price when both don't fit.
   */
  tag?: ReactNode;
  planDesc?: string;
  /**
   * A single line is shown plain, several get bullets, and an empty list leaves out the block with
   * its border.
   */
  disclaimer?: string[];
  showButton?: boolean;
  cta?: string;
  action?: () => void;
  /**
   * Passed to the button apart from `isLoading`; neither is derived from the other.
   */
  isButtonDisabled?: boolean;
  isLoading?: boolean;
  bottom?: number;
};

/** What a plan or a subscription costs and brings. */
export const OfferPlanSelector = ({
  showBanner = true,
  topperHed,
  topperDek,
  renewalDate,
  color = ColorPalette.primary1,
  crossedOutPrice,
  pricePerCreditLine,
  tag,
  planDesc,
  disclaimer,
  showButton = false,
  cta,
  action,
  isButtonDisabled,
  isLoading,
  bottom,
}: OfferPlanSelectorProps) => (
  <Card noShadow left={0} right={0} bottom={bottom}>
    {showBanner && (
      <View style={[styles.topper, { backgroundColor: color }]}>
        <Label3 custom={styles.shrinking} truncationOptions={{ numberOfLines: 2 }}>
          {topperHed || "Current plan"}
        </Label3>
        {renewalDate ? <P4>{`${topperDek || "Renews"} ${renewalDate}`}</P4> : null}
      </View>
    )}
    <View style={styles.body}>
      <View style={styles.priceLine}>
        {/* Large text may wrap. Otherwise a price could be cut off. */}
        <H4Alt custom={styles.shrinking}>
          {crossedOutPrice ? (
            <>
              <Text accessibilityLabel={`Was $${crossedOutPrice}`} style={styles.crossedOut}>
                {`$${crossedOutPrice}`}
              </Text>{" "}
            </>
          ) : null}
          {pricePerCreditLine}
        </H4Alt>
        {tag}
      </View>
      {planDesc ? (
        <P2Alt top={4} custom={styles.grey}>
          {planDesc}
        </P2Alt>
      ) : null}
      {disclaimer?.length ? <Disclaimer lines={disclaimer} /> : null}
      {showButton && (
        <Button top={16} onPress={action} isDisabled={isButtonDisabled} isLoading={isLoading}>
          {cta}
        </Button>
      )}
    </View>
  </Card>
);

/**
 * Several lines use their own text as key, so the lines of one disclaimer must differ from each
 * other. The caller has already ruled out an empty list.
 */
const Disclaimer = ({ lines }: { lines: string[] }) => (
  <View style={styles.disclaimer}>
    {lines.length === 1 ? (
      <P3 custom={styles.grey}>{lines[0]}</P3>
    ) : (
      lines.map((line) => (
        <View key={line} style={styles.disclaimerRow}>
          <P3 custom={styles.grey}>•</P3>
          <P3 custom={[styles.grey, styles.shrinking]}>{line}</P3>
        </View>
      ))
    )}
  </View>
);

const styles = StyleSheet.create({
  topper: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    paddingVertical: 6,
    paddingHorizontal: 20,
  },
  shrinking: { flexShrink: 1 },
  body: { padding: 20 },
  priceLine: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
  },
  crossedOut: { color: ColorPalette.gray4, textDecorationLine: "line-through" },
  grey: { color: ColorPalette.gray5 },
  disclaimer: { marginTop: 12, paddingTop: 12, borderTopWidth: 1, borderTopColor: ColorPalette.gray2 },
  disclaimerRow: { flexDirection: "row", gap: 8 },
});
