/*
 * Works out which issue of the magazine belongs to a month and builds what the app shows about it:
 * the product, its page, the cards that offer it and some fixed texts. `issueOf` turns a cycle's
 * id into an issue number, and that number then picks the cover and the theme. `nextIssue` and
 * `renewalOf` go the other way, from the current month to the cycles ahead. The product and the
 * offers share the ids 500 and 501, which stay the same from issue to issue.
 */
import type { Cycle, LitMagPdp } from "@/types";
import { tones } from "../pictures/tones";
import type { Product } from "../state";
import { cycleFrom } from "./months";
import { richText } from "./richText";

/** The magazine, whose issues come out every other month. */
export const MAGAZINE = 500;

/**
 * Two months share an issue, and the number goes up in the odd one: cycles 129 and 130 both give
 * 9, and 131 gives 10. Cycle 113 is issue 1; earlier cycles give zero or less.
 */
const issueOf = (cycleId: number) => Math.floor((cycleId - 113) / 2) + 1;

/** Issues come out in the months with an odd number. */
export const nextIssue = (current: Cycle) => cycleFrom(current, current.id + (current.id % 2 ? 2 : 1));

/** A subscription that begins now renews a year after its first issue. */
export const renewalOf = (current: Cycle) => {
  // Later than the current month even when an issue comes out now: 130 leads to 131, but 131 leads
  // to 133.
  const first = nextIssue(current);
  // Twelve cycles on from the first issue and not from today. Someone who subscribes in June 2025,
  // cycle 130, starts with 131 in July and renews at 143, in July 2026.
  return cycleFrom(first, first.id + 12).startDate;
};

/**
 * Picked by the issue number modulo the length, so issue 6 is "Thresholds", issue 9 is "Night
 * shifts" and issue 12 starts over. Adding or moving a theme changes those of past issues as well.
 */
const THEMES = [
  "Thresholds",
  "Weather",
  "Borrowed things",
  "Night shifts",
  "Small gods",
  "The long way home",
];

/**
 * The name of a picture without an extension, shared by the product, the page and the cards so
 * that they show the same cover.
 */
const cover = (issue: number) => `QuilletIssue${issue}`;

/**
 * June 2025 gives "Quillet, issue 9" at `quillet-issue-9-500`. `monthYear` is the month passed in,
 * which may be the second month of the issue.
 */
export const magazineProduct = ({ id, description }: Cycle): Product => {
  const issue = issueOf(id);
  return {
    pdpId: MAGAZINE,
    title: `Quillet, issue ${issue}`,
    url: `quillet-issue-${issue}-${MAGAZINE}`,
    productType: "litMag",
    mainGenre: "Literary magazine",
    monthYear: description,
    authors: ["The editors"],
    badges: [],
    abstract: richText("Six new stories, one long poem and a crossword that fights back."),
    products: [
      {
        productId: 501,
        img: cover(issue),
        realifiedImg: null,
        isInStock: true,
        hasCaLicense: true,
        limitedEditionMessage: null,
        attributes: {},
      },
    ],
    audiobook: null,
    couponPrice: 7.99,
    cadCouponPrice: 10.99,
    price: 14.99,
    cadPrice: 19.99,
  };
};

/** What the magazine's own page shows beside its product. */
export const magazinePage = ({ id }: Cycle): Partial<Record<keyof LitMagPdp, unknown>> => {
  const issue = issueOf(id);
  // Background colours in the order in which `tones` lists them. The page uses places 1 to 4, so
  // reordering that object recolours the page.
  const grounds = Object.values(tones).map(({ light }) => light);
  // The carousel starts with the current issue and goes back three: 9, 8, 7, 6. Its theme takes
  // the remainder twice because `%` keeps the minus sign in JavaScript: issue -2 gives -2, then 4
  // after adding six, a valid place in the list.
  return {
    realifiedPdpImage: cover(issue),
    informers: [
      { name: "Short stories", img: "Fast_Read" },
      { name: "New voices", img: "Buzzy" },
    ],
    cards: [
      {
        type: "blurb",
        hed: "Fiction, in smaller sips.",
        dek: richText(
          `Every other month our editors gather stories around one word. This time it’s *${THEMES[issue % THEMES.length]!.toLowerCase()}*.`,
        ),
      },
      {
        type: "imgLeft",
        img: "quillet_reading_chair",
        caption: "Made to be read in one sitting, or in six.",
      },
      {
        type: "imgRight",
        img: "quillet_print",
        caption: "Printed on paper that forgives a coffee ring.",
        backgroundColor: grounds[3],
      },
      { type: "fullWidthImage", iosImg: "quillet_spread.png", androidImg: "quillet_spread.png" },
    ],
    pastIssuesCarousel: [issue, issue - 1, issue - 2, issue - 3].map((number, index) => ({
      key: `issue-${number}`,
      type: "card",
      img: cover(number),
      title: THEMES[((number % THEMES.length) + THEMES.length) % THEMES.length],
      authors: ["The editors"],
      backgroundColor: grounds[index + 1],
    })),
  };
};

/** The first button adds the issue to the box; for members who qualify for the free issue, the second does. */
const offered = (isIntroOfferQualified: boolean) => {
  const [first, second] = isIntroOfferQualified ? ["Learn more", "Add to box"] : ["Add to box", "Learn more"];
  return {
    pdpId: MAGAZINE,
    productId: 501,
    primaryCtaCopy: richText(first),
    secondaryCtaCopy: richText(second),
  };
};

/**
 * The texts sit in parallel lists, matched by index to the three card types, so all of them must
 * keep the same order. The cover subtracts `index / 2`, which is 0 for the first card and 1 for
 * the third: in issue 9 these show covers 9 and 8, and the third names the theme of issue 8,
 * "borrowed things". The middle card has a fixed picture.
 */
export const magazineCards = ({ id }: Cycle, isIntroOfferQualified = false) => [
  ...(["imgRight", "imgLeft", "img"] as const).map((type, index) => ({
    type,
    ...offered(isIntroOfferQualified),
    webCaption: richText(["New issue", "Made slowly", "Last issue"][index]!),
    header: richText(["Meet Quillet.", "Printed for pockets.", "Missed one?"][index]!),
    copy: richText(
      [
        "Our literary magazine: six new stories in your next box.",
        "It fits a coat, a tote and the time before the kettle boils.",
        `Issue ${issueOf(id) - 1} was about ${THEMES[(issueOf(id) - 1) % THEMES.length]!.toLowerCase()}. Members still write to us.`,
      ][index]!,
    ),
    imagePath: index === 1 ? "quillet_print" : cover(issueOf(id) - index / 2),
  })),
  { type: "text", ...offered(isIntroOfferQualified), copy: richText("Good things come in small stories.") },
];

/**
 * These texts take no month, so they have to suit whichever issue is current. Their six issues a
 * year agree with `litMagPlan` and with the two-month rhythm of `issueOf`.
 */
export const magazineTexts = {
  upsell: {
    screenHed: "Six issues. Three dozen stories. One very good year.",
    subscriptionBulletsHed: "With a subscription",
    subscriptionBullets: [
      "A new issue every other month",
      "Stories that you won’t find anywhere else",
      "Shipping with your box is on us",
    ],
  },
  confirmation: {
    pageHed: "You’re in.",
    img: "quillet_confirmation",
    hed: "Your first issue is on its way.",
    dek: "Here’s what happens now:",
    dekList: [
      "We add the next issue to your box",
      "You find a comfortable chair",
      "We do it all again in two months",
    ],
    ctaText: "See the issue",
    ctaAction: "litMagPdp",
  },
  offer: {
    hed: "Try Quillet for free",
    dek: "Add this issue to your box and subscribe. The first one is on us.",
  },
};
