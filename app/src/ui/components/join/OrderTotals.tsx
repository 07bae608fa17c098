import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useAppSelector } from "@/store";
import { selectBox } from "@/store/slices/box";
import type { QuoteLines } from "@/types";
import { InfoIcon } from "@/ui/elements/icons/InfoIcon";
import { Tooltip } from "@/ui/elements/shared/Tooltip";
import { H5, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { boxGroups } from "./summaryRules";

export const OrderTotals = ({ lines, isBFFRejoin }: { lines: QuoteLines; isBFFRejoin: boolean }) => {
  const { isRejoin } = useAccount();
  const hasPick = Boolean(boxGroups(useAppSelector(selectBox)).selection);
  const { subtotal, additionalFees, tax, total } = lines;
  return (
    <View style={look.totals}>
      {(hasPick ? !isBFFRejoin : isRejoin) && <Row label="Subtotal" price={subtotal?.price} />}
      {hasPick && <Row label="Shipping" price="Always free" />}
      {hasPick &&
        additionalFees?.map(({ description = "", info, price }) => (
          <Row key={description} label={description} info={info} price={price} />
        ))}
      <Row label="Estimated tax" price={tax?.price} />
      <Row label="Today's total" price={total?.price} isBold />
    </View>
  );
};

type RowProps = { label: string; price?: string; info?: string; isBold?: boolean };

const Row = ({ label, price, info, isBold = false }: RowProps) => {
  const Amount = isBold ? H5 : P1;
  return (
    <View style={look.row}>
      <View style={look.label}>
        <Amount custom={look.text}>{label}</Amount>
        {info ? (
          <Tooltip popoverText={info}>
            <InfoIcon color={ColorPalette.primary5} size={16} />
          </Tooltip>
        ) : null}
      </View>
      <Amount>{price}</Amount>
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
  row: { flexDirection: "row", justifyContent: "space-between", gap: 20 },
  label: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 8 },
  text: { flexShrink: 1 },
});
