/*
 * Writes the reviews of a book from small stocks of sentences, names and places. For each wanted
 * opinion it draws as many reviews as the book's ratings allow, up to a limit, and then mixes the
 * opinions. Nothing is stored: the draws depend on page id and opinion alone, so asking again
 * gives the same reviews.
 */
import type { RatingsDistribution } from "@/types";
import { pick, randomFrom } from "./random";

/**
 * The keys are the rating names, and their order is the order in which opinions take turns.
 * "Didn't read" is missing, so it yields no reviews.
 */
const WORDS = {
  loved: [
    "Finished it at two in the morning and went straight back to page one.",
    "My whole book group agreed, which has never happened before.",
    "I’ve bought three copies since. None of them has come back.",
    "Laughed out loud on the bus. Cried on the same bus.",
    "The ending! I need somebody to talk to about the ending.",
    "Exactly the book I needed this winter.",
    "I slowed down at the end because I didn’t want to leave.",
    "Every sentence earns its place.",
    "My husband asked who I was talking to. I was talking to the book.",
    "A new favorite. It’s on the shelf where I can see it.",
    "So tender, and never soppy.",
    "I’d follow this author anywhere.",
  ],
  liked: [
    "A slow start, then I couldn’t put it down.",
    "Great company for a long weekend.",
    "I guessed the twist but enjoyed being right.",
    "Lovely writing. I could have done with fewer cousins.",
    "Perfect for a rainy Sunday.",
    "I liked the second half even more than the first.",
    "The setting is the real star.",
    "Solid, clever, and shorter than it looks.",
  ],
  disliked: [
    "Beautifully written, but I never warmed to anyone in it.",
    "Not for me. My sister adored it.",
    "Too many flashbacks for my taste.",
    "I wanted more plot and less weather.",
  ],
};

const FIRST = [
  "Alma",
  "Beau",
  "Carmen",
  "Dev",
  "Elodie",
  "Frank",
  "Gwen",
  "Hari",
  "Isla",
  "June",
  "Kofi",
  "Lucy",
  "Moira",
  "Ned",
];
const LAST = ["A.", "B.", "C.", "D.", "F.", "G.", "H.", "K.", "L.", "M.", "O.", "P.", "R.", "S.", "T.", "W."];
const PLACES = [
  ["Austin", "TX"],
  ["Duluth", "MN"],
  ["Asheville", "NC"],
  ["Tacoma", "WA"],
  ["Troy", "NY"],
  ["Santa Fe", "NM"],
  ["Burlington", "VT"],
  ["Savannah", "GA"],
] as const;
/**
 * "Friend" stands twice so that it is drawn half the time.
 */
const TIERS = ["New Member", "Friend", "Friend", "BFF"];

/** How many members of one opinion write it down. */
const WRITERS = 24;

export interface Review {
  first_name: string;
  last_name: string;
  loyalty_tier: string;
  rating: keyof typeof WORDS;
  city: string;
  state: string;
  review: string;
}

/** What members say of a book: as many reviews as its ratings allow, the same at every start. */
export const reviewsOf = (pdpId: number, ratings: RatingsDistribution, wanted: string): Review[] => {
  const opinions = Object.keys(WORDS) as (keyof typeof WORDS)[];
  const lists = opinions
    .filter((rating) => wanted === "all" || wanted === rating)
    .map((rating) => {
      // A stream for each opinion, so that the reviews with one rating are the same whether all
      // are wanted or only that one.
      const random = randomFrom(`${rating} ${pdpId}`);
      const start = Math.floor(random() * WORDS[rating].length);
      // With up to 24 writers the sentences come round again: the 12 "loved" ones at most twice,
      // the 4 "disliked" ones up to six times. Counting on from a drawn start keeps repeats as far
      // apart as possible.
      return Array.from({ length: Math.min(ratings[rating] ?? 0, WRITERS) }, (_, index): Review => {
        const [city, state] = pick(PLACES, random);
        return {
          first_name: pick(FIRST, random),
          last_name: pick(LAST, random),
          loyalty_tier: pick(TIERS, random),
          rating,
          city,
          state,
          review: WORDS[rating][(start + index) % WORDS[rating].length]!,
        };
      });
    });
  // Opinions take turns. Otherwise the first reviews of a book would all have the same rating.
  const longest = Math.max(0, ...lists.map((list) => list.length));
  // Takes the first of each list, then the second, and so on; a list that has run out adds
  // nothing. With 6 loved and 2 liked the order is loved, liked, loved, liked, then four times
  // loved. An unknown `wanted` gives an empty list.
  return Array.from({ length: longest }, (_, index) => lists.flatMap((list) => list[index] ?? [])).flat();
};
