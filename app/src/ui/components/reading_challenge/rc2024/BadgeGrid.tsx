/*
 * Lays badges out in wrapping rows of one, two or three columns. The number of badges and the
 * region choose the grid size, which sets the width of the cells here and is passed on to the
 * badge for the width of its name.
 */
import { StyleSheet, View } from "react-native";
import { useIsCanadian } from "@/providers/RegionProvider";
import type { ChallengeBadge } from "@/types";
import type { GridPadding } from "../artwork/gridPadding";
import { Badge, type GridSize } from "./Badge";

interface Props extends GridPadding {
  badges?: Partial<ChallengeBadge>[];
  /** Prospects see every badge locked. */
  canJoin?: boolean;
  isNameSingleLine?: boolean;
  showAchievementCopy?: boolean;
}

/**
 * Three cells of 33% stay just below the full width, so the fourth badge is the first to wrap.
 */
const widths = { singleBadge: "100%", twoByTwo: "50%", threeByThree: "33%" } as const;

/**
 * Canada never gets three columns: six badges make three rows of two there, and two rows of three
 * elsewhere.
 */
const getGridSize = (count: number, isCanadian: boolean): GridSize => {
  if (count === 1) return "singleBadge";
  return isCanadian || count === 2 ? "twoByTwo" : "threeByThree";
};

export const BadgeGrid = ({
  badges = [],
  canJoin,
  isNameSingleLine,
  paddingTop = 0,
  paddingBottom = 0,
  paddingLeft = 0,
  paddingRight = 0,
  showAchievementCopy = false,
}: Props) => {
  const isCanadian = useIsCanadian();
  // No badges means no view at all, so the padding doesn't leave a blank strip.
  if (badges.length === 0) return null;
  const gridSize = getGridSize(badges.length, isCanadian);
  return (
    <View style={[styles.grid, { paddingTop, paddingBottom, paddingLeft, paddingRight }]}>
      {badges.map(({ readingChallengeStats }, place) => (
        <View key={place} style={{ width: widths[gridSize] }}>
          <Badge
            readingChallengeStats={readingChallengeStats}
            isLocked={canJoin}
            isNameSingleLine={isNameSingleLine}
            showAchievementCopy={showAchievementCopy}
            hasShadow
            gridSize={gridSize}
          />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "flex-start", rowGap: 12 },
});
