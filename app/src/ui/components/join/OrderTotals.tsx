/*
 * Shows the closing amounts of the order as the quote gives them, without adding anything up here.
 * Which lines appear depends on whether the box has a pick and whether the member rejoins; tax and
 * total are always there.
 */
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useAppSelector } from "@/store";
import { selectBox } from "@/store/slices/box";
import type { QuoteLines } from "@/types";
import { SummaryLine } from "@/ui/components/shared/SummaryLine";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { boxGroups } from "./summaryRules";

export const OrderTotals = ({ lines, isBFFRejoin }: { lines: QuoteLines; isBFFRejoin: boolean }) => {
  const { isRejoin } = useAccount();
  // Uses the same grouping as OrderLines, so both blocks switch layout on the same condition.
  const hasPick = Boolean(boxGroups(useAppSelector(selectBox)).selection);
  const { subtotal, additionalFees, tax, total } = lines;
  // With a pick, the subtotal shows except for a BFF rejoin; without one, only for a rejoin.
  // Somebody joining without a pick thus sees just tax and total.
  return (
    <View style={look.totals}>
      {(hasPick ? !isBFFRejoin : isRejoin) && <SummaryLine description="Subtotal" price={subtotal?.price} />}
      {hasPick && <SummaryLine description="Shipping" price="Always free" />}
      {hasPick &&
        additionalFees?.map(({ description = "", info, price }) => (
          <SummaryLine key={description} description={description} info={info} price={price} />
        ))}
      <SummaryLine description="Estimated tax" price={tax?.price} />
      <SummaryLine description="Today's total" price={total?.price} isTotal />
    </View>
  );
};

const look = StyleSheet.create({
  totals: {
    gap: 12,
    marginTop: 24,
    paddingVertical: 20,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.gray2,
  },
});
