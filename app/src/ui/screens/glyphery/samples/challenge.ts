/*
 * Supplies sample reading challenge badges, one in progress and a completed one for each badge
 * name, split into two tiers.
 */
import type { ChallengeBadge, ReadingChallengeStats } from "@/types";
import { BadgeNames } from "@/ui/components/reading_challenge/rc2025/badgeTables";

export const progressText = {
  empty: "Text to show when badge is empty",
  inProgress: "Text to show when badge is in progress Text to show when badge is in progress",
  completed: "Text to show when badge is completed",
};

/** A badge that is on its way. */
export const rcStats: ReadingChallengeStats = {
  pdpList: [],
  rcEligibleList: [],
  completed: false,
  current: 3,
  goal: 10,
  designMetaData: {
    challengeYear: 2025,
    challengeName: "Book Boss",
    challengeTier: 1,
    displayOrder: 1,
    colorBg: "",
    type: "",
    progressText,
  },
  isSubsidiary: false,
  bookType: "both",
};

/**
 * The union of the values in `BadgeNames`, not of its keys: `goals` is looked up by "page
 * pulverizer", not by `PagePulverizer`.
 */
type BadgeName = (typeof BadgeNames)[keyof typeof BadgeNames];

/** How much each badge asks for. */
export const goals: Record<BadgeName, number> = {
  "book boss": 15,
  "all ears": 6,
  "debut darling": 5,
  "horses mouth": 3,
  "hot taker": 5,
  "long hauler": 4,
  omnivoreader: 6,
  "page pulverizer": 30,
};

/**
 * Sets `current` to the goal, so "long hauler" stands at 4 of 4. Both levels are spread into new
 * objects, which leaves the shared `rcStats` unchanged.
 */
const completedBadge = (challengeName: BadgeName): ChallengeBadge => ({
  readingChallengeStats: {
    ...rcStats,
    current: goals[challengeName],
    goal: goals[challengeName],
    completed: true,
    designMetaData: { ...rcStats.designMetaData, challengeName },
  },
});

/**
 * Takes one badge out by its key; the remaining ones form the first tier, including names added to
 * `BadgeNames` later.
 */
const { PagePulverizer, ...firstTier } = BadgeNames;
export const completedTierOneBadges = Object.values(firstTier).map(completedBadge);
export const completedTierTwoBadges = [completedBadge(PagePulverizer)];
