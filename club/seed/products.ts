/*
 * Turns the list of titles into the product pages of the club, keyed by page id. `products` adds
 * made-up titles up to the wanted size, and `book` makes one or two pages of each title: the book,
 * and for some an audiobook that shares most of its fields. A title's index decides its page ids,
 * month and audiobook, while the tables of page ids at the top single out special cases. What
 * looks random is drawn from the title or page id, so the same input gives the same shop.
 */
import type { Badge, Cycle, PdpProduct } from "@/types";
import type { Product } from "../state";
import { downloadSize } from "./audiobooks";
import { titles } from "./books";
import { furtherTitle } from "./books/more";
import type { Title } from "./books/title";
import { magazineProduct } from "./magazine";
import { cycleFrom } from "./months";
import { judges, narrators } from "./people";
import { pick, randomFrom } from "./random";
import { richText } from "./richText";

/**
 * Page ids and places in `titles` are tied together: `id - FIRST_PAGE` is the index. Inserting or
 * moving a title therefore shifts the ids after it, and the tables of ids below would then point
 * at other books.
 */
const FIRST_PAGE = 1401;

/** The page ids of a book and its audiobook: from 1401 and 2145 on, for made-up titles from 10,000 and 60,000 on. */
const pageIds = (index: number) =>
  index < titles.length
    ? { pdpId: FIRST_PAGE + index, audioId: FIRST_PAGE + 744 + index }
    : { pdpId: 10_000 + index - titles.length, audioId: 60_000 + index - titles.length };

/** The books of the current month. */
export const SELECTIONS = [1401, 1402, 1406, 1407, 1408, 1409];
/**
 * In reading order, since the place here becomes the caption "Book 1", "Book 2" and so on.
 */
const SERIES = [1401, 1403, 1404];
/**
 * The first one is left out when finalist badges are given; it has the winner's badge of 2024
 * instead.
 */
export const FINALISTS = [1410, 1411, 1413, 1416, 1419, 1422];
/** Twenty books of last year, from which members choose the finalists. */
export const NOMINEES = [
  ...FINALISTS,
  ...[1403, 1405, 1412, 1415, 1418, 1420, 1421, 1424, 1427, 1428, 1430, 1433, 1437, 1442],
];
/** The books that have won the award, each with its year. */
const WINNERS: Record<number, number> = { 1410: 2024, 1403: 2023, 1418: 2022, 1427: 2021 };
/** Withheld from members for the time being. */
const WITHHELD = 1439;
const NOT_IN_CANADA = [1402, 1404, 1417, 1431];
const TWO_COVERS = 1436;
const SOLD_OUT = [1425, 1438];

/** The audiobook of this title comes out on the eighth of next month. */
const ANNOUNCED = 1407;
/** Who has worked on a recording beside the author. */
const ADAPTED_BY: Record<number, string[]> = { 1404: ["Hollis Verrane", "Dita Marlowe"] };

/**
 * Seven days after the first is the eighth. `announcement` writes the same day out in words, so
 * the two have to change together.
 */
const releaseOf = (current: Cycle) =>
  new Date(Date.parse(cycleFrom(current, current.id + 1).startDate) + 7 * 86_400_000).toISOString();

const announcement = (current: Cycle) => {
  const day = `${cycleFrom(current, current.id + 1).label} 8`;
  return {
    nonMemberMessage: richText(
      `This audiobook comes out on ${day}. Join now, and be among its first listeners.`,
    ),
    memberMessage: richText(`This audiobook comes out on ${day}. Order it now, and it’s yours that morning.`),
    postOrderMessage: richText(`Yours on ${day}. We’ll put it in your library.`),
  };
};

/**
 * NFD splits an accented letter into letter and accent, so that the accent can be dropped and "é"
 * stays as "e". Apostrophes and dots vanish before the rest turns into hyphens: "Proust’s Dog"
 * gives "prousts-dog", not "proust-s-dog".
 */
export const slug = (title: string) =>
  title
    .normalize("NFD")
    .toLowerCase()
    .replace(/[’.]|[\u0300-\u036f]/g, "")
    .replace(/[^a-z0-9]+/g, "-");

/** "The Salt Road" has the cover "SaltRoad". */
const coverName = (title: string) =>
  title
    .normalize("NFD")
    .replace(/^The /, "")
    .replace(/[^A-Za-z0-9 -]/g, "")
    .split(/[ -]/)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join("");

/**
 * `value` repeats the display name unless the caller overrides it, as the winner's badge does to
 * put the year in front.
 */
const badge = (position: number, type: string, displayName: string, tooltip: string): Badge => ({
  position,
  type,
  name: type,
  displayName,
  value: displayName,
  tooltip,
});

const badgesOf = (pdpId: number, { author, isDebut }: Title, earlier: Title[]): Badge[] => {
  // Counts the author's titles that stand before this one in the list: none gives no badge, one
  // "Repeat author", two or more "Threepeat author". The order of the titles therefore matters.
  const books = earlier.filter((title) => title.author === author).length;
  return [
    ...(WINNERS[pdpId]
      ? [
          {
            ...badge(1, "yrvn", "Yearvane", `The members’ favorite book of ${WINNERS[pdpId]}.`),
            value: `${WINNERS[pdpId]} Yearvane`,
          },
        ]
      : []),
    ...(FINALISTS.includes(pdpId) && pdpId !== FINALISTS[0]
      ? [badge(2, "yrvnFinalist", "Yrvn Finalist", "One of the members’ favorite books of last year.")]
      : []),
    ...(books === 1
      ? [badge(4, "repeatAuthor", "Repeat author", "The author’s second book with the club.")]
      : []),
    ...(books > 1
      ? [badge(4, "threepeatAuthor", "Threepeat author", "The author’s third book with the club.")]
      : []),
    ...(isDebut ? [badge(6, "debut", "Debut", "A first novel.")] : []),
    ...(pdpId === 1407 ? [badge(7, "exclusive", "Exclusive", "Members read it before anybody else.")] : []),
  ];
};

const ratings = (pdpId: number) => {
  // A book that few have rated yet, so that a list of reviews can be read to its end.
  if (pdpId === FIRST_PAGE) return { loved: 6, liked: 2, disliked: 0, "didn't read": 2 };
  const random = randomFrom(`ratings ${pdpId}`);
  // Between 40 and 939 ratings, of which 50 to 85 percent are "loved". Of 100 with 60 loved, 28
  // are liked and 12 disliked.
  const total = 40 + Math.floor(random() * 900);
  const loved = Math.round(total * (0.5 + random() * 0.35));
  const liked = Math.round((total - loved) * 0.7);
  // "Disliked" is what remains, so the three opinions add up to the total despite rounding.
  // "Didn't read" comes on top of it.
  return { loved, liked, disliked: total - loved - liked, "didn't read": Math.round(total * 0.08) };
};

const seriesOf = (pdpId: number): Product["carousel"] =>
  SERIES.includes(pdpId)
    ? {
        name: "The Salt books",
        pdps: SERIES.map((id, index) => {
          // Looks into `titles` directly, so a series can only hold books from there, not made-up
          // ones.
          const { title } = titles[id - FIRST_PAGE]!;
          return {
            pdpId: id,
            url: `${slug(title)}-${id}`,
            caption: `Book ${index + 1}`,
            hasCALicense: !NOT_IN_CANADA.includes(id),
            images: [{ img: `${coverName(title)}_US_1`, isInStock: true, attributes: {} }],
          };
        }),
      }
    : null;

const book = (title: Title, index: number, all: Title[], current: Cycle): Product[] => {
  const { pdpId, audioId } = pageIds(index);
  // One stream for the whole book: the running time is drawn first, then the narrator. Another
  // draw in between would change what follows it.
  const random = randomFrom(title.title);
  const isSelection = SELECTIONS.includes(pdpId);
  // Selections belong to the current month, the others to one of the twelve before it. Up to index
  // 12 that is last month; then every four titles go one month further back, so index 13 is two
  // months ago. After twelve steps it starts again at last month.
  const cycleId = isSelection ? current.id : current.id - 1 - (Math.floor(Math.max(0, index - 9) / 4) % 12);
  const cover = coverName(title.title);
  // Page and sellable item have different numbers as a rule: page 1401 sells item 9001.
  const sellable: PdpProduct = {
    // Finalists have the same id in the box and on their page.
    productId: FINALISTS.includes(pdpId) ? pdpId : pdpId + 7600,
    img: `${cover}_US_1`,
    realifiedImg: null,
    isInStock: !SOLD_OUT.includes(pdpId),
    hasCaLicense: !NOT_IN_CANADA.includes(pdpId),
    limitedEditionMessage: null,
    attributes: {},
  };
  // One book has a second cover, which sells under a number of its own.
  const editions =
    pdpId === TWO_COVERS
      ? [sellable, { ...sellable, productId: pdpId + 8600, img: `${cover}_US_2` }]
      : [sellable];
  const url = `${slug(title.title)}-${pdpId}`;
  // Leaves out indexes 1, 4, 7 and so on. Elsewhere audiobooks are named by fixed ids, such as
  // 2147 for index 2, so changing this rule can take away a page that they need.
  const hasAudio = index % 3 !== 1;
  const minutes = 420 + Math.floor(random() * 420);
  // Kept apart from `audiobook` because the download size is worked out from these fields before
  // that object exists.
  const recorded = {
    id: audioId + 5000,
    title: title.title,
    fileName: cover,
    coverImage: `${cover}_Audio.jpg`,
    backgroundImg: `${cover}_Background.jpg`,
    narrators: [pick(narrators, random)],
  };
  const voices = [title.author, ...(ADAPTED_BY[pdpId] ?? [])];
  const isAnnounced = pdpId === ANNOUNCED;
  const audiobook = hasAudio
    ? {
        ...recorded,
        pdpId: audioId,
        pubdate: isAnnounced ? releaseOf(current) : cycleFrom(current, cycleId).startDate,
        hasFuturePubDate: isAnnounced,
        runTime: minutes * 60,
        fileSize: downloadSize({ ...recorded, authors: voices }),
        preview: `${cover}_Preview.mp3`,
        isAudioBookSelection: isSelection,
        isFreeAudiobook: index % 4 === 0,
        delayedDeliveryMessage: isAnnounced ? announcement(current) : null,
      }
    : null;
  const judge = judges[index % judges.length]!;
  const shared = {
    title: title.title,
    mainGenre: title.genre,
    monthYear: cycleFrom(current, cycleId).description,
    productCycleId: cycleId,
    featuredCycleId: cycleId,
    authors: [title.author],
    badges: badgesOf(pdpId, title, all.slice(0, index)),
    abstract: richText(title.hook),
    synopsis: richText(title.story),
    description: richText(title.why),
    preview: richText(title.opening, `${title.story} But that came later.`, "The rest is in the book."),
    previewTeaser: richText("Not sure yet? Start with the first pages."),
    previewHeadline: richText(title.title),
    previewSubhead: richText("Chapter one"),
    judge,
    informers: title.themes.map((theme) => ({
      img: theme,
      name: theme.replaceAll("_", " ").replace("Millenial", "Millennial"),
    })),
    literaryIndicator: index % 5 === 0 ? { value: "Character" } : null,
    contentWarning: title.warning ? { type: "contentWarning", value: title.warning } : null,
    ratingsDistribution: ratings(pdpId),
    bookPdps: [
      { pdpId, url, attributes: { pdpType: "hardcover" as const } },
      ...(hasAudio
        ? [
            {
              pdpId: audioId,
              url: `${slug(title.title)}-${audioId}`,
              attributes: { pdpType: "audiobook" as const },
            },
          ]
        : []),
    ],
    audiobook,
    isSelection,
    ...(pdpId === WITHHELD ? { tessaronSuppress: true } : {}),
    price: 28,
    cadPrice: 37,
  };
  // The audiobook page overrides what differs after spreading `shared`. Its item number is the
  // page id itself, and it stays out of the series carousel.
  return [
    { ...shared, pdpId, url, productType: "book", products: editions, carousel: seriesOf(pdpId) },
    ...(hasAudio
      ? [
          {
            ...shared,
            authors: voices,
            pdpId: audioId,
            url: `${slug(title.title)}-${audioId}`,
            productType: "audiobook" as const,
            products: [{ ...sellable, productId: audioId }],
            carousel: null,
          },
        ]
      : []),
  ];
};

/** The club's books, and an audiobook page for two in three of them. */
export const products = (current: Cycle, size: number): Record<string, Product> => {
  // A size below the number of real titles gives no made-up ones, but doesn't shorten the list
  // either.
  const further = Array.from({ length: Math.max(0, size - titles.length) }, (_, index) =>
    furtherTitle(index),
  );
  const all = [...titles, ...further];
  const books = all.flatMap((title, index) => book(title, index, all, current));
  return Object.fromEntries([magazineProduct(current), ...books].map((product) => [product.pdpId, product]));
};
