/*
 * Lays out the 2025 badges two to a row, or a single one across the full width.
 */
import { StyleSheet, View } from "react-native";
import type { ChallengeBadge } from "@/types";
import type { GridPadding } from "../artwork/gridPadding";
import { Badge2025 } from "./Badge2025";

interface Props extends GridPadding {
  badges?: Partial<ChallengeBadge>[];
  /** Prospects see every badge locked. */
  canJoin?: boolean;
}

export const BadgeGrid2025 = ({
  badges = [],
  canJoin,
  paddingTop = 0,
  paddingBottom = 0,
  paddingLeft = 0,
  paddingRight = 0,
}: Props) => {
  // Without this an empty grid would still take up the room of its paddings.
  if (badges.length === 0) return null;
  // Half the width makes the cells wrap after two. Of three badges the last stands alone on the
  // left, still half as wide as the grid.
  const width = badges.length === 1 ? "100%" : "50%";
  return (
    <View style={[styles.grid, { paddingTop, paddingBottom, paddingLeft, paddingRight }]}>
      {badges.map(({ readingChallengeStats }, place) => (
        <View key={place} style={[styles.cell, { width }]}>
          <Badge2025 readingChallengeStats={readingChallengeStats} isLocked={canJoin} />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "flex-start" },
  cell: { paddingHorizontal: 4, paddingVertical: 10 },
});
