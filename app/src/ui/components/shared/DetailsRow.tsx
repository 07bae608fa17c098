import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type DetailsRowProps = { label: string; color?: string; children: ReactNode };

/** A ruled row of an order, such as the card that pays. Details without room beside the label go below it. */
export const DetailsRow = ({ label, color, children }: DetailsRowProps) => (
  <View style={look.row}>
    <P1 custom={color ? { color } : undefined}>{label}</P1>
    <View style={look.details}>{children}</View>
  </View>
);

const look = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    columnGap: 20,
    rowGap: 8,
    paddingVertical: 20,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.gray2,
  },
  // With `flexGrow` instead of the margin, phones would count this as 0 wide, and never wrap the row.
  details: { marginLeft: "auto", flexShrink: 1, alignItems: "flex-end", gap: 8 },
});
