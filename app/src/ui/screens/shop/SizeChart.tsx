/*
 * Draws a garment size table from rows that are computed once, when the module loads. The header
 * row and the body rows share one cell component, whose equal flex keeps the columns aligned, and
 * ARIA-style roles make the plain views readable as a table.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { H4, H6, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

interface Measures {
  size: string;
  /** In inches, as the lengths are printed. */
  bodyLength: string;
  /**
   * Text with a fraction, such as "17 3/8", so it can't be used in arithmetic.
   */
  chestWidth: string;
}

/**
 * Both measures grow by one inch per size: XS at step 0 gives 25 and 17 3/8, 3XL at step 6 gives
 * 31 and 23 3/8. The position in the list sets the numbers, so a size inserted in the middle
 * shifts all that follow.
 */
const rows: Measures[] = ["XS", "S", "M", "L", "XL", "XXL", "3XL"].map((size, step) => ({
  size,
  bodyLength: String(25 + step),
  chestWidth: `${17 + step} 3/8`,
}));

/** One table for every garment. */
export const SizeChart = ({ title = "DA 285 Zururodid Ado" }: { title?: string }) => (
  <ScrollViewWithAnimatedPosition>
    <PageSection top={20} left={10} right={10}>
      <H4 center top={40} bottom={24} headingLevel={1} custom={styles.title}>
        {title}
      </H4>
      <View role="table" aria-label={title}>
        <SizeTableRowHeader />
        {rows.map((row) => (
          <SizeTableRow key={row.size} {...row} />
        ))}
      </View>
    </PageSection>
  </ScrollViewWithAnimatedPosition>
);

const Cell = ({ role, children }: { role: "columnheader" | "cell"; children: ReactNode }) => (
  <View role={role} style={styles.cell}>
    {children}
  </View>
);

export const SizeTableRowHeader = () => (
  <View role="row" style={styles.row}>
    {["Size", "Body Length", "Chest Width"].map((name) => (
      <Cell key={name} role="columnheader">
        <H6 center>{name}</H6>
      </Cell>
    ))}
  </View>
);

/**
 * The inch marks are added here, not in the data. Each text is also the React key, so the three
 * texts of a row must differ.
 */
export const SizeTableRow = ({ size, bodyLength, chestWidth }: Measures) => (
  <View role="row" style={styles.row}>
    {[size, `${bodyLength}"`, `${chestWidth}"`].map((text) => (
      <Cell key={text} role="cell">
        <P1 center>{text}</P1>
      </Cell>
    ))}
  </View>
);

const styles = StyleSheet.create({
  title: { fontSize: 20, lineHeight: 24 },
  row: { flexDirection: "row" },
  cell: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 15,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
  },
});
