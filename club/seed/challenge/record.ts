import type { ReadingChallenge, ReadingChallengeStats } from "@/types";
import type { BookshelfEntry, Member, Product } from "../../state";
import { type BadgeDefinition, badges, fits, OPTIONAL_NEEDED, progressText, type Rule } from "./badges";
import { shelved } from "./shelf";

/** How many books each badge has counted. Badges without a number count those on the bookshelf. */
export type Heights = Partial<Record<Rule | "last", number>>;

const OPINION = "I talked about it for a week, mostly to people who hadn’t asked.";

type Products = Record<string, Product>;

const isRead = ({ rating }: BookshelfEntry) => Boolean(rating) && rating !== "didn't read";

/** Builds the record of a year, and puts the books that it counts on the member's shelf. */
const openYear = (member: Member, products: Products, definitions: BadgeDefinition[], heights: Heights) => {
  const { bookshelf } = member;
  const product = (pdpId: number) => products[pdpId]!;
  const genre = ({ pdpId }: { pdpId: number }) => product(pdpId).mainGenre;
  // Where the bookshelf has too few books for these numbers, it gets some of these: none from this month's selections
  // or from the to-be-read list.
  const earlier = Object.values(products)
    .filter(({ isSelection, pdpId }) => !isSelection && !member.wishlist.includes(pdpId))
    .sort(
      (a, b) =>
        Number(a.productType === "audiobook") - Number(b.productType === "audiobook") || b.pdpId - a.pdpId,
    );
  const waiting = bookshelf.filter((entry) => !isRead(entry));

  const stats = (badge: BadgeDefinition): ReadingChallengeStats => {
    const { rule, goal, name, id } = badge;
    /** Books that members add themselves never count. */
    const belongs = (entry: BookshelfEntry) => Boolean(entry.shipDate) && fits(rule, product(entry.pdpId));
    const counted: BookshelfEntry[] = [];
    /** A genre counts once. The genre of a book that isn't rated yet is kept free for that book. */
    const isNewGenre = (entry: { pdpId: number }) =>
      ![...counted, ...waiting].some((other) => genre(other) === genre(entry));
    const canCount = (entry: BookshelfEntry) =>
      isRead(entry) &&
      belongs(entry) &&
      (rule !== "review" || entry.review) &&
      (rule !== "genre" || isNewGenre(entry));
    const height = heights[badge.tier === 2 ? "last" : rule];
    const limit = Math.min(height ?? goal - 1, goal);
    for (const entry of bookshelf) if (counted.length < limit && canCount(entry)) counted.push(entry);
    for (const one of earlier) {
      if (height === undefined || counted.length >= limit) break;
      if (
        bookshelf.some(({ pdpId }) => pdpId === one.pdpId) ||
        !["book", "audiobook"].includes(one.productType!)
      )
        continue;
      const added = shelved(one, {
        rating: "loved",
        shipDate: `${badge.year}-0${1 + (bookshelf.length % 5)}-12T15:00:00.000Z`,
        ...(rule === "review" ? { review: OPINION } : {}),
      });
      if (!canCount(added)) continue;
      bookshelf.push(added);
      counted.push(added);
    }
    const open =
      counted.length < goal ? bookshelf.filter((entry) => belongs(entry) && !counted.includes(entry)) : [];
    // These books can still count: for review badges those without a review, for all others those without a rating.
    const fresh = open.filter((entry) =>
      rule === "review" ? !entry.review && entry.rating !== "didn't read" : !entry.rating,
    );
    for (const entry of [...counted, ...fresh]) entry.rcEligible.push(id);
    return {
      current: counted.length,
      goal,
      completed: counted.length >= goal,
      isSubsidiary: badge.isSubsidiary,
      bookType: badge.bookType,
      pdpList: counted.map(({ pdpId, pdpTitle: title, bookType, images }) => ({
        pdpId,
        title,
        bookType,
        images,
      })),
      rcEligibleList: [
        ...counted.map(({ pdpId }) => ({ pdpId, countedTowardProgress: true })),
        ...fresh.map(({ pdpId }) => ({ pdpId, countedTowardProgress: false })),
      ],
      designMetaData: {
        challengeYear: badge.year,
        challengeName: name,
        challengeTier: badge.tier,
        displayOrder: id % 10,
        colorBg: badge.colorBg,
        type: "books",
        progressText: progressText(rule),
      },
    };
  };
  // The badges for any book come last: they also count the books that the others have added to the bookshelf.
  const inOrder = [...definitions].sort((a, b) => Number(a.rule === "any") - Number(b.rule === "any"));
  return Object.fromEntries(inOrder.map((badge) => [badge.id, { readingChallengeStats: stats(badge) }]));
};

/** Sets the member's reading challenge, with these numbers for each year. */
export const openChallenge = (member: Member, products: Products, years: Record<number, Heights>) => {
  const isCanadian = member.account.countryCode === "CA";
  const record: ReadingChallenge = {};
  for (const [year, heights] of Object.entries(years).reverse()) {
    const definitions = badges.filter(
      (badge) => String(badge.year) === year && !(isCanadian && badge.bookType === "audiobook"),
    );
    const all = openYear(member, products, definitions, heights);
    const tier = (number: number) =>
      Object.fromEntries(definitions.filter(({ tier }) => tier === number).map(({ id }) => [id, all[id]!]));
    record[year] = {
      1: { subsidiaryCountToQualify: OPTIONAL_NEEDED[Number(year)] ?? 0, badges: tier(1) },
      2: { badges: tier(2) },
    };
  }
  member.readingChallenge = record;
};
