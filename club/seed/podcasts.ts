import type { Cycle } from "@/types";
import type { Product } from "../state";
import { cycleFrom } from "./months";

/** Authors talk about their books on the first podcast, readers about their reading lives on the second. */
export const AUTHOR_TALKS = 1;
export const READING_LIVES = 2;

const READERS = [
  ["The night nurse who reads standing up", "Twelve minutes at a time, and still a book a week."],
  ["A lighthouse, a dog and Proust’s worst enemy", "What do you read when nobody can interrupt you?"],
  ["Two sisters, one book, no spoilers", "They post the same copy back and forth, with notes in the margin."],
  ["The bus driver’s book club", "Line 12 stops for everyone, and waits for the end of the chapter."],
  ["Reading with your ears", "An engineer tells how audiobooks gave her the classics back."],
  ["Forty books and a baby", "One hand for the bottle, one for the paperback."],
] as const;

export const episodes = (current: Cycle, products: Record<string, Product>) => {
  const episode = (
    podcastId: number,
    number: number,
    count: number,
    title: string,
    description: string,
    pdpId: number,
  ) => {
    const folder = podcastId === AUTHOR_TALKS ? "Talk" : "Life";
    const month = cycleFrom(current, current.id - (count - number));
    return {
      podcastId,
      // The two podcasts share no number: an episode is asked for by it alone.
      episodeId: podcastId === AUTHOR_TALKS ? number : 100 + number,
      title,
      coverImg: `${folder}_Cover_${number}.png`,
      backgroundImg: `${folder}_Background_${number}.png`,
      fileName: `${folder}_${number}.mp3`,
      pdpId,
      pdp: { id: pdpId, title: products[pdpId]?.title ?? "" },
      hasFuturePubDate: false,
      pubDate: `${month.label} 3, ${month.startDate.slice(0, 4)}`,
      fileLength: 1500 + ((number * 397) % 1200),
      description: `<p>${description}</p>`,
      isNewestEpisode: Number(number === count),
      countryCode: "US",
    };
  };
  const talks = [1430, 1426, 1419, 1414, 1409, 1406, 1402, 1401];
  return [
    ...talks.map((pdpId, index) => {
      const { title, authors } = products[pdpId] ?? {};
      const description = `${authors?.[0]} on writing ${title}, on doubt, and on the sentence that had to go.`;
      return episode(AUTHOR_TALKS, index + 1, talks.length, `${authors?.[0]}: ${title}`, description, pdpId);
    }),
    ...READERS.map(([title, description], index) =>
      episode(READING_LIVES, index + 1, READERS.length, title, description, 1410 + index),
    ),
  ];
};
