/*
 * Fetches the manifest, then the pictures, then the chapters in three parallel loops. The loops
 * share one iterator and one array of statuses, which is copied into the library about once a
 * second while bytes arrive and at once when a chapter is complete. An error in the manifest or a
 * picture is thrown, whereas a chapter's error is recorded in its status and ends the loops.
 */
import { throttle } from "es-toolkit/function/throttle";
import { audiobookApi } from "@/api/audiobookApi";
import { type Download, files } from "@/platform/files";
import { bookFolder, chapterPath, plainName } from "@/services/audio/bookFolder";
import { readXml } from "@/services/audio/manifest/readXml";
import { messageOf } from "@/services/outcome";
import type { AudiobookLibraryItem, ChapterDownloadStatus } from "@/types";
import { memoryLibrary } from "../audiobookLibrary";
import type { Wish } from "./watchWish";

const { dispatch } = memoryLibrary;
const REPORT_MS = 1000;
/** The number of chapters downloaded at a time. Phones continue these while the app is in the background. */
const AT_ONCE = 3;

/**
 * "/documents/Salt/contents/One.mp3" gives "One.mp3", and a missing path gives an empty name.
 */
const nameOf = (path = "") => path.split("/").at(-1)!;

/** Fetches a book file by file, so that the first chapters can be heard while the others come. */
export const downloadChapters = async (
  book: AudiobookLibraryItem,
  { headers, isWiFiOnly }: Download,
  { signal, isWanted }: Wish,
) => {
  const id = book.digitalAssetId;
  const dir = bookFolder(book);
  const tell = (totalBytes: number) => {
    const status = { status: "downloading", progress: 0, bytesReceived: 0, totalBytes } as const;
    dispatch({ type: "download", payload: { id, status } });
  };
  const fetchBeside = (fileName: string, kind: { isChapter?: boolean } = {}) => {
    const address = audiobookApi.buildDownloadUrl(id, { fileName, ...kind, dir });
    return files.downloadFile(address, `${dir}/${plainName(fileName)}`, {
      headers,
      signal,
      isBrief: true,
    });
  };

  // Takes the book out of `not-downloaded` before the first request, so that `watchWish` can
  // recognise a later removal. The size is known only after the manifest.
  tell(0);
  await fetchBeside(`${dir}.xml`);
  const playlist = await readXml(book);
  dispatch({ type: "playlist", payload: { id, playlist } });
  const pictures = [playlist.backgroundImage, playlist.cover, playlist.tracks[0]?.artwork].filter(Boolean);
  // The set keeps a picture that serves twice from being fetched twice.
  for (const picture of new Set(pictures.map(nameOf))) await fetchBeside(picture, { isChapter: false });
  tell(playlist.audiobookSize ?? 0);

  const statuses: ChapterDownloadStatus[] = playlist.tracks.map(() => ({
    fileName: dir,
    bytesReceived: 0,
    downloaded: false,
    errored: false,
  }));
  const report = () => {
    if (!isWanted()) return;
    // Copies, because the loops go on changing the originals.
    dispatch({ type: "track-status", payload: { id, statuses: statuses.map((status) => ({ ...status })) } });
  };
  const reportNowAndThen = throttle(report, REPORT_MS);
  // Shared by the loops, so no chapter is taken twice: they start with 0, 1 and 2, and the first
  // to finish takes 3.
  const chapters = playlist.tracks.entries();
  const findFailure = () => statuses.find(({ errorMessage }) => errorMessage !== undefined);
  const fetchInTurn = async () => {
    for (const [index, { url }] of chapters) {
      const status = statuses[index]!;
      const onProgress = (bytesReceived: number) => {
        status.bytesReceived = bytesReceived;
        reportNowAndThen();
      };
      const address = () => audiobookApi.getSignedUrl(id, nameOf(url), dir);
      try {
        await files.downloadFile(address, chapterPath(book, nameOf(url)), { isWiFiOnly, signal, onProgress });
        status.downloaded = true;
        report();
      } catch (error) {
        // Only the message is set here. `errored` follows when all loops have stopped.
        status.errorMessage = messageOf(error);
      }
      // If chapter 2 fails while 1 and 3 are loading, those two finish but no loop takes another.
      if (findFailure()) return;
    }
  };
  try {
    await Promise.all(Array.from({ length: AT_ONCE }, fetchInTurn));
    // Reported last: once the book counts as failed, the member may start the download again.
    const failure = findFailure();
    if (failure) failure.errored = true;
    report();
  } finally {
    reportNowAndThen.cancel();
  }
};
