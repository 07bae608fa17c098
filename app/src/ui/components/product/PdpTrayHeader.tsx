/*
 * Puts a heading and an optional link at opposite ends of one line.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { H4 } from "@/ui/elements/text";

/**
 * With `hideHeader` the link is the only child of the row, and `space-between` then places it at
 * the start of the line.
 */
type PdpTrayHeaderProps = { header?: string; navLink?: ReactNode; hideHeader?: boolean };

/** The heading of a tray on a product page. */
export const PdpTrayHeader = ({ header, navLink, hideHeader = false }: PdpTrayHeaderProps) => (
  <View style={styles.row}>
    {hideHeader ? null : (
      <H4 headingLevel={2} custom={styles.heading}>
        {header}
      </H4>
    )}
    {navLink}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    marginHorizontal: 20,
  },
  heading: { flexShrink: 1 },
});
