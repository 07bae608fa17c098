/*
 * Builds the home feed that the club starts with: a greeting, the reactions and a row of cards.
 * Every card is made by `feedCard`, which starts from a full set of default fields and lays the
 * caller's own over them. `homepage` puts the membership card first, adds the ones written out in
 * its body and ends with those from `films`. It takes the month's label for its headings and looks
 * book titles up in the given products, so the catalogue has to be built before the feed.
 */
import type { Cycle } from "@/types";
import type { Product } from "../state";
import { richText } from "./richText";

interface Poll {
  id: number;
  pollType: string;
  randomOrder: boolean;
  question: string;
  questionImageUrl: string;
  answers: {
    id: number;
    answer: string;
    imageUrl: string;
    /**
     * Counted from 1 in the order in which the answers are written.
     */
    answerPosition: number;
    voteCount: number;
    /**
     * A whole number, worked out as votes / 10. That is right only while the total is 1000: 412
     * votes give 41, 187 give 19, 143 give 14 and 258 give 26, which add up to 100.
     */
    votePercentage: number;
  }[];
  /**
   * Written out in the seed and not summed from the answers, so a changed count must be balanced
   * by another one or by a new total and a new divisor.
   */
  totalVotesCount: number;
  /**
   * Null in the seed: the feed is built from the month and the products alone and knows nothing of
   * the member who will see it.
   */
  userResponseAnswerId: number | null;
}

/**
 * Both limits are optional because a card of another type carries an empty object here. The index
 * signature lets the prompt's texts through undeclared.
 */
interface Prompt {
  characterLimit?: number;
  responseMax?: number;
  [field: string]: unknown;
}

/**
 * What a caller may set on a card. The three named fields are declared because `feedCard` reads
 * them itself; the rest passes through the index signature, so a misspelled field compiles and
 * lands in the card as it is.
 */
interface Varying {
  polls?: Poll[];
  openTextPromptId?: number | null;
  openTextPrompt?: Prompt;
  [field: string]: unknown;
}

interface Link {
  /**
   * The words on the button or, on the card with style `ICON`, the path of a picture.
   */
  cta: string;
  /** Absent under a picture that leads nowhere. */
  url?: string;
  /**
   * Hex digits without the leading `#`, as in `ctaDividerColor`.
   */
  color?: string;
}

/**
 * One object shared by the cards that set no audience of their own, and `structuredClone` keeps
 * such sharing inside its copy. To hide a card from a group, spread this into a new object;
 * changing it in place would reach the other cards.
 */
const EVERYBODY = { showCA: true, showMember: true, showNonMember: true, showUS: true };

/**
 * The order of the spreads matters: `given` beats the defaults above it, and the three fields
 * after it turn a missing poll list, prompt or prompt id into `[]`, `{}` or null. The position
 * follows from the id, so 802 is second and 811 eleventh. The links become `cta1`, `cta2` and so
 * on, with ids such as 8090 and 8091 for card 809; these stay distinct up to ten links a card.
 * `cta` and `action` repeat the first link, or are null and empty without one.
 */
export const feedCard = (id: number, type: string, given: Varying, links: Link[] = []) => ({
  id,
  type,
  position: id - 800,
  hed: "",
  dek: "",
  img: "",
  video: "",
  placeholder: "",
  cta: links[0]?.cta ?? null,
  action: links[0]?.url ?? "",
  ctas: Object.fromEntries(
    links.map((link, index) => [
      `cta${index + 1}`,
      { ...link, ctaId: index + 1, id: id * 10 + index, style: null },
    ]),
  ),
  ctaNumber: links.length,
  ctaDividerColor: "",
  style: "TEXT_LINK",
  iconCopy: "",
  styles: [],
  cards: [],
  pollId: null,
  expandable: false,
  audience: EVERYBODY,
  isCopied: 0,
  ...given,
  polls: given.polls ?? [],
  openTextPrompt: given.openTextPrompt ?? {},
  openTextPromptId: given.openTextPromptId ?? null,
});

/**
 * Pairs of a reaction's name and its picture. The place in the list becomes both `reactionId` and
 * `sortOrder`, so "heart" is 1 and "tear" is 6. Add new ones at the end: one in the middle would
 * renumber those after it.
 */
const REACTIONS = [
  ["heart", "Heart"],
  ["confetti", "Confetti_still"],
  ["twoHands", "Hands"],
  ["smiley", "Smiley"],
  ["lightbulb", "Lightbulb_still"],
  ["tear", "Tear"],
];

const SPOTLIGHT = [{ id: 1, name: "SPECIAL_HEADER_ABOVE_ASSET" }];

/** The cards that came after the first six: films, and the spotlight in each of its forms. */
const films = (label: string) => [
  feedCard(
    807,
    "video",
    {
      hed: richText("Two minutes of quiet"),
      dek: richText("Our reading room, late in the evening. Somebody turns a page."),
      video: "dynamicHome/reading_room.mp4",
      placeholder: "dynamicHome/reading_room_square.jpg",
      ratio: [4, 5],
    },
    [{ cta: "Find your next book", url: "all-books" }],
  ),
  feedCard(
    808,
    "carousel",
    {
      hed: richText(`${label}, page by page`),
      dek: richText("What our editors have on their desks."),
      styles: SPOTLIGHT,
      cards: ["The pile", "The lamp", "The tea"].map((caption, index) => ({
        id: 8300 + index,
        position: index + 1,
        img: `dynamicHome/Desk_square_${index + 1}.png`,
        cta: index === 1 ? null : ["See the selections", "", "See all books"][index]!,
        ctaAction: index === 1 ? null : ["bnb", "", "all-books"][index]!,
        caption,
      })),
    },
    [],
  ),
  feedCard(
    809,
    "image",
    {
      img: "dynamicHome/Letters_square.png",
      hed: richText("Dear reader,"),
      dek: richText("Two ways to spend a Sunday. We recommend both."),
      styles: SPOTLIGHT,
      ctaDividerColor: "D98F5C",
    },
    [
      { cta: "Read", url: "all-books", color: "0B6AA8" },
      { cta: "Listen", url: "listen", color: "B4472E" },
    ],
  ),
  feedCard(
    810,
    "image",
    {
      img: "dynamicHome/Postcards_square.png",
      hed: richText("Wish you were here"),
      dek: richText("Members show us where they read."),
      styles: SPOTLIGHT,
      style: "ICON",
      iconCopy: "Find us",
    },
    [
      { cta: "svgs/Icon_camera.svg", url: "https://www.readvane.example/members-read" },
      { cta: "svgs/Icon_heart.svg" },
    ],
  ),
  feedCard(
    811,
    "image",
    {
      img: "dynamicHome/Headphones_square.png",
      hed: richText("The first one’s on us"),
      dek: richText("A whole audiobook, free. Put the kettle on and press play."),
      audience: { ...EVERYBODY, showCA: false },
    },
    [{ cta: "See free audiobooks", url: "listen" }],
  ),
];

/** The members’ home feed. */
export const homepage = ({ label }: Cycle, products: Record<string, Product>) => {
  // Falls back to plain words when the catalogue lacks the book, so a button then reads "See this
  // book".
  const book = (pdpId: number) => products[pdpId]?.title ?? "this book";
  // The carousel card further down borrows its own button from the first of these pages, so the
  // list needs at least one id. With 1406 in front, that button leads to `book/1406`.
  const pages = [1406, 1408, 1409].map((pdpId, index) => ({
    id: 8200 + index,
    position: index + 1,
    img: `dynamicHome/Selection_square_${pdpId}.png`,
    cta: `See ${book(pdpId)}`,
    ctaAction: `book/${pdpId}`,
    caption: "",
  }));
  // The membership card has id 812, which would put it twelfth, so it sets its position to 0 and
  // comes before 802. Positions therefore run 0, 2, 3 and on to 11, in the same order as the
  // array.
  return {
    homepageId: 1,
    welcomeMsg: `Happy ${label}!`,
    welcomeMsgStatus: "ACTIVE",
    reactions: REACTIONS.map(([reactionName, img], index) => ({
      reactionId: index + 1,
      reactionName,
      iOSImg: `Reactions/${img}.svg`,
      androidImg: `Reactions/${img}.svg`,
      sortOrder: index + 1,
    })),
    cards: [
      feedCard(
        812,
        "image",
        {
          position: 0,
          img: "dynamicHome/Membership_square.png",
          hed: richText("A new hardcover, every month"),
          dek: richText("Members choose it. The more boxes they open, the more we spoil them."),
          audience: { ...EVERYBODY, showMember: false },
        },
        // Without a query, the app may open `relationship-status` instead, where nobody can join.
        [{ cta: "See what members get", url: "bff-rewards?from=feed" }],
      ),
      feedCard(
        802,
        "image",
        {
          img: "dynamicHome/Shortlist_square.png",
          hed: richText(`The ${label} shortlist`),
          dek: richText("Six books that we couldn’t stop talking about. Your turn."),
          styles: [{ id: 1, name: "SPECIAL_HEADER_ABOVE_ASSET" }],
        },
        [{ cta: "See the books", url: "bnb" }],
      ),
      feedCard(803, "poll", {
        pollId: 31,
        polls: [
          {
            id: 31,
            pollType: "single book",
            randomOrder: false,
            question: "Where do you read best?",
            questionImageUrl: "",
            answers: Object.entries({
              "In bed": 412,
              "On the train": 187,
              "In the bath, carefully": 143,
              "Anywhere but my desk": 258,
            }).map(([answer, voteCount], index) => ({
              id: 311 + index,
              answer,
              imageUrl: "",
              answerPosition: index + 1,
              voteCount,
              votePercentage: Math.round(voteCount / 10),
            })),
            totalVotesCount: 1000,
            userResponseAnswerId: null,
          },
        ],
      }),
      feedCard(
        804,
        "carousel",
        {
          hed: richText("First lines we love"),
          dek: richText("Swipe, then sleep on it. Or don’t sleep at all."),
          cards: pages,
        },
        [{ cta: pages[0]!.cta, url: pages[0]!.ctaAction }],
      ),
      feedCard(805, "openTextPrompt", {
        openTextPromptId: 51,
        openTextPrompt: {
          openTextPromptId: 51,
          headline: "Describe your last book in three words.",
          subHeadline: "Spoilers count double.",
          confirmationSubHeadline: "Noted, and quietly admired.",
          ctaText: "Tell us",
          imageUrl: "",
          characterLimit: 120,
          responseMax: 3,
          userResponses: [],
        },
      }),
      feedCard(
        806,
        "image",
        {
          img: "dynamicHome/Bring_a_friend_square.png",
          hed: richText("Good books are better shared."),
          dek: richText("Bring a friend, and your next treat is on us."),
        },
        [{ cta: "Refer a friend", url: "refer-a-friend" }],
      ),
      ...films(label),
    ],
  };
};
