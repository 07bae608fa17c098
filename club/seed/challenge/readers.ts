import type { BookshelfEntry, Member } from "../../state";
import { claimMessage, congratulation, withMessage } from "../messages";
import type { Surroundings } from "../standings";
import { badges } from "./badges";
import { type Heights, openChallenge } from "./record";
import { shelved } from "./shelf";

interface Reader {
  /** How far the badges of 2025 and 2024 are, unless `years` has other numbers for one of them. */
  now: Heights;
  years?: Record<number, Heights>;
  /** Books on the shelf beside those of the boxes. */
  books?: ({ pdpId: number } & Partial<BookshelfEntry>)[];
  messages?: string[];
}

const NOTHING: Heights = { any: 0, audio: 0, byAuthor: 0, debut: 0, genre: 0, long: 0, review: 0, last: 0 };
const EVERYTHING: Heights = {
  any: 15,
  audio: 6,
  byAuthor: 3,
  debut: 5,
  genre: 6,
  long: 4,
  review: 5,
  last: 30,
};

/** Three optional badges are done: the fifteenth book completes the first tier. */
const oneShort: Reader = {
  now: { any: 14, audio: 6, byAuthor: 1, debut: 5, genre: 3, long: 4, review: 2, last: 14 },
  books: [
    { pdpId: 1450, rating: "liked", review: "Now I want a lamp, a storm and a very large pot of tea." },
    { pdpId: 1434, rating: "loved" },
    { pdpId: 1424, rating: "loved", shipDate: "2023-11-03T15:00:00.000Z" },
  ],
};

const LONG_REVIEW =
  "I borrowed this from the club’s shelf of quiet books, and it kept me up three nights in a row. The house is the best character, the aunt is the second best, and I have stopped trusting wallpaper altogether. Read it with the windows closed and somebody else at home. Then lend it to a person who sleeps too well.";

const readers: Record<string, Reader | undefined> = {
  "prospect@example.com": { now: NOTHING },
  "member@example.com": { now: { ...NOTHING, any: 3, last: 3 } },
  "friend@example.com": {
    now: { any: 9, audio: 6, byAuthor: 1, debut: 4, genre: 2, long: 4, review: 2, last: 10 },
    books: [
      { pdpId: 1408, shipDate: "2025-04-20T15:00:00.000Z" },
      { pdpId: 1451, rating: "loved", review: LONG_REVIEW },
      { pdpId: 1420, rating: "liked", review: "Short, sharp and full of pie." },
      { pdpId: 1441, rating: "didn't read", shipDate: "2025-01-20T15:00:00.000Z" },
      { pdpId: 1444, rating: "disliked" },
    ],
  },
  "bff@example.com": oneShort,
  "lapsed@example.com": { ...oneShort, messages: [congratulation(2024, 1), congratulation(2025, 1)] },
  "reader@example.com": {
    now: { any: 15, audio: 6, byAuthor: 1, debut: 5, genre: 5, long: 4, review: 5, last: 29 },
    messages: [claimMessage(2024, 1)],
  },
  "soulmate@example.com": {
    now: EVERYTHING,
    years: {
      2024: { ...EVERYTHING, long: 2, review: 5, byAuthor: 0 },
      2023: { any: 12, debut: 3, long: 1, genre: 3, last: 18 },
      2022: { any: 9, debut: 3, long: 1, genre: 5, last: 24 },
      2021: { any: 7, debut: 3, long: 1, genre: 5, last: 16 },
    },
  },
};

/** The badges of this year and of the last one at 0, for whoever signs up. */
export const beginChallenge = (member: Member, products: Surroundings["products"]) =>
  openChallenge(member, products, { 2025: NOTHING, 2024: NOTHING });

/** Where each member of the seed stands in the reading challenge. */
export const withChallenge = (member: Member, { products }: Surroundings) => {
  const { email = "" } = member.account;
  // The page of a failed card shows a challenge without badges.
  if (email === "cardfail@example.com") return;
  const { now, years, books = [], messages = [] } = readers[email] ?? { now: {} };
  for (const { pdpId, ...entry } of books) {
    const product = products[pdpId];
    if (!product) continue;
    member.bookshelf = member.bookshelf.filter((held) => held.pdpId !== pdpId);
    member.bookshelf.push(shelved(product, entry));
  }
  openChallenge(member, products, { 2025: now, 2024: now, ...years });
  if (email === "soulmate@example.com") {
    // This badge has reached its goal, but the club hasn't marked it as completed yet.
    const wizard = badges.find(({ name, year }) => name === "Write-up Wizard" && year === 2024)!;
    member.readingChallenge[2024]![1]!.badges![wizard.id]!.readingChallengeStats.completed = false;
  }
  for (const message of messages) member.messages = withMessage(member.messages, message, true);
};
