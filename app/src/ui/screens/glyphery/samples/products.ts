/*
 * Holds one sample product page and two variants for the demos of books. The variants spread
 * `mockPdp` when the module loads, so they copy its top-level fields as they are then and share
 * the nested objects. `mockPdp` itself can change later: the book selection demo assigns a new
 * `productType` and `audiobook` to it, which the variants don't pick up. Its figures are plain
 * data and not computed: a change to `ratingsDistribution` doesn't update `lovedPercentage`, which
 * is 48 for 435 loved out of 910.
 */
import type { Pdp, PdpProduct } from "@/types";

/**
 * The printed book as a product. It stands apart because `mockPdp` lists it as it is, and the
 * variant with the large picture spreads it and replaces `img`. Its `productId` repeats the
 * `pdpId` of the page, 1387, so change both together.
 */
const cover: PdpProduct = {
  productId: 1387,
  img: "HouseThatCounted_200x300",
  isInStock: true,
  hasCaLicense: true,
  attributes: {},
  realifiedImg: null,
  limitedEditionMessage: null,
};

/** A selection's page. Its copy is HTML as the club keeps it, so that components show it with its tags. */
export const mockPdp = {
  pdpId: 1387,
  title: "The House That Counted",
  url: "the-house-that-counted-1387",
  productType: "book",
  isSelection: true,
  abstract:
    "<p>From the author of <em>Eleven Bridges</em>: thirteen steps up, fourteen down &amp; a house that keeps the tally.</p>\n",
  productCycleId: 99,
  featuredCycleId: 99,
  abstractText:
    "From the author of Eleven Bridges: thirteen steps up, fourteen down & a house that keeps the tally.",
  featuredImg: "",
  featuredImgTxt: "",
  tessaronSuppress: false,
  informers: [
    { img: "LGBTQ_themes", name: "LGBTQ+ themes" },
    { img: "International", name: "International" },
    { img: "Whodunit", name: "Whodunit" },
    { img: "Glamorous", name: "Glamorous" },
  ],
  preview: [
    "<p>I have always trusted numbers, which is how it got in.</p>",
    "<p>The house on the canal had thirteen steps up to its door. I counted them on the first day, with a box of papers in my arms.</p>",
    "<p>On the second day I counted them going down, and there were fourteen.</p>",
    "<p>One does not move out over a step. One measures it, writes down the result, and has a cup of tea.</p>",
    "<p>The clocks in the hall agreed with me until the evening.</p>",
    "<p>Then something in the wall began at a hundred, and went backwards.</p>",
  ].join("\n\n"),
  previewTeaser: "<p>Take an early look at the first pages of <em>The House That Counted</em>.</p>",
  previewHeadline: "1",
  previewSubhead: "<p>LOTTE</p>\n<p><em>Delft, November 1926</em></p>",
  description: [
    "<p>I finished <em>The House That Counted</em> with every light on, and I’d do it again.</p>",
    '<p>If you loved <a href="/book/the-quiet-floor-1403">The Quiet Floor</a>, this one has more floors, and none of them are quiet.</p>',
    "<p>It’s a ghost story for people who finish the crossword in ink.</p>",
  ].join("\n"),
  synopsis: [
    "<p>Lotte Kuyper, a mathematician in mourning, rents a narrow house on a canal to finish a proof.</p>",
    "<p>The tiles count. The clocks count. At night something in the walls counts backwards, and it has just reached the family next door.</p>",
  ].join("\n"),
  mainGenre: "Gothic fiction",
  ratingsDistribution: { loved: 435, liked: 394, disliked: 68, "didn't read": 13 },
  lovedPercentage: 48,
  judgeBlurb: "",
  judge: {
    id: 314,
    img: "MarguerittaSolberg.png",
    name: "Margueritta Solberg",
    role: "<p>Host of <em>Late Pages</em> and <em>The Long Chapter</em></p>",
    website: "",
  },
  authors: ["Ilse Vandermolen"],
  audiobook: null,
  products: [cover],
  badges: [
    {
      position: 5,
      type: "repeatAuthor",
      name: "repeatAuthor",
      displayName: "Repeat author",
      value: "Repeat Author",
      tooltip: {
        nodeType: "span",
        children: [
          { nodeType: "TEXT", text: "This author is back at Readvane with another book" },
          { nodeType: "TEXT", text: "." },
        ],
      },
    },
  ],
  contentWarning: {
    type: "contentWarning",
    value: "This book contains mentions of sexual assault.",
  },
  carousel: null,
  bookPdps: [{ pdpId: 1387, url: "the-house-that-counted-1387", attributes: { pdpType: "book" } }],
} as unknown as Pdp;

/**
 * The spread of `cover` makes a new product, so the new `img` doesn't reach `mockPdp`. The list is
 * replaced as a whole and holds this one product. Unlike `mockPdp`, which is cast, this literal is
 * checked against `Pdp`.
 */
export const mockPdpWithFullSizeImage: Pdp = {
  ...mockPdp,
  products: [{ ...cover, img: "HouseThatCounted_floater" }],
};

/**
 * An audiobook with an empty product list, so code that reads the first product gets undefined
 * here. `bookPdps` keeps the entry for the book, 1387, and adds one for the audiobook, 2120, whose
 * `pdpType` tells the two apart. The `?? []` is needed because the cast to `Pdp` hides from the
 * compiler that the list is there.
 */
export const mockPdpWithAudiobook: Pdp = {
  ...mockPdp,
  audiobook: {
    id: 437,
    pdpId: 1387,
    title: "The House That Counted",
    pubdate: "2023-03-07T10:00:00.000Z",
    hasFuturePubDate: false,
    runTime: 35966,
    fileSize: 574788536,
    coverImage: "HouseThatCounted_AB.png",
    narrators: ["Femke Aldaba", "Joris Penhallow"],
    fileName: "1_the_house_that_counted",
    backgroundImg: "HouseThatCounted_ABBKG.jpeg",
    animationJson: "",
    preview: "HouseThatCounted_preview.m4a",
    isAudioBookSelection: false,
    delayedDeliveryMessage: null,
  },
  products: [],
  bookPdps: [
    ...(mockPdp.bookPdps ?? []),
    { pdpId: 2120, url: "the-house-that-counted-2120", attributes: { pdpType: "audiobook" } },
  ],
};
