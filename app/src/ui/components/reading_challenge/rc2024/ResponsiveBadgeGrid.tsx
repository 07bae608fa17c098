/*
 * Cuts the badges into rows of `numColumns` and sets the gap after each badge. The grid measures
 * its own width through `onLayout`; `setGap` turns that width, the badge width and the spread into
 * a margin. Until the first layout event the width is 0, so derived gaps become right with the
 * render that follows it.
 */
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { ChallengeBadge } from "@/types";
import type { GridPadding } from "../artwork/gridPadding";
import { Badge } from "./Badge";
import { type Spread, setGap } from "./badgeSpacing";

interface Props extends GridPadding {
  badges?: ChallengeBadge[];
  /** Prospects see every badge locked. */
  canJoin?: boolean;
  isNameSingleLine?: boolean;
  hasShadow?: boolean;
  showBadgeText?: boolean;
  /**
   * Also enters into the gap calculation, so it has to be the width that a badge really takes up.
   */
  badgeWidth?: number;
  badgeHeight?: number;
  badgePressAction?: () => void;
  /**
   * Comes after the paddings and `rowGap` in the style list, so it can override them.
   */
  customStyle?: StyleProp<ViewStyle>;
  /**
   * Comes after the computed gap, so a `marginRight` in it replaces that gap.
   */
  customBadgeStyle?: StyleProp<ViewStyle>;
  /** How the badges of a row are spread. */
  justifyContent?: Spread;
  /** The gap between the badges of a row. Overrides the one that follows from `justifyContent`. */
  columnGap?: number;
  rowGap?: number;
  /**
   * Has to be at least 1, since the number of rows is found by dividing by it.
   */
  numColumns?: number;
}

/** Badges of 2024 in rows of a given length. */
export const ResponsiveBadgeGrid = ({
  badges = [],
  canJoin,
  isNameSingleLine,
  paddingTop = 0,
  paddingBottom = 0,
  paddingLeft = 0,
  paddingRight = 0,
  hasShadow = true,
  showBadgeText = true,
  badgeWidth = 80,
  badgeHeight = 80,
  badgePressAction,
  customStyle,
  customBadgeStyle,
  justifyContent = "flex-start",
  columnGap,
  rowGap = 20,
  numColumns = 1,
}: Props) => {
  const [gridWidth, setGridWidth] = useState(0);
  // Holds the index at which each row starts. Seven badges in five columns make ceil(7 / 5) = 2
  // rows, starting at 0 and 5; no badges make no rows.
  const rows = Array.from({ length: Math.ceil(badges.length / numColumns) }, (_, row) => row * numColumns);
  return (
    <View
      onLayout={({ nativeEvent }) => setGridWidth(nativeEvent.layout.width)}
      style={[{ paddingTop, paddingBottom, paddingLeft, paddingRight, rowGap }, customStyle]}
    >
      {rows.map((start) => (
        <View key={start} style={[styles.row, { justifyContent }]}>
          {badges.slice(start, start + numColumns).map(({ readingChallengeStats }, column) => {
            // Counts through the whole list, not the row, because `setGap` needs it to recognise
            // the very last badge. In the row that starts at 5, column 1 has index 6.
            const index = start + column;
            const gap = setGap({
              index,
              badgeCount: badges.length,
              badgeWidth,
              numColumns,
              gridWidth,
              justifyContent,
              columnGap,
            });
            return (
              <Badge
                key={index}
                readingChallengeStats={readingChallengeStats}
                isLocked={canJoin}
                isNameSingleLine={isNameSingleLine}
                hasShadow={hasShadow}
                showBadgeText={showBadgeText}
                width={badgeWidth}
                height={badgeHeight}
                pressAction={badgePressAction}
                customStyle={[gap, customBadgeStyle]}
              />
            );
          })}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: "row" } });
