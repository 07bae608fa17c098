import { SectionLabel } from "@/ui/elements/shared/SectionLabel";
import { BraggingRights } from "../BraggingRights";
import { BadgeGrid2025 } from "./BadgeGrid2025";
import { useBadges2025 } from "./useBadges2025";

/** The second tier under way: its badge, and what is left of the first tier. */
export const Tier2InProgressBadges = () => (
  <>
    <SectionLabel title="Earn the Page Pulverizer badge" shouldShowCounter={false} />
    <BadgeGrid2025 badges={useBadges2025().last} />
    <MissingBadges isSmall />
  </>
);

/** The second tier is done: only what is left of the first. */
export const Tier2WithExtraBadges2025 = () => <MissingBadges />;

const MissingBadges = ({ isSmall }: { isSmall?: boolean }) => {
  const { missing } = useBadges2025();
  if (missing.length === 0) return null;
  const padding = missing.length < 3 ? { paddingTop: 10, paddingBottom: 10 } : { paddingTop: 20 };
  return (
    <>
      <BraggingRights isSmall={isSmall}>
        Earn extra bragging rights by completing these badges from the first challenge:
      </BraggingRights>
      <BadgeGrid2025 badges={missing} {...padding} />
    </>
  );
};
