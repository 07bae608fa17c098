/*
 * Keeps the score of the yearly reading challenge. A shipped book goes onto the member's shelf and
 * waits with each open badge whose rule it fits; a rating later turns it from waiting into
 * counted. Badges belong to tiers, and a tier that a rating completes leaves two messages with the
 * member. The exported functions take the year from the same check of the club's features, and the
 * two that record something write straight into the member's own objects.
 */
import type { ReadingChallenge, ReadingChallengeStats } from "@/types";
import type { Club } from "./club";
import { badges, fits } from "./seed/challenge/badges";
import { shelved } from "./seed/challenge/shelf";
import { claimMessage, congratulation, withMessage } from "./seed/messages";
import type { BookshelfEntry, Member, Product } from "./state";

const LATEST = 2025;
/** Badges that count reviews. */
const FOR_REVIEWS = ["Hot Taker", "Write-up Wizard"];

type Tiers = NonNullable<ReadingChallenge[string]>;

const badgesOf = (tier: Tiers[string]): ReadingChallengeStats[] =>
  Object.values(tier?.badges ?? {}).map(({ readingChallengeStats }) => readingChallengeStats);

/**
 * A tier without badges is never complete. Otherwise every required badge must be won, and as many
 * optional ones as the tier asks for: if subsidiaryCountToQualify is 2, a single optional badge
 * won is not enough.
 */
const isComplete = (tier: Tiers[string]) => {
  const badges = badgesOf(tier);
  const won = badges.filter(({ completed }) => completed);
  const optional = won.filter(({ isSubsidiary }) => isSubsidiary).length;
  const required = badges.filter(({ isSubsidiary }) => !isSubsidiary);
  return (
    badges.length > 0 &&
    required.every(({ completed }) => completed) &&
    optional >= (tier?.subsidiaryCountToQualify ?? 0)
  );
};

/** The current year: the latest one only if its feature is on. */
const currentYear = ({ state }: Club) =>
  state.appFeatures.some(({ feature }) => feature === `Reading Challenge ${LATEST}`) ? LATEST : LATEST - 1;

/** The years that the member gets to see: the one under way, and those in which something was won. */
export const challengeOf = (club: Club, { readingChallenge }: Member): ReadingChallenge => {
  // With the 2025 feature off this is 2024, and 2025 stays hidden even if the member has data for
  // it.
  const current = currentYear(club);
  const isShown = ([year, tiers]: [string, Tiers | undefined]) =>
    Number(year) === current ||
    (Number(year) < current &&
      Object.values(tiers ?? {})
        .flatMap(badgesOf)
        .some(({ completed }) => completed));
  return Object.fromEntries(Object.entries(readingChallenge).filter(isShown));
};

/** Adds a shipped book to the member's bookshelf, and to the badges that will count it once it is rated. */
export const putOnShelf = (club: Club, member: Member, product: Product, shipDate: string) => {
  // A book that is on the shelf already must not wait a second time for the same badges.
  if (member.bookshelf.some(({ pdpId }) => pdpId === product.pdpId)) return;
  const entry = shelved(product, { shipDate });
  const year = currentYear(club);
  const genreOf = (id: number | string) => club.state.products[id]?.mainGenre;
  for (const badge of Object.values(member.readingChallenge[year] ?? {}).flatMap(badgesOf)) {
    const { challengeName } = badge.designMetaData ?? {};
    const definition = badges.find((one) => one.year === year && one.name === challengeName);
    if (badge.completed || !definition || !fits(definition.rule, product)) continue;
    const isKnownGenre = badge.pdpList?.some(({ pdpId }) => genreOf(pdpId) === product.mainGenre);
    // A genre badge wants a new genre each time, so a book whose main genre has been counted for
    // it doesn't wait there.
    if (definition.rule === "genre" && isKnownGenre) continue;
    const waiting = { pdpId: product.pdpId, countedTowardProgress: false };
    badge.rcEligibleList = [...(badge.rcEligibleList ?? []), waiting];
    entry.rcEligible.push(definition.id);
  }
  member.bookshelf.unshift(entry);
};

/** Counts a rated book for its badges, and adds the congratulation if that completes a tier. */
export const countToward = (club: Club, member: Member, book: BookshelfEntry) => {
  if (!book.rating || book.rating === "didn't read") return;
  const year = currentYear(club);
  for (const [number, tier] of Object.entries(member.readingChallenge[year] ?? {})) {
    // Taken before the counting, so that a tier completed earlier doesn't send its messages again
    // with each further rating.
    const wasComplete = isComplete(tier);
    for (const badge of badgesOf(tier)) {
      const waiting = badge.rcEligibleList?.find(
        ({ pdpId, countedTowardProgress }) => Number(pdpId) === book.pdpId && !countedTowardProgress,
      );
      const isForReviews = FOR_REVIEWS.includes(badge.designMetaData?.challengeName ?? "");
      // A badge for reviews passes over a rating without text but leaves the book waiting, so a
      // later rating with a review can still count.
      if (!waiting || (isForReviews && !book.review?.trim())) continue;
      waiting.countedTowardProgress = true;
      const { pdpId, pdpTitle: title, bookType, images } = book;
      badge.pdpList = [...(badge.pdpList ?? []), { pdpId, title, bookType, images }];
      badge.current = (badge.current ?? 0) + 1;
      badge.completed = badge.current >= (badge.goal ?? 0);
    }
    if (wasComplete || !isComplete(tier)) continue;
    for (const message of [claimMessage(year, Number(number)), congratulation(year, Number(number))])
      member.messages = withMessage(member.messages, message, true);
  }
};
