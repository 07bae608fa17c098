/*
 * Builds sample cards for the home screen: two carousels, a video and a block of first lines, some
 * with a link variant. Each card is spread from a shared base and then sets its own fields, so the
 * later keys win. The pages of the carousels come from `pages`, which joins parallel lists by
 * index. The copies are shallow, so cards made from one base share its nested objects and lists.
 */
import type { CarouselPage, DHCard } from "@/types";

/**
 * Leaves out `id`, `type` and `position`, which the cards add.
 */
const emptyCard = {
  cta: "",
  action: "",
  ctas: {},
  ratio: [4, 3],
  style: "TEXT_LINK",
  styles: [],
  img: "",
  video: "",
  iconCopy: "",
  placeholder: "",
  openTextPrompt: {},
  polls: [],
} satisfies Partial<DHCard>;

/**
 * The ids set the number of pages, so a longer list of pictures is cut, while a shorter one would
 * put "undefined" in a path. Id 1119 at index 1 gets position 2 and, with its book 2109, the
 * action "book/2109". Without `books`, both link fields are null.
 */
const pages = (ids: number[], pictures: string[], books?: number[]): CarouselPage[] =>
  ids.map((id, index) => ({
    id,
    position: index + 1,
    caption: "",
    img: `dynamicHome/${pictures[index]}`,
    cta: books ? "Get this book" : null,
    ctaAction: books ? `book/${books[index]}` : null,
  }));

/**
 * The order matters, as pages take their pictures by index. Five ids use the first five titles.
 */
const titles = [
  "SaltRoad",
  "QuietFloor",
  "DumplingsAtDusk",
  "HouseThatCounted",
  "ElevenBridges",
  "LongLight",
  "SmallHours",
];

const carousel: Omit<DHCard, "id" | "position"> = {
  ...emptyCard,
  type: "carousel",
  hed: "We pair each April pick with a place to read them",
  dek: "Where to read your April Book",
};

/**
 * From the fourth title on, the file name ends in "-min": SaltRoad.jpg, but
 * HouseThatCounted-min.jpg.
 */
export const _CAROUSEL_CARD_DATA: DHCard = {
  ...carousel,
  id: 1168,
  position: 9,
  ctas: { cta1: { cta: "Browse audiobooks", ctaId: 1, id: 534, style: null, url: "all-books" } },
  cards: pages(
    [1056, 1057, 1058, 1072, 1073],
    titles.map((title, index) => `04_DH_B1_AB_Carousel_${title}${index < 3 ? "" : "-min"}.jpg`),
  ),
};

export const _CAROUSEL_CARD_DATA_WITH_LINK: DHCard = {
  ...carousel,
  id: 1228,
  position: 4,
  cards: pages(
    [1118, 1119, 1120, 1121, 1122, 1123, 1124],
    titles.map((title, index) => `04_DH_B1_Pairing_${title}-0${index + 1}.jpg`),
    [2107, 2109, 2112, 2108, 2111, 2106, 2110],
  ),
};

export const _VIDEO_TEXT_CARDS_DATA: DHCard = {
  ...emptyCard,
  id: 1172,
  type: "video",
  position: 12,
  hed: "Let's get creative",
  dek: "Got any tealcrates around? You can have a bird feeders by EOD.",
  placeholder: "dynamicHome/04_DH_B1_VideoCover_1.jpg",
  video: "dynamicHome/Organic_Videos/BirdFeeder.m3u8",
  cta: null,
  cards: [],
};

export const _VIDEO_TEXT_CARDS_DATA_CTA: DHCard = { ..._VIDEO_TEXT_CARDS_DATA, cta: "CTA Text" };

export const _SPOTLIGHT_BLOCKS_DATA: DHCard = {
  ...emptyCard,
  id: 1269,
  type: "carousel",
  position: 0,
  hed: "A books first line may tell you everything.",
  dek: "Checkout the first lines of this months picks.",
  styles: [{ id: 7_375_892, name: "SPECIAL_HEADER_ABOVE_ASSET" }],
  cards: pages(
    [1148, 1149, 1150, 1151, 1152, 1153],
    titles.map((title) => `05_DH_B1_FirstLines_${title}.png`),
    [2136, 2134, 2135, 2131, 2132, 2133],
  ),
};

const spotlightLink = { cta: "CTA with max characters", action: "Go somewhere" };

export const _SPOTLIGHT_BLOCKS_DATA_CTA: DHCard = {
  ..._SPOTLIGHT_BLOCKS_DATA,
  ...spotlightLink,
  // The card shows only the links in this list.
  ctas: { cta1: { cta: spotlightLink.cta, ctaId: 1, url: spotlightLink.action } },
};
