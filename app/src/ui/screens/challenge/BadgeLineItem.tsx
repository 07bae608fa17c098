import { StyleSheet, View } from "react-native";
import type { ChallengeBadge, ReadingChallengeStats } from "@/types";
import { Badge2025 } from "@/ui/components/reading_challenge/rc2025/Badge2025";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BookTypeTag, progressCopy } from "./BadgePage";

interface Props {
  canJoin: boolean;
  badgeData: ChallengeBadge;
  /** Without it there is no tag. */
  bookType?: string;
  completed: boolean;
  progressText: NonNullable<ReadingChallengeStats["designMetaData"]>["progressText"];
  tagColor: string;
}

/** A badge of 2025, with its requirement below. */
export const BadgeLineItem = ({ canJoin, badgeData, bookType, completed, progressText, tagColor }: Props) => (
  <View style={styles.column}>
    <View style={styles.badge}>
      <Badge2025 readingChallengeStats={badgeData.readingChallengeStats} isLocked={canJoin} />
    </View>
    {bookType && (
      <View style={styles.tag}>
        <BookTypeTag bookType={bookType} color={tagColor} />
      </View>
    )}
    <P2Alt center custom={styles.copy}>
      {progressCopy({ progressText }, canJoin, completed)}
    </P2Alt>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: "center", gap: 12 },
  badge: { flexDirection: "row" },
  tag: { alignItems: "center" },
  copy: { color: ColorPalette.gray5 },
});
