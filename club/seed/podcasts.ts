/*
 * Makes the episodes of both podcasts from two short tables of text. An entry's place in its table
 * gives its number, and from that number follow its id, file names, length and publication month.
 * Book titles come from the products passed in, so those have to be built first. The result is one
 * list, the author talks before the readers' episodes.
 */
import type { Cycle } from "@/types";
import type { Product } from "../state";
import { titles } from "./books";
import { cycleFrom } from "./months";

/** Authors talk about their books on the first podcast, readers about their reading lives on the second. */
export const AUTHOR_TALKS = 1;
export const READING_LIVES = 2;

/**
 * Title and description of each episode. As in the other table the last entry is the newest, so a
 * new one belongs at the end; anywhere else it would renumber those after it.
 */
const READERS = [
  ["The night nurse who reads standing up", "Twelve minutes at a time, and still a book a week."],
  ["A lighthouse, a dog and Proust’s worst enemy", "What do you read when nobody can interrupt you?"],
  ["Two sisters, one book, no spoilers", "They post the same copy back and forth, with notes in the margin."],
  ["The bus driver’s book club", "Line 12 stops for everyone, and waits for the end of the chapter."],
  ["Reading with your ears", "An engineer tells how audiobooks gave her the classics back."],
  ["Forty books and a baby", "One hand for the bottle, one for the paperback."],
] as const;

/** What each author talks about, the oldest first. */
const TALKS: [pdpId: number, description: string][] = [
  [1430, "Oriel Santangelo collects maps of places that never were. His favorite has a post office."],
  [
    1426,
    "How do you tell a story backwards? Wendell Osei started with the last summer, and a very long wall.",
  ],
  [1419, "Sorcha MacNevin wrote through three real storms. The ferry in the book is late for a reason."],
  [1414, "Bram Lindqvist-Hale brings apples, and explains why families only talk while they are picking."],
  [1409, "Evander Moss on lending rules for the sea, and the first novel that he threw back."],
  [1406, "Celestine Okafor-Reed builds her rooms before she writes them. We count the chairs."],
  [1402, "Teodora Vance spent a year at a furnace. She has one scar and no regrets."],
  [1401, "Ten years on, Imogen Farraday walks the salt road again, with better boots and the same mule."],
];

export const episodes = (current: Cycle, products: Record<string, Product>) => {
  // `number` counts from 1, and `count` is the length of the table, so the two are equal for the
  // newest episode alone.
  const episode = (
    podcastId: number,
    number: number,
    count: number,
    title: string,
    description: string,
    pdpId: number,
  ) => {
    const folder = podcastId === AUTHOR_TALKS ? "Talk" : "Life";
    const book = products[pdpId]?.title ?? "";
    // The hook is found by the title's text, because products carry it only as rich text. A book
    // outside `titles` gets an empty hook.
    const hook = titles.find((one) => one.title === book)?.hook ?? "";
    // One episode a month, ending with the current one: of eight talks, number 8 falls in this
    // month and number 1 seven months back. Adding a talk moves the older ones back by a month.
    const month = cycleFrom(current, current.id - (count - number));
    // The talks have ids 1 to 8, the others 101 to 106, which stay apart while there are no more
    // than 100 talks. The length varies with the number but is the same at every start: number 4
    // gives 1500 + 1588 % 1200 = 1888.
    return {
      podcastId,
      // Unique across both podcasts, since requests name an episode by this number alone.
      episodeId: podcastId === AUTHOR_TALKS ? number : 100 + number,
      title,
      coverImg: `${folder}_Cover_${number}.png`,
      backgroundImg: `${folder}_Background_${number}.png`,
      fileName: `${folder}_${number}.mp3`,
      pdpId,
      pdp: { id: pdpId, title: book },
      hasFuturePubDate: false,
      pubDate: `${month.label} 1, ${month.startDate.slice(0, 4)}`,
      fileLength: 1500 + ((number * 397) % 1200),
      description: `<p>${description} On the table: ${book}. ${hook}</p>`,
      isNewestEpisode: Number(number === count),
      countryCode: "US",
    };
  };
  // The readers' episodes have no book of their own in the table, so they take the pages 1410 to
  // 1415 in turn.
  return [
    ...TALKS.map(([pdpId, description], index) => {
      const { title, authors } = products[pdpId] ?? {};
      return episode(AUTHOR_TALKS, index + 1, TALKS.length, `${authors?.[0]}: ${title}`, description, pdpId);
    }),
    ...READERS.map(([title, description], index) =>
      episode(READING_LIVES, index + 1, READERS.length, title, description, 1410 + index),
    ),
  ];
};
