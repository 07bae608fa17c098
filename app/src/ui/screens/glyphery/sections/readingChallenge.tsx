/*
 * Gathers the demos of the reading challenge: a status, a badge, a line about a badge and a
 * carousel of earned badges. The controls supply what a maintainer wants to vary, and the sample
 * data supplies the goals, stats and badge lists that the components also need. Each Live function
 * with controls merges the two, sometimes turning a flag into another shape first. The status demo
 * has neither controls nor fixed props.
 */
import { ChallengeStatus } from "@/ui/components/reading_challenge/rc2024/ChallengeStatus";
import { BadgeIcon2025 } from "@/ui/components/reading_challenge/rc2025/BadgeIcon2025";
import { BadgeNames } from "@/ui/components/reading_challenge/rc2025/badgeTables";
import { CompletedBadgeCarousel } from "@/ui/components/reading_challenge/rc2025/CompletedBadgeCarousel";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { choice, demo, flag, type Section, text } from "../demo";
import { fromArea } from "../fromArea";
import {
  completedTierOneBadges,
  completedTierTwoBadges,
  goals,
  progressText,
  rcStats,
} from "../samples/challenge";

/**
 * The dynamic import sits inside a function, so this module doesn't load the challenge area when
 * it is itself loaded; fromArea decides when to call it. The result is used below like an ordinary
 * component.
 */
const BadgeLineItem = fromArea(async () => (await import("@/ui/screens/challenge/area")).BadgeLineItem);

const ChallengeStatuses = demo({
  value: "rcStatus",
  label: "RC Status",
  name: "ChallengeStatus",
  path: "components/reading_challenge/rc2024",
  about:
    "Stands at the foot of the review form and tells what the book counts towards in the reading challenge.",
  note: "NOTE: Due to how data is gathered this is not currently QA'able in Glyphery.",
  Live: ChallengeStatus,
});

const BadgeBookBoss2025Glyphery = demo({
  value: "badges",
  label: "Badges 2025",
  // Name and description are functions of the current values, so they follow the choice: at the
  // start they read "all ears" and "all ears badge for RC2025".
  name: ({ challengeName }) => challengeName,
  path: "components/reading_challenge/rc2025",
  about: ({ challengeName }) => `${challengeName} badge for RC2025`,
  inset: 20,
  rows: [
    { challengeName: choice("Select badge", BadgeNames, "all ears") },
    {
      currentProgress: text("Current progress", "0", {
        floats: true,
        keepsLabel: true,
        placeholder: "Enter current progress",
      }),
    },
    {
      isComplete: flag("Is complete"),
      isForRateModal: flag("Is for Rate Modal"),
      showCopy: flag("Show copy", true),
    },
  ],
  // The goal isn't a control: it is looked up by the chosen badge's name, so goals needs an entry
  // for each name in BadgeNames.
  Live: (badge) => <BadgeIcon2025 {...badge} totalNeededForCompletion={goals[badge.challengeName]} />,
});

const BadgeLineItemGlyphery = demo({
  value: "badgeLineItem",
  label: "Badge Line Item",
  name: "BadgeLineItem",
  path: "components/reading_challenge/rc2024",
  about:
    "A badge with what there is to know about it, at the top of its page. Each badge has a line of its own.",
  inset: 20,
  rows: [{ isMember: flag("Is member"), hasTag: flag("Show tag", true) }],
  // Two flags change shape on the way. Ticking "Is member" makes canJoin false, and "Show tag"
  // becomes the book type "both" or undefined.
  Live: ({ isMember, hasTag }) => (
    <BadgeLineItem
      badgeData={{ readingChallengeStats: rcStats }}
      progressText={progressText}
      completed={false}
      tagColor={ColorPalette.blue}
      canJoin={!isMember}
      bookType={hasTag ? "both" : undefined}
    />
  ),
});

const CompletedBadgeCarouselGlyphery = demo({
  value: "completedBadgeCarousel",
  label: "Completed Badge Carousel",
  name: "CompletedBadgeCarousel",
  path: "components/reading_challenge/rc2025",
  about: "The badges that the member has earned, shown once the first tier is complete.",
  rows: [{ tierOneComplete: flag("Tier 1 Complete", true), tierTwoComplete: flag("Tier 2 Complete") }],
  // The second list is emptied until tier 2 is ticked, whereas the first is passed whatever the
  // tier 1 flag says.
  Live: (tiers) => (
    <CompletedBadgeCarousel
      {...tiers}
      completedTierOneBadges={completedTierOneBadges}
      completedTierTwoBadges={tiers.tierTwoComplete ? completedTierTwoBadges : []}
    />
  ),
});

export const readingChallenge: Section = {
  title: "Reading Challenge",
  first: "badges",
  demos: [
    ChallengeStatuses,
    BadgeBookBoss2025Glyphery,
    BadgeLineItemGlyphery,
    CompletedBadgeCarouselGlyphery,
  ],
};
