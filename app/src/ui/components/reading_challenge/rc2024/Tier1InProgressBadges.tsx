/*
 * Lays out the first tier in two labelled grids, the required badge and the optional ones, with
 * counters from `useBadges2024`. A teaser follows once enough badges are completed.
 */
import { useWindowDimensions } from "react-native";
import { useRegion } from "@/providers/RegionProvider";
import { SectionLabel } from "@/ui/elements/shared/SectionLabel";
import { BadgeTeaser } from "../BadgeTeaser";
import { BadgeGrid } from "./BadgeGrid";
import { useBadges2024 } from "./useBadges2024";

const roomAround = { paddingTop: 10, paddingBottom: 10, paddingLeft: 10, paddingRight: 10 };

/** The first tier in progress. Two completed badges reveal a teaser for the second tier's badge. */
export const Tier1InProgressBadges = ({ canJoin }: { canJoin: boolean }) => {
  const { bookBoss, optional, requiredDone, optionalDone, completed } = useBadges2024();
  // Affects just the number in the title. The badges drawn come from `optional`, so the two have
  // to agree.
  const { canadaMode } = useRegion();
  const { width } = useWindowDimensions();
  // Needs a wide window and few badges. At a width of 430, one required and four optional badges
  // make 5 and names stay on one line; with six optional ones the sum is 7 and they may wrap.
  const isNameSingleLine = width >= 414 && bookBoss.length + optional.length < 6;
  return (
    <>
      <SectionLabel title="Earn the book boss badge" current={requiredDone} total={1} />
      <BadgeGrid badges={bookBoss} canJoin={canJoin} isNameSingleLine {...roomAround} />
      <SectionLabel
        title={`And complete 3 of these ${canadaMode ? 4 : 6} badges`}
        current={optionalDone}
        total={3}
      />
      <BadgeGrid
        badges={optional}
        canJoin={canJoin}
        isNameSingleLine={isNameSingleLine}
        paddingTop={16}
        paddingBottom={16}
      />
      {completed.length >= 2 && <ChallengeCrusherTeaser />}
    </>
  );
};

export const ChallengeCrusherTeaser = () => (
  <BadgeTeaser
    picture="svgs/rc2024/teaser_banner_icon.svg"
    title="Unlock a bonus badge"
    text="A sparkly new honor awaits. Complete the Book Boss challenge to enter the new realm."
  />
);
