/*
 * Draws one badge in a pressable frame, with its name and a count of progress as options. A locked
 * badge is a static picture fetched by name, while an unlocked one is left to the icon component,
 * which draws the ring. The stats travel to both the frame and the icon.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { settings } from "@/settings";
import type { ReadingChallengeStats } from "@/types";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H6Alt, P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BadgeFrame } from "../artwork/BadgeFrame";
import { BadgeIcon } from "./BadgeIcon";

export type GridSize = "singleBadge" | "twoByTwo" | "threeByThree";

interface Props {
  readingChallengeStats?: ReadingChallengeStats;
  /** Takes the place of opening the badge's page. */
  pressAction?: () => void;
  isHeader?: boolean;
  /**
   * Swaps the icon for the locked picture, on which the header and shadow options have no effect.
   */
  isLocked?: boolean;
  width?: number;
  height?: number;
  /**
   * Without the name the icon also loses its bottom margin of 8; the locked picture keeps its own
   * margin.
   */
  showBadgeText?: boolean;
  customStyle?: StyleProp<ViewStyle>;
  isNameSingleLine?: boolean;
  hasShadow?: boolean;
  gridSize?: GridSize;
  /**
   * Adds a line such as "2 of 5 books", made of the current count, the goal and the type.
   */
  showAchievementCopy?: boolean;
}

/**
 * The file name follows from the badge's name, so renaming a badge asks for another picture. Each
 * run of spaces and hyphens becomes one underscore: "Book Boss" gives
 * "book_boss_locked_final.svg".
 */
const lockedPicture = (name: string) => {
  const key = name.toLowerCase().replace(/[\s-]+/g, "_");
  return `${settings.staticAssetHost}svgs/rc2024/${encodeURIComponent(key)}_locked_final.svg`;
};

/**
 * The widest that the name may get before it wraps. Names meant for a single line get 122 in grids
 * of one or two columns, and 110 in three columns or when no grid size is given.
 */
const nameWidth = (isNameSingleLine?: boolean, gridSize?: GridSize) => {
  if (!isNameSingleLine) return 80;
  return gridSize === "twoByTwo" || gridSize === "singleBadge" ? 122 : 110;
};

/** A badge of 2024 with its name, leading to its page. */
export const Badge = ({
  readingChallengeStats,
  pressAction,
  isHeader = false,
  isLocked,
  width = 80,
  height = 80,
  showBadgeText = true,
  customStyle,
  isNameSingleLine,
  hasShadow = false,
  gridSize,
  showAchievementCopy = false,
}: Props) => {
  // Grids may hold badges without stats; those leave their cell empty.
  if (!readingChallengeStats) return null;
  const { current, goal, designMetaData } = readingChallengeStats;
  const name = designMetaData?.challengeName ?? "";
  return (
    <BadgeFrame
      stats={readingChallengeStats}
      event="Clicked_RC_Badge"
      page="badgeDetails"
      pressAction={pressAction}
      style={[styles.frame, customStyle]}
    >
      {isLocked ? (
        <SVGImage
          uri={lockedPicture(name)}
          width={`${width}px`}
          height={`${height}px`}
          style={styles.lockedPicture}
        />
      ) : (
        <BadgeIcon
          readingChallengeStats={readingChallengeStats}
          isHeader={isHeader}
          width={width}
          height={height}
          hasShadow={hasShadow}
          marginBottom={showBadgeText ? 8 : 0}
        />
      )}
      {showBadgeText && (
        <H6Alt custom={[styles.text, { maxWidth: nameWidth(isNameSingleLine, gridSize) }]}>{name}</H6Alt>
      )}
      {showAchievementCopy && (
        <P3 custom={[styles.text, styles.count]}>{`${current} of ${goal} ${designMetaData?.type ?? ""}`}</P3>
      )}
    </BadgeFrame>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: "center", justifyContent: "flex-start" },
  lockedPicture: { marginBottom: 10 },
  text: { textAlign: "center" },
  count: { color: ColorPalette.gray5 },
});
