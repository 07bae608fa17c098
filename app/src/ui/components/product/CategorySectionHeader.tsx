/*
 * Lays out the heading of a tray or grid together with its link and sort control, in one of two
 * forms. With a sub-heading, the heading stands above a row that holds the sub-heading and the
 * controls. Otherwise heading and controls share one row, which can carry a rule below and an icon
 * for the most loved category.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { settings } from "@/settings";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H5, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type CategorySectionHeaderProps = {
  header?: string;
  /**
   * Not drawn when `isMostLoved` is set, since that uses the single row.
   */
  subHead?: string;
  navLink?: ReactNode;
  sort?: ReactNode;
  isMostLoved?: boolean;
  /**
   * Matters only for the single row; the form with a sub-heading has no rule.
   */
  noBorder?: boolean;
  customStyles?: StyleProp<ViewStyle>;
  hideHeader?: boolean;
};

/** The heading of a tray or grid of books. */
export const CategorySectionHeader = ({
  header,
  subHead,
  navLink,
  sort,
  isMostLoved = false,
  noBorder = false,
  customStyles,
  hideHeader = false,
}: CategorySectionHeaderProps) => {
  // Null hides just the words. The link and the sort control are drawn in both forms regardless.
  const heading = hideHeader ? null : (
    <H5 headingLevel={2} custom={styles.heading}>
      {header}
    </H5>
  );

  if (subHead && !isMostLoved) {
    return (
      <View style={[styles.margins, customStyles]}>
        {heading}
        <View style={styles.row}>
          <P1 custom={styles.heading}>{subHead}</P1>
          {navLink}
          {sort}
        </View>
      </View>
    );
  }

  // With a hidden heading the row also loses its side margins and rule, and `customStyles` comes
  // last so that it can override the rest.
  return (
    <View
      style={[
        styles.row,
        !hideHeader && styles.margins,
        !noBorder && !hideHeader && styles.rule,
        customStyles,
      ]}
    >
      {isMostLoved ? (
        <View style={styles.mostLoved}>
          <SVGImage uri={`${settings.staticAssetHost}Readicons/Romance.svg`} width="27px" height="27px" />
          {heading}
        </View>
      ) : (
        heading
      )}
      <View style={styles.controls}>
        {navLink}
        {sort}
      </View>
    </View>
  );
};

/**
 * The heading may shrink, so a long title wraps instead of pushing the controls out of the row.
 */
const styles = StyleSheet.create({
  margins: { marginHorizontal: 20 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  rule: { paddingBottom: 8, borderBottomWidth: 1, borderBottomColor: ColorPalette.gray2 },
  heading: { flexShrink: 1 },
  mostLoved: { flexDirection: "row", alignItems: "center", flexShrink: 1, gap: 8 },
  controls: { flexDirection: "row", alignItems: "center", gap: 12 },
});
