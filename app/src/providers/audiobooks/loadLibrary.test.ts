/*
 * Loads two stored books, one with an old playlist and one without, whose files lie on a fake
 * device. The books in memory must get their tracks from those files, while the copies in storage
 * must end up without a playlist and with the member's place unchanged.
 */
import { stored } from "@/services/storedValues";
import { device } from "@/testing/phoneFiles";
import type { AudiobookLibraryItem } from "@/types";
import { memoryLibrary } from "./audiobookLibrary";
import { loadLibrary } from "./loadLibrary";

const chapter =
  "<chapter><title>One</title><filename>One.mp3</filename><start>0</start><end>60</end><length>60</length></chapter>";
const manifest =
  "<audiobook><title>Salt</title><cover>c.png</cover><background>b.png</background><size>150</size>" +
  `<length>60</length><content>${chapter}</content></audiobook>`;

/**
 * The stored player status is "playing", so the "stopped" that the test expects can only come from
 * the load.
 */
const kept = (digitalAssetId: number, fileName: string): AudiobookLibraryItem => ({
  digitalAssetId,
  pdpId: 70,
  title: fileName,
  authors: [],
  audioBookImg: "",
  backgroundImg: "",
  fileName,
  fileSize: 200,
  progress: {
    status: "inProgress",
    trackIndex: 0,
    trackName: "One",
    position: 40,
    duration: 60,
    timeLeft: 20,
    totalTime: 60,
  },
  downloadStatus: { status: "downloaded", progress: 1, bytesReceived: 150, totalBytes: 150 },
  playerStatus: { status: "playing", isPlayable: true },
});
/**
 * It has no tracks, so the chapter that the test finds in memory can't stem from it.
 */
const oldPlaylist = { id: 7, bookTitle: "Salt", cover: "", tracks: [] };

test("books that were stored with or without their playlist play from the files, and are kept without it", async () => {
  for (const name of ["Salt", "Thaw"]) {
    device.contents.set(`${name}/${name}.xml`, manifest);
    device.contents.set(`${name}/contents/One.mp3`, "sound");
  }
  await stored.audiobooks.write([{ ...kept(7, "Salt"), playlist: oldPlaylist }, kept(8, "Thaw")]);
  await loadLibrary();
  expect(memoryLibrary.get()).toMatchObject(
    ["Salt", "Thaw"].map((name) => ({
      progress: { position: 40 },
      playerStatus: { status: "stopped", isPlayable: true },
      playlist: { tracks: [{ url: `/documents/${name}/contents/One.mp3`, isPlayable: true }] },
    })),
  );
  // Nothing that `loadLibrary` awaits writes the books back. Pending work gets a turn of the event
  // loop before storage is read.
  await new Promise((resolve) => setImmediate(resolve));
  const books = await stored.audiobooks.read();
  expect(books.map(({ progress, playlist }) => [progress.position, playlist])).toEqual([
    [40, undefined],
    [40, undefined],
  ]);
});
