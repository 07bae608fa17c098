/*
 * Picks a heading and text by the member's challenge status and passes them to the shared
 * subheader. The challenge record itself is needed only to find the latest year.
 */
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { getLatestReadingChallengeYear, status } from "@/services/challenge/readingChallengeRules";
import { ChallengeSubheader } from "../ChallengeSubheader";
import { useReadingChallengeRewardStatus } from "../useReadingChallengeRewardStatus";

const firstTier = {
  heading: "Glory awaits.",
  text: "Built for the big time page turners and those of us who just dabble, the Reading Challenge rewards anyone who goes the distance.",
};
const finished = {
  heading: "A crowning achievement.",
  text: "You conquered the Reading Challenge, earning the brutal Page Pulverizer badge.",
};
/**
 * Statuses that read the same share one object. LEVEL_TWO_COMPLETED and COMPLETED both mean that
 * the Page Pulverizer is earned, whatever is left of the first tier.
 */
const copy = {
  [status.EMPTY]: firstTier,
  [status.LEVEL_ONE_IN_PROGRESS]: firstTier,
  [status.LEVEL_TWO_IN_PROGRESS]: {
    heading: "Victory is nigh.",
    text: "The book boss badge is yours. Keep going to earn the ultimate prize.",
  },
  [status.LEVEL_TWO_COMPLETED]: finished,
  [status.COMPLETED]: finished,
};

/** Shows the latest challenge. */
export const SubheaderSection2025 = ({ canJoin }: { canJoin: boolean }) => {
  const { readingChallenge } = useReadingChallenge2024();
  // An undefined status falls back to EMPTY below, so the first tier's text shows rather than a
  // subheader without heading and text.
  const { currentStatus } = useReadingChallengeRewardStatus();
  return (
    <ChallengeSubheader
      canJoin={canJoin}
      invitation={"Members only: Join the Reading Challenge\n and win special prizes."}
      {...copy[currentStatus ?? status.EMPTY]}
      bottom={32}
      year={getLatestReadingChallengeYear(readingChallenge)}
    />
  );
};
