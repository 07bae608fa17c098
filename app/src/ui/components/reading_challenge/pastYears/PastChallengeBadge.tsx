/*
 * Draws a past badge's icon with its name and progress below it. The stats give the spoken label,
 * the icon and the texts; isHeader switches to the larger text styles and is also handed to the
 * icon. A press does nothing unless pressAction is given.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from "react-native";
import type { ReadingChallengeStats } from "@/types";
import { H3, H6Alt, P1, P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { badgeLabel } from "../artwork/badgeLabel";
import { PastChallengeBadgeIcon } from "./PastChallengeBadgeIcon";

interface Props {
  readingChallengeStats: ReadingChallengeStats;
  pressAction?: () => void;
  isHeader?: boolean;
  width?: number;
  height?: number;
  /**
   * When false, both texts go and so does the icon's bottom margin of 10, which otherwise
   * separates it from them.
   */
  showBadgeText?: boolean;
  year?: number | string;
  customStyle?: StyleProp<ViewStyle>;
}

/** A badge of the years before 2024. It leads nowhere, so it is a picture and no button. */
export const PastChallengeBadge = ({
  readingChallengeStats,
  pressAction,
  isHeader = false,
  width,
  height,
  showBadgeText = true,
  year,
  customStyle,
}: Props) => {
  const { current, goal, designMetaData } = readingChallengeStats;
  // Stats may lack designMetaData. The name is then undefined and the type an empty string, which
  // keeps "undefined" out of the count.
  const { challengeName: name, type = "" } = designMetaData ?? {};
  // With current 2, goal 5 and type "books" this reads "2 of 5 books".
  const count = `${current} of ${goal} ${type}`;
  return (
    <TouchableOpacity
      accessibilityRole="image"
      accessibilityLabel={badgeLabel(readingChallengeStats)}
      focusable={false}
      activeOpacity={0.98}
      onPress={() => pressAction?.()}
      style={[styles.frame, customStyle]}
    >
      <PastChallengeBadgeIcon
        {...{ readingChallengeStats, isHeader, width, height, year }}
        marginBottom={showBadgeText ? 10 : 0}
      />
      {showBadgeText && isHeader && (
        <>
          <H3 bottom={4} custom={styles.centered}>
            {name}
          </H3>
          <P1 custom={styles.centered}>{count}</P1>
        </>
      )}
      {showBadgeText && !isHeader && (
        <>
          <H6Alt center>{name}</H6Alt>
          <P3 custom={[styles.centered, styles.count]}>{count}</P3>
        </>
      )}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: "center", justifyContent: "flex-start" },
  centered: { textAlign: "center" },
  count: { color: ColorPalette.gray5 },
});
