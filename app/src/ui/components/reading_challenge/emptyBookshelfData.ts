/*
 * Chooses the header, text and optional link label for a bookshelf that has no books to show.
 * chooseFrom takes one set of rows and returns a function from a situation to its copy; the two
 * exported constants are such functions, one for 2025 and one for earlier challenges. Both share
 * nothingRated as the row for filters without one of their own.
 */
import type { RatedBooksFilter } from "@/types";

interface Situation {
  /** Somebody who rates books but was never a member. */
  isUser: boolean;
  /** 0 for the books from boxes, anything else for those that the member has added. */
  currentTab: number;
  filter: RatedBooksFilter;
}

interface EmptyBookshelfCopy {
  header: string;
  dek: string;
  linkCopy?: string;
}

/**
 * The order of deks matters, because the tab picks one by position.
 */
type Row = { header: string; deks: [fromBox: string, added: string]; linkCopy?: string };

export const backToChallenge = "Back to challenge";
const seeAll = "See all rated books";

const nothingRated: Row = {
  header: "Underrated, it seems.",
  deks: [
    "You haven’t rated any books yet. Once you do, they will appear here.",
    "You haven’t added any books to rate yet. Once you do, they will appear here.",
  ],
  linkCopy: backToChallenge,
};

/**
 * The rows are bound once, when the module loads, and the situation is passed at each call.
 */
const chooseFrom =
  (forUsers: Row, byFilter: Partial<Record<RatedBooksFilter, Row>>) =>
  ({ isUser, currentTab, filter }: Situation): EmptyBookshelfCopy => {
    // isUser goes before the filter, so a user sees the same row under every filter. For others, a
    // filter missing from byFilter falls back to nothingRated.
    const { header, deks, linkCopy } = isUser ? forUsers : (byFilter[filter] ?? nothingRated);
    // Tab 0 takes the first text and any other number the second, so tab 2 reads deks[1] and not
    // past the end. linkCopy is undefined for users, whose rows have none.
    return { header, dek: deks[currentTab === 0 ? 0 : 1], linkCopy };
  };

export const EMPTY_BOOKSHELF_DATA_2025 = chooseFrom(
  {
    header: "Underrated, it seems.",
    deks: [
      "Books you ship and rate as a member will appear here.",
      "Books you add and rate as a member will appear here.",
    ],
  },
  {
    loved: {
      header: "Ouch.",
      deks: ["You haven’t loved any books yet.", "You haven’t added any books you loved yet."],
      linkCopy: backToChallenge,
    },
    liked: {
      header: "What’s not to like?",
      deks: ["You haven’t liked any books yet.", "You haven’t added any books you liked yet."],
      linkCopy: backToChallenge,
    },
    disliked: {
      header: "Nothing to see here. :)",
      deks: ["You haven’t disliked any books yet.", "You haven’t added any books you disliked yet."],
      linkCopy: backToChallenge,
    },
  },
);

/** For the challenges before 2025. */
export const EMPTY_BOOKSHELF_DATA = chooseFrom(
  {
    header: "Underrated, it seems.",
    deks: [
      "Books you ship and rate as a subscriber will appear here.",
      "Books you add and rate as a subscriber will appear here.",
    ],
  },
  {
    loved: {
      header: "Just heartbreaking!",
      deks: ["You haven’t loved any books yet.", "You haven’t added any books you loved yet."],
      linkCopy: seeAll,
    },
    liked: {
      header: "What’s not to like?",
      deks: ["You haven’t liked any books yet.", "You haven’t added any books you liked yet."],
      linkCopy: seeAll,
    },
    disliked: {
      header: "Phew!",
      deks: [
        "You haven’t disliked any books yet. They must not exist!",
        "You haven’t added any books you dislike to your bookshelf yet. They must not exist!",
      ],
      linkCopy: seeAll,
    },
  },
);
