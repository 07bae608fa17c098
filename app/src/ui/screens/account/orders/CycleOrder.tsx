/*
 * Draws one month of the order history as a label above a card. `orderRows` turns the month's
 * entry into an ordered list, and each element becomes a `CycleOrderRow`.
 */
import { StyleSheet, View } from "react-native";
import type { OrderHistoryPair } from "@/store/slices/accountHistory";
import { Card } from "@/ui/elements/shared/Card";
import { H4 } from "@/ui/elements/text";
import { CycleOrderRow } from "./CycleOrderRow";
import { orderRows } from "./orderRows";

type CycleOrderProps = { item?: OrderHistoryPair; index: number };

/** What a member ordered in one month. */
export const CycleOrder = ({ item, index }: CycleOrderProps) => {
  if (!item) return null;
  // The rows get the id and the label too, because a pressed row stores them with its transaction
  // and the detail page reads the cycle's id from there.
  const [cycleId, entry] = item;
  return (
    <View style={index === 0 && look.first}>
      <H4 headingLevel={2} left={20} bottom={12}>
        {entry.label}
      </H4>
      <Card noShadow bottom={32}>
        <View style={look.rows}>
          {orderRows(entry).map(({ type, transaction }, row) => (
            <CycleOrderRow
              key={row}
              isFirst={row === 0}
              type={type}
              transaction={transaction}
              cycleId={cycleId}
              label={entry.label}
            />
          ))}
        </View>
      </Card>
    </View>
  );
};

const look = StyleSheet.create({
  first: { marginTop: 24 },
  rows: { paddingHorizontal: 16 },
});
