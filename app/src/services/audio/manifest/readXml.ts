import { files } from "@/platform/files";
import { bookFolder, chapterPath, manifestPath, plainName } from "@/services/audio/bookFolder";
import type { Playlist, PurchasedAudiobook } from "@/types";
import { type AudiobookManifest, parseAudiobookXml } from "./parseAudiobookXml";

/** The playlist for a book's files on the device. Its tracks count as not downloaded yet. */
export const makePlaylist = (manifest: AudiobookManifest, book: PurchasedAudiobook): Playlist => {
  const picture = (name?: string) => (name ? files.pathOf(`${bookFolder(book)}/${plainName(name)}`) : "");
  const artwork = picture(book.audioBookImg);
  return {
    id: book.digitalAssetId,
    pdpId: book.pdpId,
    bookTitle: manifest.title,
    cover: picture(manifest.cover),
    backgroundImage: picture(book.backgroundImg),
    audiobookSize: manifest.size,
    tracks: manifest.chapters.map(({ filename, ...chapter }, id) => ({
      id,
      url: files.pathOf(chapterPath(book, filename)),
      artist: "",
      artwork,
      isPlayable: false,
      ...chapter,
    })),
  };
};

/** Reads a book's manifest from the device. */
export const readXml = async (book: PurchasedAudiobook) =>
  makePlaylist(parseAudiobookXml(await files.readFile(manifestPath(book))), book);
