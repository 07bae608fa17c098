/*
 * Lays out one block of the order summary: a line on top, a header with an optional "Change" link,
 * and the content below.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Link } from "@/ui/elements/navigation/Link";
import { Label2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type BillingSummarySectionProps = {
  /**
   * Also names the link for screen readers: "Gift plan" becomes "Change gift plan".
   */
  header: string;
  /**
   * Leave it out to hide the link, as the summary does while an order is running.
   */
  editAction?: () => void;
  children?: ReactNode;
};

export const BillingSummarySection = ({ header, editAction, children }: BillingSummarySectionProps) => (
  <View style={look.section}>
    <View style={look.row}>
      <Label2 headingLevel={2} custom={look.header}>
        {header}
      </Label2>
      {editAction && (
        <Link mod="p2" accessibilityLabel={`Change ${header.toLowerCase()}`} onPress={editAction}>
          Change
        </Link>
      )}
    </View>
    {children}
  </View>
);

/**
 * The header may shrink, so a long one leaves room for the link.
 */
const look = StyleSheet.create({
  section: {
    gap: 8,
    marginHorizontal: 20,
    paddingVertical: 20,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.gray2,
  },
  row: { flexDirection: "row", justifyContent: "space-between", alignItems: "center", gap: 12 },
  header: { flexShrink: 1, textTransform: "uppercase" },
});
