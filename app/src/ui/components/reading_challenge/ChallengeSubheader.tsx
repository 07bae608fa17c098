import { PageSection } from "@/ui/elements/shared/PageSection";
import { H4, P1 } from "@/ui/elements/text";
import { ClaimRCPrizeBanner2024 } from "./rc2024/ClaimRCPrizeBanner2024";
import { useReadingChallengeRewardStatus } from "./useReadingChallengeRewardStatus";

interface Props {
  canJoin: boolean;
  /** For those who are no members yet. */
  invitation: string;
  heading: string;
  text: string;
  /** The margin below the text when there is no prize to claim. */
  bottom: number;
  /** The challenge whose prizes can be claimed here. */
  year?: number;
}

/** The top of the challenge page: the member's progress, and the prizes to claim. */
export const ChallengeSubheader = ({ canJoin, invitation, heading, text, bottom, year }: Props) => {
  const { hasTier1Reward, hasTier2Reward } = useReadingChallengeRewardStatus(year);
  if (canJoin) {
    return (
      <PageSection top={32} bottom={0}>
        <P1 center>{invitation}</P1>
      </PageSection>
    );
  }
  return (
    <PageSection top={0} bottom={0}>
      <H4 top={40} headingLevel={2}>
        {heading}
      </H4>
      <P1 top={12} bottom={hasTier1Reward || hasTier2Reward ? 16 : bottom}>
        {text}
      </P1>
      <ClaimRCPrizeBanner2024 tier={1} year={year} bottom={32} isVisible={hasTier1Reward} />
      <ClaimRCPrizeBanner2024 tier={2} year={year} bottom={32} isVisible={hasTier2Reward} />
    </PageSection>
  );
};
