/*
 * Checks the status rules of both challenge years and the spacing of the badges. One table runs
 * through the kinds of book and step, comparing the status type and the names of the badges shown.
 * Two further tests cover the different cut-off dates and the arithmetic of the gaps.
 */
import type { BookshelfReview, ChallengeBadge, RateStep } from "@/types";
import { getSpacing, setGap } from "../rc2024/badgeSpacing";
import { year2024 } from "../rc2024/ChallengeStatus";
import { year2025 } from "../rc2025/ChallengeStatus2025";
import { badgesOfStatus, getChallengeStatusType, type RatedSituation } from "./challengeStatus";

/**
 * Carries only the name, which is all that the status functions read from a badge.
 */
const badge = (challengeName: string): ChallengeBadge => ({
  readingChallengeStats: { designMetaData: { challengeName } },
});
/**
 * Six names, one more than are shown at once. "Hot Taker" is among the first five, so leaving it
 * out lets "Omnivoreader" move up.
 */
const names = ["Book Boss", "Hot Taker", "All Ears", "Long Hauler", "Debut Darling", "Omnivoreader"];
const bookChallengeStats = names.map(badge);
/**
 * Counts for 2025 as it stands; each row of the table changes only what its case is about.
 */
const book: BookshelfReview = { pdpId: 7, shipDate: "2025-05-01", rcEligible: [71] };

// The columns are the title, the changes to the book, the step, the expected type and the expected
// badges. A rating without a review is "special" only in the step "rate"; in "myRating" the same
// book merely loses the review badge.
test.each<[string, Partial<BookshelfReview>, RateStep, string, string[]]>([
  ["a first rating", {}, "rate", "qualifiesForRC", names.slice(0, 5)],
  ["a rating that lacks a review", { rating: "liked" }, "rate", "special", ["Hot Taker"]],
  ["a rating with a review", { rating: "liked", review: "Ha." }, "rate", "qualifiesForRC", names.slice(0, 5)],
  [
    "the saved rating without a review",
    { rating: "liked" },
    "myRating",
    "qualifiesForRC",
    names.filter((name) => name !== "Hot Taker"),
  ],
  [
    "the saved rating with a review",
    { rating: "liked", review: "Ha." },
    "myRating",
    "qualifiesForRC",
    names.slice(0, 5),
  ],
  ["a book that doesn't count", { rcEligible: [] }, "rate", "doesNotQualify", []],
  ["a book shipped on the cut-off date", { shipDate: "2024-01-01" }, "rate", "shipmentOutOfDate", []],
  ["a book that the member added", { shipDate: undefined }, "rate", "isAby", []],
])("%s", (_, more, rateStep, type, shown) => {
  // An undefined value in the changes also overrides, which is how the last row takes away the
  // ship date.
  const situation = { activeBook: { ...book, ...more }, bookChallengeStats, rateStep };
  expect(getChallengeStatusType(year2025, situation)).toBe(type);
  expect(
    badgesOfStatus(year2025, situation).map((one) => one.readingChallengeStats.designMetaData?.challengeName),
  ).toEqual(shown);
});

test("the challenge of 2024 also counts books shipped in 2023", () => {
  // Dates are compared as strings, and a full timestamp sorts after the bare date with which it
  // begins.
  const activeBook = { ...book, shipDate: "2023-01-01T09:00:00.000Z" };
  const situation: RatedSituation = { activeBook, bookChallengeStats: [], rateStep: "rate" };
  // The empty type comes from the empty list of badges. It is reached only after the checks of
  // date and eligibility, so it shows that the date was accepted.
  expect(getChallengeStatusType(year2024, situation)).toBe("");
  expect(getChallengeStatusType(year2025, situation)).toBe("shipmentOutOfDate");
});

test("the gap after a badge, which the last of a row and the last of all don't have", () => {
  // Three badges of 50 leave 60 of the 210. Shared between two gaps that is 30, among three badges
  // 20, among four equal spaces 15, and centred badges get none.
  const row = { badgeWidth: 50, numColumns: 3, gridWidth: 210 };
  const spreads = ["space-between", "space-around", "space-evenly", "center"] as const;
  expect(spreads.map((justifyContent) => getSpacing({ ...row, justifyContent }))).toEqual([30, 20, 15, 0]);
  // Four badges in three columns: index 2 ends the first row and index 3 is the last badge, so
  // both get 0, and the others get the column gap of 12.
  const gaps = [0, 1, 2, 3].map((index) =>
    setGap({ ...row, index, badgeCount: 4, justifyContent: "center", columnGap: 12 }),
  );
  expect(gaps.map(({ marginRight }) => marginRight)).toEqual([12, 12, 0, 0]);
});
