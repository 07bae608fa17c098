/*
 * Chooses what to draw from the challenge status that the shared badge hook derives. The upper
 * block holds the view of the tier in progress, or of the badges left over once the second tier is
 * done. The carousel below it decides for itself whether it has anything to show.
 */
import { StyleSheet, View } from "react-native";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { status } from "@/services/challenge/readingChallengeRules";
import { Divider } from "@/ui/elements/shared/Divider";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { CompletedBadgeCarouselWrapper } from "./CompletedBadgeCarousel";
import { Tier1InProgressBadges2025 } from "./Tier1InProgressBadges2025";
import { Tier2InProgressBadges, Tier2WithExtraBadges2025 } from "./Tier2Badges2025";
import { useBadges2025 } from "./useBadges2025";

/** What is left to earn, then what has been earned. */
export const BadgesSection2025 = ({ canJoin }: { canJoin?: boolean }) => {
  // Loading replaces just the upper block with a spinner. The carousel and the divider depend on
  // the status alone.
  const { isLoading } = useReadingChallenge2024();
  const { status: current } = useBadges2025();
  return (
    <View>
      <View style={[styles.open, current === status.COMPLETED && styles.closed]}>
        {isLoading && <Spinner size="medium" />}
        {!isLoading && current === status.LEVEL_ONE_IN_PROGRESS && (
          <Tier1InProgressBadges2025 canJoin={canJoin} />
        )}
        {!isLoading && current === status.LEVEL_TWO_IN_PROGRESS && <Tier2InProgressBadges />}
        {!isLoading && current === status.LEVEL_TWO_COMPLETED && <Tier2WithExtraBadges2025 />}
      </View>
      <CompletedBadgeCarouselWrapper />
      <View style={styles.end}>
        {current === status.LEVEL_ONE_IN_PROGRESS && <Divider paddingTop={0} top={0} bottom={0} />}
      </View>
    </View>
  );
};

/**
 * `closed` follows `open` in the style array and so replaces its bottom padding of 22 with 0. Once
 * the status is COMPLETED no tier view fills that block.
 */
const styles = StyleSheet.create({
  open: { paddingTop: 32, paddingBottom: 22, paddingHorizontal: 20 },
  closed: { paddingBottom: 0 },
  end: { paddingBottom: 32 },
});
