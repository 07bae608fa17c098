/*
 * Shows the earned badges in a carousel under a coloured heading. The wrapper translates the
 * challenge status into two completion flags and passes them on with the badges of both tiers; the
 * inner component works from its props alone. With neither tier complete nothing is drawn.
 */
import { StyleSheet, View } from "react-native";
import { LinearGradient } from "@/platform/gradient";
import { status } from "@/services/challenge/readingChallengeRules";
import type { ChallengeBadge } from "@/types";
import { GenericCarousel } from "@/ui/components/carousels/GenericCarousel";
import { H6Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { Badge2025 } from "./Badge2025";
import { useBadges2025 } from "./useBadges2025";

interface Props {
  completedTierOneBadges?: ChallengeBadge[];
  completedTierTwoBadges?: ChallengeBadge[];
  tierOneComplete?: boolean;
  tierTwoComplete?: boolean;
}

/**
 * A gradient takes a list of colours, so a plain area repeats one colour. The three stops of the
 * golden header lie at its start, middle and end.
 */
const looks = {
  blue: {
    header: { colors: [ColorPalette.primary1, ColorPalette.primary1] },
    strip: [ColorPalette.white, ColorPalette.rcGradientTier1Start],
  },
  gold: {
    header: { colors: [ColorPalette.gold2, "#F7EAC6", "#E4CF98"], locations: [0, 0.5, 1] },
    strip: ["#FDF7EB", "#FDF7EB"],
  },
} as const;

/**
 * Used for the header alone; the strip under the badges keeps the gradient's default direction.
 */
const toTheRight = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/** The earned badges, golden once the last tier is complete. */
export const CompletedBadgeCarousel = ({
  completedTierOneBadges = [],
  completedTierTwoBadges = [],
  tierOneComplete,
  tierTwoComplete,
}: Props) => {
  if (!tierOneComplete && !tierTwoComplete) return null;
  // Gold wins when both tiers are complete.
  const look = looks[tierTwoComplete ? "gold" : "blue"];
  // The last tier's badge leads the row.
  const badges = [...completedTierTwoBadges, ...completedTierOneBadges];
  return (
    <View>
      <LinearGradient {...look.header} {...toTheRight} style={styles.header}>
        <H6Alt headingLevel={2}>Your completed 2025 badges</H6Alt>
      </LinearGradient>
      <LinearGradient colors={look.strip}>
        <GenericCarousel
          data={badges.map(({ readingChallengeStats }) => (
            <Badge2025
              key={readingChallengeStats.designMetaData?.challengeName}
              readingChallengeStats={readingChallengeStats}
            />
          ))}
        />
      </LinearGradient>
    </View>
  );
};

/**
 * Both statuses mean that the last badge is earned; they differ in whether first tier badges are
 * still missing. The wide element type lets `includes` accept a status that is undefined.
 */
const secondTier: (string | undefined)[] = [status.LEVEL_TWO_COMPLETED, status.COMPLETED];

export const CompletedBadgeCarouselWrapper = () => {
  const { status: current, earned } = useBadges2025();
  // The second tier opens only after the first, so its completion implies the first tier's too.
  // LEVEL_TWO_IN_PROGRESS therefore gives true and false, the blue look, and LEVEL_TWO_COMPLETED
  // gives true twice, the golden one.
  const tierTwoComplete = secondTier.includes(current);
  return (
    <CompletedBadgeCarousel
      completedTierOneBadges={earned.first}
      completedTierTwoBadges={earned.last}
      tierOneComplete={tierTwoComplete || current === status.LEVEL_TWO_IN_PROGRESS}
      tierTwoComplete={tierTwoComplete}
    />
  );
};

const styles = StyleSheet.create({ header: { paddingHorizontal: 20, paddingVertical: 12 } });
