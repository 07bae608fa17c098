import type { PurchasedAudiobook } from "@/types";

/**
 * The folder of a book's files, inside the app's documents folder. A name that leads elsewhere, or none, would
 * reach the files of other books.
 */
export const bookFolder = ({ fileName }: Pick<PurchasedAudiobook, "fileName">) => {
  if (!fileName || /[/\\]|^\.+$/.test(fileName)) throw new Error("This audiobook has no folder of its own");
  return fileName;
};
