/*
 * Sets a name on the left and its price on the right of one line. Both arrive as finished values
 * and are shown as given; a missing or empty `info` leaves out the icon.
 */
import { StyleSheet, View } from "react-native";
import type { QuoteLine } from "@/types";
import { InfoIcon } from "@/ui/elements/icons/InfoIcon";
import { Tooltip } from "@/ui/elements/shared/Tooltip";
import { H5, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type SummaryLineProps = Pick<QuoteLine, "description" | "price" | "info"> & { isTotal?: boolean };

/** An amount of a quote with its name. A fee has an icon that opens an explanation. */
export const SummaryLine = ({ description, price, info, isTotal }: SummaryLineProps) => {
  // The capital matters: JSX would take a lowercase name for a built-in element. Name and price
  // share the choice, so a total stands out in both.
  const Amount = isTotal ? H5 : P1;
  return (
    <View style={look.line}>
      <View style={look.label}>
        <Amount custom={look.text}>{description}</Amount>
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

/**
 * Both the label and its text may shrink, so a long name wraps instead of pushing the price out of
 * the row.
 */
const look = StyleSheet.create({
  line: { flexDirection: "row", justifyContent: "space-between", gap: 20 },
  label: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 8 },
  text: { flexShrink: 1 },
});
