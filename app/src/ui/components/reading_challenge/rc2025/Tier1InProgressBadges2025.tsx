/*
 * Draws the two requirements of the first tier one above the other, each with a counter and its
 * grid: the Book Boss badge, then the optional ones. All counts and groups come from the shared
 * badge hook.
 */
import { useIsCanadian } from "@/providers/RegionProvider";
import { SectionLabel } from "@/ui/elements/shared/SectionLabel";
import { BadgeTeaser } from "../BadgeTeaser";
import { BadgeGrid2025 } from "./BadgeGrid2025";
import { useBadges2025 } from "./useBadges2025";

/** The first tier in progress. Two completed badges reveal a teaser for the second tier's badge. */
export const Tier1InProgressBadges2025 = ({ canJoin }: { canJoin?: boolean }) => {
  const { bookBoss, optional, requiredDone, optionalDone, completed } = useBadges2025();
  // Only the wording changes in Canada; three optional badges are asked for in both cases.
  const count = useIsCanadian() ? 4 : 6;
  // The flag also sets the grid's bottom padding: 14 to part it from the teaser, 0 when nothing
  // follows.
  const hasTeaser = completed.length >= 2;
  return (
    <>
      <SectionLabel title="Earn the book boss badge" current={requiredDone} total={1} />
      <BadgeGrid2025 badges={bookBoss} canJoin={canJoin} />
      <SectionLabel title={`And complete 3 of these ${count} badges`} current={optionalDone} total={3} />
      <BadgeGrid2025 badges={optional} canJoin={canJoin} paddingBottom={hasTeaser ? 14 : 0} />
      {hasTeaser && <PagePulverizerTeaser />}
    </>
  );
};

export const PagePulverizerTeaser = () => (
  <BadgeTeaser
    picture="Reading_Challenge/pagepulverizer_locked.svg"
    title="Last quest, best quest."
    text="Complete the Book Boss challenge to reveal a final badge."
  />
);
