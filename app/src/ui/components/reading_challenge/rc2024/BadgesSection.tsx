/*
 * Chooses the part of the 2024 challenge that fits the member's progress. The provider says
 * whether the record is still loading, and a shared hook reduces the record to one status, which
 * selects the view for that stage.
 */
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { status } from "@/services/challenge/readingChallengeRules";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { CompletedChallengeDropdown } from "./CompletedChallengeDropdown";
import { Tier1InProgressBadges } from "./Tier1InProgressBadges";
import { Tier2InProgressBadges, Tier2WithExtraBadges } from "./Tier2Badges";
import { useBadges2024 } from "./useBadges2024";

/** What is left to earn, then what has been earned. */
export const BadgesSection = ({ canJoin }: { canJoin: boolean }) => {
  const { isLoading } = useReadingChallenge2024();
  // A single value, so at most one of the views below is drawn. A status that none of them names
  // leaves the section empty, as happens with an empty record.
  const { status: current } = useBadges2024();
  return (
    <PageSection top={32} bottom={20}>
      {isLoading ? (
        <Spinner size="medium" />
      ) : (
        <>
          {current === status.LEVEL_ONE_IN_PROGRESS && <Tier1InProgressBadges canJoin={canJoin} />}
          {current === status.LEVEL_TWO_IN_PROGRESS && <Tier2InProgressBadges />}
          {current === status.LEVEL_TWO_COMPLETED && <Tier2WithExtraBadges />}
          {current === status.COMPLETED && <CompletedChallengeDropdown isChallengeCompleted />}
        </>
      )}
    </PageSection>
  );
};
