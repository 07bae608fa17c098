/*
 * Supplies the two kinds of row in an order's summary, a plain amount and a fee with an optional
 * explanation. Both push the label and the figure to opposite edges through the same row style,
 * and both take the figure as finished text, so formatting is left to the caller.
 */
import { StyleSheet, View } from "react-native";
import type { AdditionalFee } from "@/types";
import { InfoIcon } from "@/ui/elements/icons/InfoIcon";
import { Tooltip } from "@/ui/elements/shared/Tooltip";
import { H5Alt, P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type AmountProps = { label: string; children: string; isTotal?: boolean };

export const Amount = ({ label, children, isTotal = false }: AmountProps) => {
  // Label and figure share one component. The capital letter matters, since JSX would read a
  // lower-case name as a built-in tag.
  const Words = isTotal ? H5Alt : P1Alt;
  return (
    <View style={look.row}>
      <Words>{label}</Words>
      <Words>{children}</Words>
    </View>
  );
};

type FeeProps = Pick<AdditionalFee, "feeName" | "information"> & { children: string };

/** A fee of an order. Its icon opens an explanation. */
export const Fee = ({ feeName, information, children }: FeeProps) => (
  <View style={look.row}>
    <View style={look.fee}>
      <P1Alt custom={look.name} truncationOptions={{ numberOfLines: 1 }}>
        {feeName}
      </P1Alt>
      {information ? (
        <Tooltip popoverText={information}>
          <InfoIcon color={ColorPalette.primary5} size={16} />
        </Tooltip>
      ) : null}
    </View>
    <P1Alt>{children}</P1Alt>
  </View>
);

/**
 * Both fee and name may shrink, so a long fee name is cut to its one line instead of pushing the
 * figure out of the row.
 */
const look = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between", gap: 20 },
  fee: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 8 },
  name: { flexShrink: 1 },
});
