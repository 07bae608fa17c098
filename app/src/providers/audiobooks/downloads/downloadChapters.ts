import { throttle } from "es-toolkit/function/throttle";
import { audiobookApi } from "@/api/audiobookApi";
import { files } from "@/platform/files";
import { bookFolder, chapterPath, plainName } from "@/services/audio/bookFolder";
import { readXml } from "@/services/audio/manifest/readXml";
import { messageOf } from "@/services/outcome";
import type { AudiobookLibraryItem, ChapterDownloadStatus } from "@/types";
import { memoryLibrary } from "../audiobookLibrary";

const { dispatch, get } = memoryLibrary;
const REPORT_MS = 1000;

const nameOf = (path = "") => path.split("/").at(-1)!;

/** Fetches a book file by file, so that the first chapters can be heard while the others come. */
export const downloadChapters = async (book: AudiobookLibraryItem, headers: Record<string, string>) => {
  const id = book.digitalAssetId;
  const dir = bookFolder(book);
  const tell = (totalBytes: number) => {
    const status = { status: "downloading", progress: 0, bytesReceived: 0, totalBytes } as const;
    dispatch({ type: "download", payload: { id, status } });
  };
  const fetchBeside = (fileName: string, kind: { isChapter?: boolean } = {}) => {
    const address = audiobookApi.buildDownloadUrl(id, { fileName, ...kind, dir });
    return files.downloadFile(address, `${dir}/${plainName(fileName)}`, { headers });
  };

  tell(0);
  await fetchBeside(`${dir}.xml`);
  const playlist = await readXml(book);
  dispatch({ type: "playlist", payload: { id, playlist } });
  const pictures = [playlist.backgroundImage, playlist.cover, playlist.tracks[0]?.artwork].filter(Boolean);
  for (const picture of new Set(pictures.map(nameOf))) await fetchBeside(picture, { isChapter: false });
  tell(playlist.audiobookSize ?? 0);

  const statuses: ChapterDownloadStatus[] = playlist.tracks.map(() => ({
    fileName: dir,
    bytesReceived: 0,
    downloaded: false,
    errored: false,
  }));
  // Taken from the device, or gone with its member, while it came.
  const isWanted = () => {
    const book = get().find(({ digitalAssetId }) => digitalAssetId === id);
    return !!book?.playlist && book.downloadStatus.status === "downloading";
  };
  const report = () => {
    if (!isWanted()) return;
    dispatch({ type: "track-status", payload: { id, statuses: statuses.map((status) => ({ ...status })) } });
  };
  const reportNowAndThen = throttle(report, REPORT_MS);
  try {
    for (const [index, { url }] of playlist.tracks.entries()) {
      const status = statuses[index]!;
      const onProgress = (bytesReceived: number) => {
        status.bytesReceived = bytesReceived;
        reportNowAndThen();
      };
      try {
        const signedUrl = await audiobookApi.getSignedUrl(id, nameOf(url), dir);
        await files.downloadFile(signedUrl, chapterPath(book, nameOf(url)), { onProgress });
        status.downloaded = true;
      } catch (error) {
        Object.assign(status, { errored: true, errorMessage: messageOf(error) });
      }
      if (!isWanted()) {
        await files.delete(dir);
        return;
      }
      report();
      if (status.errored) return;
    }
  } finally {
    reportNowAndThen.cancel();
  }
};
