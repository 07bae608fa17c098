/*
 * Draws badges in their small size, without copy, in a row that scrolls sideways. Padding is
 * accepted as plain props and ends up in the style of the scrolled content.
 */
import { ScrollView, StyleSheet } from "react-native";
import type { ChallengeBadge } from "@/types";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import type { GridPadding } from "../artwork/gridPadding";
import { Badge2025 } from "./Badge2025";

/**
 * Any prop that the component doesn't take out by name lands in that style, so a new prop must be
 * destructured there.
 */
interface Props extends GridPadding {
  badges?: ChallengeBadge[];
  /** Prospects see every badge locked. */
  canJoin?: boolean;
  badgePressAction?: () => void;
  /** The background colour behind the badges. */
  badgeMaskColor?: string;
}

/** Small badges of 2025 in one row. */
export const ResponsiveBadgeGrid2025 = ({
  badges = [],
  canJoin,
  badgePressAction,
  badgeMaskColor = ColorPalette.gray1,
  ...padding
}: Props) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={[styles.row, padding]}>
    {badges.map(({ readingChallengeStats }, place) => (
      <Badge2025
        key={place}
        readingChallengeStats={readingChallengeStats}
        isLocked={canJoin}
        isForRateModal
        showCopy={false}
        pressAction={badgePressAction}
        maskColor={badgeMaskColor}
      />
    ))}
  </ScrollView>
);

/**
 * Growing to the full width is what lets a few badges be centred; a longer row still overflows and
 * scrolls.
 */
const styles = StyleSheet.create({ row: { flexGrow: 1, justifyContent: "center" } });
