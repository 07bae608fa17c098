/*
 * Lays out an order summary: the item, then tax, total and payment method, each of these only if
 * there is something to show. Item, tax and total come from the caller, while the card is read
 * from the account. Prices are shown as they are given, and nothing is added up here, so the
 * figures agree only if the caller takes them from one quote.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { savedCard } from "@/services/account/savedCard";
import type { QuoteLine } from "@/types";
import { CurrentPaymentMethodBlock } from "@/ui/components/billing/CurrentPaymentMethodBlock";
import { SummaryLine } from "@/ui/components/shared/SummaryLine";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { H5Alt, P1, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type DumbSummaryProps = {
  /**
   * The caller supplies the finished picture, which sits in a column 56 wide. The name takes the
   * remaining width and so pushes the price to the far edge.
   */
  orderItem: { image: ReactNode; description: string; dek?: string; price?: string };
  /**
   * Tax and total may be missing independently; each brings its own ruled line, so leaving one out
   * leaves no stray divider.
   */
  tax?: QuoteLine;
  total?: QuoteLine;
};

/** What is being bought, what it comes to, and the card that pays for it. */
export const DumbSummary = ({
  orderItem: { image, description, dek, price },
  tax,
  total,
}: DumbSummaryProps) => {
  // Without a saved card the payment row is dropped and the rest of the summary stands.
  const card = savedCard(useAccount().account?.paymentMethod);
  return (
    <ErrorBoundary forComponent>
      <View style={look.summary}>
        <View style={look.item}>
          <View style={look.image}>{image}</View>
          <View style={look.name}>
            <H5Alt>{description}</H5Alt>
            {dek ? <P2Alt custom={look.grey}>{dek}</P2Alt> : null}
          </View>
          <P1>{price}</P1>
        </View>
        {tax && (
          <View style={look.ruled}>
            <SummaryLine description={tax.description} price={tax.price} />
          </View>
        )}
        {total && (
          <View style={look.ruled}>
            <SummaryLine description={total.description} price={total.price} isTotal />
          </View>
        )}
        {card && (
          <View style={[look.ruled, look.payment]}>
            <P1>Payment method</P1>
            <CurrentPaymentMethodBlock {...card} align="right" />
          </View>
        )}
      </View>
    </ErrorBoundary>
  );
};

/**
 * `ruled` draws its line above the row, which separates it from whatever precedes it. `payment`
 * may wrap, so the card moves below its label when the two do not fit side by side.
 */
const look = StyleSheet.create({
  summary: { gap: 16 },
  item: { flexDirection: "row", alignItems: "center", gap: 16 },
  image: { width: 56 },
  name: { flex: 1 },
  grey: { color: ColorPalette.gray5 },
  ruled: { paddingTop: 16, borderTopWidth: 1, borderTopColor: ColorPalette.gray2 },
  payment: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", gap: 8 },
});
