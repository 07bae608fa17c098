/*
 * Builds the content of the award pages from the product list: a block for each finalist, plus
 * fixed headings and texts. Finalists, quotes and the winner are tied together only by position,
 * so the order of FINALISTS decides who wins and whose quote goes with which book.
 */
import type { Product } from "../state";
import { FINALISTS } from "./products";

/**
 * The first quote belongs to the first finalist and so on, so there must be at least as many
 * quotes as finalists.
 */
const QUOTES = [
  ["I’ve pressed it on everybody I know.", "Alma B.", "Tacoma, WA"],
  ["The best company I had all year.", "Kofi D.", "Austin, TX"],
  ["I finished it and hugged it. In a waiting room.", "June P.", "Duluth, MN"],
  ["It has my vote and my last tissue.", "Ned R.", "Savannah, GA"],
  ["My book club still argues about the ending.", "Carmen L.", "Santa Fe, NM"],
  ["Read it slowly. Then read it again.", "Hari S.", "Burlington, VT"],
] as const;

/** The finalists of the members’ own award, the winner among them. */
export const award = (products: Record<string, Product>) => ({
  books: FINALISTS.flatMap((id, index) => {
    // A finalist missing from the products has no title here, and the empty array returned for it
    // below makes flatMap leave it out.
    const { title, authors, products: sellable } = products[id] ?? {};
    // The index counts places in FINALISTS, not in the finished list. Leaving a book out therefore
    // does not shift the quotes of the others, and if the first finalist is missing, no other book
    // becomes the winner.
    const [quote, member, memberLocation] = QUOTES[index]!;
    return title
      ? {
          pdp: { id, title, author: authors?.[0] },
          img: `yrvn/finalist_header_${id}.jpg`,
          isWinner: index === 0,
          quoteMember: { image: sellable?.[0]?.img, quote, member, memberLocation },
          description:
            index === 0 ? `Thousands of members voted, and ${title} won their hearts by a mile.` : "",
          winnerVideo: index === 0 ? "yrvn/winner.mp4" : "",
          winnerVideoPlaceholder: "yrvn/winner_poster.jpg",
        }
      : [];
  }),
  plumetCopy: {
    hed: "The Plumet",
    dek: "Our trophy is a reader who can’t look up from her book. We know the feeling.",
    img: "svgs/Plumet_Logo.svg",
  },
  quotesHeader: "What members say",
  canonHeader: "Past winners",
  finalistsPageCopy: {
    hed: "And the finalists are...",
    dek: "Six books, one Plumet. You decide.",
    img: "finalists_header",
  },
  winnerPageCopy: { hed: "We have a winner.", dek: "You voted, we counted, twice.", img: "winner_header" },
  winnerBlockHeader: "Your book of the year",
});

/**
 * These texts need no products, so they are a plain constant where award is a function.
 */
export const awardPerk = {
  hed: "Pick a finalist, on us.",
  dek: "BFFs get one of the year’s finalists for free with their next box.",
  cta: "Choose your book",
  boxTeaser: "Your free finalist is waiting.",
  boxTeaserIcon: "svgs/Plumet_Logo.svg",
};
