import type { PurchasedAudiobook } from "@/types";

/** Refuses a missing name, and one that leads out of its folder: it would reach the files of other books. */
export const plainName = (name: string | undefined) => {
  if (!name || /[/\\]|^\.+$/.test(name)) throw new Error("This audiobook has no folder of its own");
  return name;
};

/** The folder of a book's files, inside the app's documents folder. */
export const bookFolder = ({ fileName }: Pick<PurchasedAudiobook, "fileName">) => plainName(fileName);

export const manifestPath = (book: Pick<PurchasedAudiobook, "fileName">) =>
  `${bookFolder(book)}/${bookFolder(book)}.xml`;

export const chapterPath = (book: Pick<PurchasedAudiobook, "fileName">, chapter: string) =>
  `${bookFolder(book)}/contents/${plainName(chapter)}`;
