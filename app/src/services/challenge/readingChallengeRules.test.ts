/*
 * Checks the reading challenge rules against small records built by challengeOf, which always
 * places its badges in 2025 and leaves 2024 empty. Most cases vary a badge's count and its
 * completed flag separately, because some rules go by one, some by the other and some by both. The
 * last tests cover rewards, account messages and version numbers, which need no challenge record.
 */
import type { Account, ReadingChallenge, ReadingChallengeStats } from "@/types";
import {
  getBookChallengeStats,
  getFirstRewardInArray,
  getJustCompletedBadgesPerTier,
  getLatestReadingChallengeYear,
  getReadingChallengeStatus,
  getTierBadgesByYear,
  hasActiveAccountMessage,
  isAppVersionDeprecated,
  isTierCompleted,
} from "./readingChallengeRules";

type Badge = ReadingChallengeStats;
const required: Badge = { current: 0, goal: 5, completed: false, isSubsidiary: false };
const optional: Badge = { ...required, isSubsidiary: true };
/**
 * Sets the count and the flag but no goal, so it has to be spread over a badge that has one before
 * the counts can be met.
 */
const complete = { current: 5, completed: true };

/**
 * Keys the badges by position, badge0, badge1 and so on, so two records built this way can be
 * compared badge by badge. The stats given are spread last, so their designMetaData replaces the
 * default displayOrder.
 */
const challengeOf = (first: Badge[], second: Badge[], subsidiaryCountToQualify = 0): ReadingChallenge => {
  const badges = (stats: Badge[]) =>
    Object.fromEntries(
      stats.map((one, i) => [
        `badge${i}`,
        { readingChallengeStats: { designMetaData: { displayOrder: i }, ...one } },
      ]),
    );
  return {
    2024: {},
    2025: { 1: { subsidiaryCountToQualify, badges: badges(first) }, 2: { badges: badges(second) } },
  };
};

test("the latest year and the order of badges", () => {
  expect(getLatestReadingChallengeYear({ 2023: {}, 2025: {}, 2024: {} })).toBe(2025);
  expect(getLatestReadingChallengeYear({})).toBeUndefined();
  const record = challengeOf(
    [3, 1, 2].map((displayOrder) => ({ designMetaData: { displayOrder } })),
    [],
  );
  // Adds a badge whose stats are null. It has to be dropped before the sort, which reads
  // designMetaData from the stats.
  Object.assign(record[2025]?.[1]?.badges ?? {}, { withoutCounts: { readingChallengeStats: null } });
  expect(
    getTierBadgesByYear(record, 1, 2025).map((b) => b.readingChallengeStats.designMetaData?.displayOrder),
  ).toEqual([1, 2, 3]);
});

/**
 * Reaches the goal of 5 by count alone and leaves the completed flag as it was.
 */
const met = { current: 5 };
// Each case gives the status and whether tier 1 is complete, and the two can disagree. A required
// badge at 5 of 5 without its flag completes the tier by the counts, but the status stays at level
// one. A flagged optional badge at 0 of 5 does the reverse.
test.each<[string, ReadingChallenge, string | undefined, boolean]>([
  [
    "one short",
    challengeOf([required, { ...optional, ...complete }], [required]),
    "LEVEL_ONE_IN_PROGRESS",
    false,
  ],
  ["counted, not flagged", challengeOf([{ ...required, ...met }], [required]), "LEVEL_ONE_IN_PROGRESS", true],
  [
    "flagged, not counted",
    challengeOf([{ ...optional, completed: true }], [required], 1),
    "LEVEL_TWO_IN_PROGRESS",
    false,
  ],
  ["first tier done", challengeOf([{ ...required, ...complete }], [required]), "LEVEL_TWO_IN_PROGRESS", true],
  [
    "an optional badge left",
    challengeOf([{ ...required, ...complete }, optional], [{ ...required, ...met }]),
    "LEVEL_TWO_COMPLETED",
    true,
  ],
  ["all", challengeOf([{ ...required, ...complete }], [{ ...required, ...met }]), "COMPLETED", true],
  ["one tier, begun", challengeOf([{ ...required, current: 1 }], []), "LEVEL_ONE_IN_PROGRESS", false],
  ["one tier, done", challengeOf([{ ...required, ...complete }], []), "COMPLETED", true],
  ["one tier, not begun", challengeOf([required], []), "LEVEL_TWO_COMPLETED", false],
  [
    "too few optional ones",
    challengeOf([{ ...optional, ...complete }, optional], [required], 2),
    "LEVEL_ONE_IN_PROGRESS",
    false,
  ],
  ["another year", { 2024: {} }, undefined, true],
])("standing in the challenge: %s", (_, record, expected, isFirstTierCompleted) => {
  expect(getReadingChallengeStatus(record, 2025)).toBe(expected);
  expect(isTierCompleted(record, 2025, 1)).toBe(isFirstTierCompleted);
});

test("only a badge that was known to be incomplete has just been completed", () => {
  // The three badges start as false, without a flag, and false. In the later record the first two
  // and a new fourth are flagged, so only badge0 goes from false to true.
  const before = challengeOf([required, { ...required, completed: undefined }, required], []);
  const after = challengeOf([complete, complete, required, complete], []);
  expect(getJustCompletedBadgesPerTier(before, after, 1, 2025)).toEqual([
    after[2025]?.[1]?.badges?.badge0?.readingChallengeStats,
  ]);
});

test("the badges of a book: the tier being worked on, then what is left of the first", () => {
  const names = (record: ReadingChallenge) =>
    getBookChallengeStats(record, { pdpId: 7 }).map((b) => b.readingChallengeStats.designMetaData?.type);
  // Puts the name in designMetaData.type, which takes the place of displayOrder. All badges then
  // tie at 0 and keep the order in which they are written.
  const badge = (type: string, rest: Badge): Badge => ({ ...rest, designMetaData: { type } });
  // The id is a string here and a number in the book, so the match has to ignore the type.
  const listed = { pdpList: [{ pdpId: "7" }] };
  const eligible = { rcEligibleList: [{ pdpId: 7 }] };
  const second = [badge("final", { ...required, ...eligible })];
  expect(names(challengeOf([badge("a", { ...required, ...listed }), badge("b", optional)], second))).toEqual([
    "a",
  ]);
  // Badge "a" meets its goal and no optional badge is needed, so the second tier is being worked
  // on and "final" comes first. Of the unfinished badges of the first tier, "b" follows because
  // the book is in its rcEligibleList; "c" has it only in pdpList and is left out.
  expect(
    names(
      challengeOf(
        [
          badge("a", { ...required, ...complete, ...listed }),
          badge("b", { ...optional, ...eligible }),
          badge("c", { ...optional, ...listed }),
        ],
        second,
      ),
    ),
  ).toEqual(["final", "b"]);
  expect(getBookChallengeStats({}, { pdpId: 7 })).toEqual([]);
});

test("prizes and messages", () => {
  expect(getFirstRewardInArray({ 2025: { 1: [{ pdpId: 9 }, { pdpId: 8 }], 2: [] } }, 2025, 1)).toEqual({
    pdpId: 9,
  });
  expect(getFirstRewardInArray({ 2025: { 2: [] } }, 2025, 2)).toBeNull();
  const messages = [{ message: "A", messageList: [{ active: false }, { active: true }] }];
  // The first item of messageList decides, so the active second one doesn't count.
  expect(hasActiveAccountMessage({ id: 1, messages } as Account, "A")).toBeUndefined();
});

// The parts are compared as numbers, so 4.9 is older than 4.10. "5.0" has no patch to compare with
// 1 and isn't deprecated, while 4 against 5 is settled before the missing parts matter.
test.each([
  ["4.9.1", "4.10.0", true],
  ["4.10.0", "4.10.0", false],
  ["5.0", "5.0.1", false],
  ["4.9.1", 5, true],
  ["5.1.0", "4.9.9", false],
  ["5.0.0", undefined, false],
])("version %s against %s", (installed, minimum, expected) => {
  expect(isAppVersionDeprecated(installed, minimum)).toBe(expected);
});
