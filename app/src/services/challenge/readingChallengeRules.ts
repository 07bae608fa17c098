/*
 * Answers questions about a member's reading challenge, a record nested by year, tier and badge
 * key. Badges are reached through tierOf and badgesOf, which turn missing levels into empty ones
 * and drop badges without stats; getTierBadgesByYear sorts them, and the filters made by
 * badgesThat build on it. A badge is judged by its counts, by the server's flag or by both, so two
 * functions can disagree about the same record. Nothing is kept between calls. The functions at
 * the end deal with rewards, account messages and app versions on their own.
 */
import type {
  Account,
  AccountMessage,
  BookshelfReview,
  ChallengeBadge,
  ChallengeTier,
  RcRewards,
  ReadingChallenge,
  ReadingChallengeStats,
} from "@/types";

type Year = number | string | null | undefined;
/**
 * Year and Tier both accept numbers and strings, so the compiler doesn't notice when they are
 * swapped. Check the order at each call: getTierBadgesByYear takes the tier first, isTierCompleted
 * the year.
 */
type Tier = number | string;
type Challenge = ReadingChallenge | null | undefined;

export const status = {
  EMPTY: "EMPTY",
  LEVEL_ONE_IN_PROGRESS: "LEVEL_ONE_IN_PROGRESS",
  LEVEL_TWO_IN_PROGRESS: "LEVEL_TWO_IN_PROGRESS",
  LEVEL_TWO_COMPLETED: "LEVEL_TWO_COMPLETED",
  COMPLETED: "COMPLETED",
} as const;

type ReadingChallengeStatus = (typeof status)[keyof typeof status];

// The counts and the server's flag can differ for a while; each rule says which of them it goes by.
const isMet = ({ readingChallengeStats: { current, goal } }: ChallengeBadge) =>
  Boolean(current && goal && current >= goal);
const isFlagged = ({ readingChallengeStats }: ChallengeBadge) => readingChallengeStats.completed === true;
/**
 * The strictest test: a badge at 5 of 5 without the flag fails it, and so does a flagged one at 4
 * of 5.
 */
const isDone = (badge: ChallengeBadge) => isFlagged(badge) && isMet(badge);
const isOptional = ({ readingChallengeStats }: ChallengeBadge) => readingChallengeStats.isSubsidiary === true;

/**
 * Falls back to an empty tier, so callers can read its fields without checking that the year or
 * the tier exists.
 */
const tierOf = (challenge: Challenge, year: Year, tier: Tier): ChallengeTier =>
  challenge?.[String(year)]?.[tier] ?? {};

/** The badges with their keys, without those that lack their counts: they have nothing to show. */
const badgesOf = (challenge: Challenge, year: Year, tier: Tier) =>
  Object.entries(tierOf(challenge, year, tier).badges ?? {}).filter(
    ([, badge]) => badge?.readingChallengeStats,
  );

export const getLatestReadingChallengeYear = (challenge: Challenge): number | undefined => {
  const years = Object.keys(challenge ?? {}).map((key) => Number.parseInt(key, 10));
  // Math.max without arguments gives -Infinity, so an empty record needs its own answer.
  return years.length ? Math.max(...years) : undefined;
};

/** In the order in which they are shown. */
export const getTierBadgesByYear = (challenge: Challenge, tier: Tier, year: Year): ChallengeBadge[] => {
  const order = ({ readingChallengeStats }: ChallengeBadge) =>
    readingChallengeStats.designMetaData?.displayOrder ?? 0;
  // The sort works in place, but on the array that map has just made, so the record keeps its
  // order. Badges without a displayOrder count as 0, and ties stay as they came.
  return badgesOf(challenge, year, tier)
    .map(([, badge]) => badge)
    .sort((a, b) => order(a) - order(b));
};

/**
 * Unlike getTierBadgesByYear, this includes the keys of badges without stats and doesn't sort by
 * displayOrder.
 */
export const getBadgeKeysByTierByYear = (challenge: Challenge, tier: Tier, year: Year) =>
  Object.keys(tierOf(challenge, year, tier).badges ?? {});

/**
 * Makes a function that lists a tier's badges that pass the test, in display order.
 */
const badgesThat =
  (test: (badge: ChallengeBadge) => boolean) =>
  (challenge: Challenge, year: Year, tier: Tier): ChallengeBadge[] =>
    getTierBadgesByYear(challenge, tier, year).filter(test);

/**
 * A badge without the isSubsidiary flag counts as required.
 */
export const getRequiredBadgesPerTier = badgesThat((badge) => !isOptional(badge));
/**
 * Goes by the flag, whereas getCompletedSubsidiaryBadgesPerTier goes by the counts. A flagged
 * optional badge at 0 of 5 is listed here and not there.
 */
export const getNonRequiredCompletedBadgesPerTier = badgesThat(
  (badge) => isOptional(badge) && isFlagged(badge),
);
export const getCompletedSubsidiaryBadgesPerTier = badgesThat((badge) => isOptional(badge) && isMet(badge));
export const getCompletedNonSubsidiaryBadgesPerTier = badgesThat(
  (badge) => !isOptional(badge) && isMet(badge),
);
export const getCompletedBadgesPerTier = badgesThat(isMet);
export const getIncompleteBadgesPerTier = badgesThat((badge) => !isMet(badge));

/** Goes by the counts. A tier without badges is complete. */
export const isTierCompleted = (challenge: Challenge, year: Year, tier: Tier): boolean =>
  getCompletedSubsidiaryBadgesPerTier(challenge, year, tier).length >=
    (tierOf(challenge, year, tier).subsidiaryCountToQualify ?? 0) &&
  getRequiredBadgesPerTier(challenge, year, tier).every(isMet);

/** Tier 1 is only done with the server's flags. Tier 2 goes by the counts. */
export const getReadingChallengeStatus = (
  challenge: Challenge,
  year: Year,
): ReadingChallengeStatus | undefined => {
  if (!year || !challenge?.[String(year)]) return undefined;
  const first = getTierBadgesByYear(challenge, 1, year);
  const second = getTierBadgesByYear(challenge, 2, year);
  // Both the required and the optional badges need the server's flag here, but only the required
  // ones must also meet their counts.
  const isFirstDone =
    getRequiredBadgesPerTier(challenge, year, 1).every(isDone) &&
    getNonRequiredCompletedBadgesPerTier(challenge, year, 1).length >=
      (tierOf(challenge, year, 1).subsidiaryCountToQualify ?? 0);

  // Without a second tier, finishing the first completes the challenge. Any count other than 0 in
  // the first, even a missing one, means that it is in progress.
  if (!second.length) {
    if (isFirstDone) return status.COMPLETED;
    if (first.some(({ readingChallengeStats }) => readingChallengeStats.current !== 0)) {
      return status.LEVEL_ONE_IN_PROGRESS;
    }
  }
  // Comes before the last use of isFirstDone, so once the second tier's counts are met, the first
  // tier's flags no longer matter. COMPLETED also needs the counts of the first tier's optional
  // badges: one left at 0 of 5 gives LEVEL_TWO_COMPLETED.
  if (second.every(isMet)) return first.every(isMet) ? status.COMPLETED : status.LEVEL_TWO_COMPLETED;
  return isFirstDone ? status.LEVEL_TWO_IN_PROGRESS : status.LEVEL_ONE_IN_PROGRESS;
};

/** The badges whose flag has changed from false to true. One that was missing before, or had no flag, doesn't count. */
export const getJustCompletedBadgesPerTier = (
  previous: Challenge,
  current: Challenge,
  tier: Tier,
  year: Year,
): ReadingChallengeStats[] => {
  // Matches the two records by badge key, since the badge objects of separate records aren't
  // identical.
  const before = new Map(badgesOf(previous, year, tier));
  return badgesOf(current, year, tier)
    .filter(([key, badge]) => before.get(key)?.readingChallengeStats.completed === false && isFlagged(badge))
    .map(([, { readingChallengeStats }]) => readingChallengeStats);
};

/** The badges of the latest year that a book counts toward. */
export const getBookChallengeStats = (
  challenge: Challenge,
  book: Pick<BookshelfReview, "pdpId"> | null | undefined,
): ChallengeBadge[] => {
  if (!book) return [];
  // Ids may be numbers or strings, so they are compared as strings: "7" matches 7.
  const lists = (entries: { pdpId: number | string }[] | null | undefined) =>
    Boolean(entries?.some(({ pdpId }) => String(pdpId) === String(book.pdpId)));
  const year = getLatestReadingChallengeYear(challenge);
  // Goes by the counts, so the next tier's badges can appear before the server has flagged the
  // first tier. A record without years also counts as done here, and the empty second tier then
  // gives an empty list.
  const isFirstDone = isTierCompleted(challenge, year, 1);
  const working = badgesOf(challenge, year, isFirstDone ? 2 : 1).map(([, badge]) => badge);
  // A completed first tier can still have unfinished optional badges, because only
  // subsidiaryCountToQualify of them are needed.
  const leftOver = isFirstDone ? getIncompleteBadgesPerTier(challenge, year, 1) : [];
  // Badges of the current tier match through either list, leftover ones only through
  // rcEligibleList. The final map passes on nothing but the stats.
  return [
    ...working.filter(
      ({ readingChallengeStats }) =>
        lists(readingChallengeStats.pdpList) || lists(readingChallengeStats.rcEligibleList),
    ),
    ...leftOver.filter(({ readingChallengeStats }) => lists(readingChallengeStats.rcEligibleList)),
  ].map(({ readingChallengeStats }) => ({ readingChallengeStats }));
};

export const getFirstRewardInArray = (rewards: RcRewards | null | undefined, year: Year, tier: Tier) =>
  rewards?.[String(year)]?.[tier]?.[0] ?? null;

/**
 * Only the first item of messageList decides whether a message is active. If it isn't, the search
 * goes on to a later message of the same name.
 */
export const hasActiveAccountMessage = (
  account: Account | null | undefined,
  name: string,
): AccountMessage | undefined =>
  account?.messages?.find(({ message, messageList }) => message === name && messageList?.[0]?.active);

/** If a part of a version is missing or not a number, the installed one doesn't count as deprecated. */
export const isAppVersionDeprecated = (
  installed: string | null | undefined,
  minimum: string | number | null | undefined,
): boolean => {
  if (!installed || !minimum) return false;
  // A missing part becomes NaN, as does one that isn't numeric. Every "less than" comparison with
  // NaN is false, which is why such a version isn't deprecated.
  const [major = Number.NaN, minor = Number.NaN, patch = Number.NaN] = installed.split(".").map(Number);
  const [leastMajor = Number.NaN, leastMinor = Number.NaN, leastPatch = Number.NaN] = String(minimum)
    .split(".")
    .map(Number);
  // The first part that differs decides, so later parts may be missing: "4.9.1" is deprecated
  // against 5, because 4 is below 5.
  if (major !== leastMajor) return major < leastMajor;
  return minor === leastMinor ? patch < leastPatch : minor < leastMinor;
};
