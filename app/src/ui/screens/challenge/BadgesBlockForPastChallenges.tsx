import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from "react-native";
import type { ReadingChallengeStats } from "@/types";
import { PastChallengeBadge } from "@/ui/components/reading_challenge/pastYears/PastChallengeBadge";
import { usePastYear } from "./usePastYear";

const fullSize = 80;
const sideMargins = 40;

/** The badges of a year before 2024. */
export const BadgesBlockForPastChallenges = ({ year }: { year: number }) => {
  const { first, second } = usePastYear(year);
  const { width } = useWindowDimensions();
  // On a narrow phone four full badges would lose their outer edges.
  const size = Math.min(fullSize, Math.floor((width - sideMargins) / first.length) - 8);
  const stats = (badges: typeof first) => badges.map(({ readingChallengeStats }) => readingChallengeStats);
  return (
    <>
      {second.length > 0 && <TierBlock badges={stats(second)} year={year} />}
      <View style={styles.first}>
        <TierBlock badges={stats(first)} year={year} width={size} height={size} />
      </View>
    </>
  );
};

interface TierBlockProps {
  badges: ReadingChallengeStats[];
  year: number;
  width?: number;
  height?: number;
  showBadgeText?: boolean;
  customStyle?: StyleProp<ViewStyle>;
}

const order = ({ designMetaData }: ReadingChallengeStats) => designMetaData?.displayOrder ?? 0;

export const TierBlock = ({ badges, ...look }: TierBlockProps) => (
  <View style={styles.row}>
    {[...badges]
      .sort((a, b) => order(a) - order(b))
      .map((badge) => (
        <PastChallengeBadge
          key={badge.designMetaData?.challengeName}
          readingChallengeStats={badge}
          {...look}
        />
      ))}
  </View>
);

const styles = StyleSheet.create({
  first: { marginTop: 15 },
  row: { flexDirection: "row", justifyContent: "center" },
});
