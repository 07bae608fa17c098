/*
 * Picks the line of text that matches the member's standing in the 2024 challenge and hands it to
 * the shared subheader, along with the invitation and `canJoin`.
 */
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { getReadingChallengeStatus, status } from "@/services/challenge/readingChallengeRules";
import { ChallengeSubheader } from "../ChallengeSubheader";

/**
 * The keys come from the same `status` constants as the standing, so the lookup below needs no
 * translation between the two.
 */
const copy = {
  [status.LEVEL_ONE_IN_PROGRESS]:
    "Thine quest be true. Complete the challenges and unlock treasures abound (we mean a special prize).",
  [status.LEVEL_TWO_IN_PROGRESS]:
    "You’ve proven victorious at Book Bossery. Level up to Challenge Crusher and win the Holy Reading Grail!",
  [status.LEVEL_TWO_COMPLETED]:
    "Ye hath prevailed over the Reading Challenge and achieved the title of Challenge Crusher.",
  [status.COMPLETED]:
    "You can’t be stopped! You earned Challenge Crusher and completed the reading challenge.",
  [status.EMPTY]: "",
};

/** Always shows the challenge of 2024, even if there is a later one. */
export const SubheaderSection = ({ canJoin }: { canJoin: boolean }) => {
  const { readingChallenge } = useReadingChallenge2024();
  // Can be missing, in which case the text is taken from the `status.EMPTY` entry.
  const standing = getReadingChallengeStatus(readingChallenge, 2024);
  return (
    <ChallengeSubheader
      canJoin={canJoin}
      invitation={"Members only: participate in the Reading\n Challenge and earn a fun prize."}
      heading="The challenge"
      text={copy[standing ?? status.EMPTY]}
      bottom={20}
      year={2024}
    />
  );
};
