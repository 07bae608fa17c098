import { SectionLabel } from "@/ui/elements/shared/SectionLabel";
import { BraggingRights } from "../BraggingRights";
import { BadgeGrid } from "./BadgeGrid";
import { CompletedChallengeDropdown } from "./CompletedChallengeDropdown";
import { useBadges2024 } from "./useBadges2024";

/** The second tier under way: its badge, what is left of the first tier, and what has been earned. */
export const Tier2InProgressBadges = () => {
  const { last, missing } = useBadges2024();
  return (
    <>
      <SectionLabel title="Earn the Challenge Crusher badge" shouldShowCounter={false} />
      <BadgeGrid badges={last} isNameSingleLine paddingTop={16} paddingBottom={16} />
      <MissingBadges isSmall />
      <CompletedChallengeDropdown isChallengeCompleted={missing.length === 0} />
    </>
  );
};

/** The second tier is done: only some of the first is left. */
export const Tier2WithExtraBadges = () => (
  <>
    <MissingBadges />
    <CompletedChallengeDropdown isChallengeCompleted />
  </>
);

const MissingBadges = ({ isSmall }: { isSmall?: boolean }) => {
  const { missing } = useBadges2024();
  if (missing.length === 0) return null;
  return (
    <>
      <BraggingRights isSmall={isSmall}>
        Bonus bragging rights if you complete the remaining badges from the first challenge.
      </BraggingRights>
      <BadgeGrid badges={missing} isNameSingleLine={missing.length < 3} paddingTop={16} paddingBottom={20} />
    </>
  );
};
