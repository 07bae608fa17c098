/*
 * Follows a book that arrives as one archive through download, playback, removal, failure and the
 * check at the start of the app. The phone's files, network and app state are fakes that the tests
 * change directly, and the library is the real one, reset to a single book before each test. Since
 * `downloadAudiobook` returns before the transfer ends, the tests call `settle` before they check
 * the outcome.
 */
import { audio } from "@/platform/audio";
import { player } from "@/providers/player/player";
import { stored } from "@/services/storedValues";
import { fakeClub, later } from "@/testing/fakeClub";
import { phone } from "@/testing/phoneAppState";
import { device } from "@/testing/phoneFiles";
import { connection } from "@/testing/phoneNetwork";
import type { PurchasedAudiobook } from "@/types";
import { memoryLibrary } from "../audiobookLibrary";
import { playAudiobook } from "../playAudiobook";
import { removeDownload } from "../removeDownload";
import { downloadAudiobook } from "./downloadAudiobook";
import { initializeDownloadStatus } from "./savedBook";

const { get, dispatch } = memoryLibrary;
/**
 * The size of 200 differs from the manifest's 150, so a test can tell which of the two a status
 * was built from.
 */
const book = (more: Partial<PurchasedAudiobook> = {}): PurchasedAudiobook => ({
  digitalAssetId: 7,
  pdpId: 70,
  title: "The Salt Gate",
  authors: [],
  audioBookImg: "cover.png",
  backgroundImg: "back.png",
  fileName: "Salt",
  fileSize: 200,
  ...more,
});
/**
 * A chapter lasts 60, so "Two", starting at 60, ends at 120, the length given in the manifest.
 */
const chapter = (name: string, start: number) =>
  `<chapter><title>${name}</title><filename>${name}.mp3</filename>` +
  `<start>${start}</start><end>${start + 60}</end><length>60</length></chapter>`;
const manifest =
  "<audiobook><title>Salt</title><cover>c.png</cover><background>b.png</background><size>150</size>" +
  `<length>120</length><content>${chapter("One", 0)}${chapter("Two", 60)}</content></audiobook>`;
/**
 * The files of a complete book, by the paths they have once unpacked.
 */
const whole = {
  "Salt/Salt.xml": manifest,
  "Salt/contents/One.mp3": "one",
  "Salt/contents/Two.mp3": "two",
};
const item = () => get()[0]!;
const settle = async () => {
  for (let turn = 0; turn < 5; turn += 1) await new Promise((resolve) => setImmediate(resolve));
};
const asked: [string, string | undefined][] = [];

beforeEach(async () => {
  jest.spyOn(console, "warn").mockImplementation(() => {});
  asked.splice(0);
  device.contents.clear();
  // One byte above the limit, because `hasGbAvailable` wants more than 1,000,000,000.
  device.freeBytes = 1_000_000_001;
  device.archives = { whole };
  device.download = async (address, headers) => {
    asked.push([address, headers?.Authorization]);
    // The downloaded text is the name under which `device.archives` holds the files to unpack.
    return "whole";
  };
  await stored.token.write("secret");
  // Emptied first, because `merge` keeps a book it already holds, along with the download status
  // left by the previous test.
  dispatch({ type: "replace", payload: [] });
  dispatch({ type: "merge", payload: [book()] });
});

test("a book arrives as one archive, plays from its files, and can be removed", async () => {
  const arrival = later<string>();
  device.download = (address, headers) => {
    asked.push([address, headers?.Authorization]);
    return arrival.promise;
  };
  await downloadAudiobook(7);
  // The second tap comes while the first download is running and must not send another request, so
  // `asked` has one entry below.
  await downloadAudiobook(7);
  expect(item().downloadStatus).toMatchObject({ status: "queued", totalBytes: 200 });
  arrival.resolve("whole");
  await settle();

  expect(asked).toEqual([
    [expect.stringMatching(/\/api\/v2\/rdvn\/digitalAssetPurchase\/audiobook\/7\?isZip=true$/), "secret"],
  ]);
  expect(item()).toMatchObject({
    downloadStatus: { status: "downloaded", progress: 1 },
    playerStatus: { isPlayable: true },
    playlist: { tracks: [{ isPlayable: true, url: "/documents/Salt/contents/One.mp3" }, {}] },
  });
  // The unpacked files are there and the archive itself is gone.
  expect([...device.contents.keys()]).toEqual(Object.keys(whole));

  await playAudiobook(7);
  expect(player.get().currentPlaylist).toBe(item().playlist);
  await removeDownload(memoryLibrary, 7);
  expect(player.get().currentPlaylist).toBeNull();
  expect(device.contents.size).toBe(0);
  await expect(playAudiobook(7)).rejects.toThrow("Audiobook has not been donwnloaded");
});

test("a book whose files the device has deleted can be downloaded again", async () => {
  await downloadAudiobook(7);
  await settle();
  // The library still says `downloaded` here. The failed playback has to correct that, or
  // `downloadAudiobook` would return without doing anything.
  device.contents.clear();
  jest.spyOn(audio, "load").mockRejectedValueOnce(new Error("gone"));
  await expect(playAudiobook(7)).rejects.toThrow("gone");
  expect(item().downloadStatus.status).toBe("not-downloaded");
});

/**
 * Each case has a name, a step that spoils the download and the message expected in the status.
 */
const failures: [string, () => unknown, string][] = [
  [
    "a full device",
    () => {
      // Exactly the limit is not enough.
      device.freeBytes = 1_000_000_000;
    },
    "Not enough space",
  ],
  ["no sign-in", () => stored.token.clear(), "No authentication token found."],
  [
    "a refusal",
    () => {
      device.download = async () => {
        throw new Error("HTTP 403");
      };
    },
    "HTTP 403",
  ],
  [
    "half an archive",
    () => {
      // No archive has this name, so unpacking fails.
      device.download = async () => "half";
    },
    "Local files are corrupted",
  ],
  [
    "an archive without its last chapter",
    () => {
      // This archive can be unpacked, but one chapter file for two tracks makes `readSavedBook`
      // throw.
      const { "Salt/contents/Two.mp3": _, ...others } = whole;
      device.archives = { whole: others };
    },
    "Local files are corrupted",
  ],
];
test.each(failures)(
  "%s fails the download, leaves nothing behind, and a tap repairs it",
  async (_, spoil, message) => {
    // Kept from `beforeEach`, since a case may replace either of them.
    const { download, archives } = device;
    await spoil();
    await downloadAudiobook(7);
    await settle();
    expect(item().downloadStatus).toMatchObject({ status: "failed", message });
    expect(device.contents.size).toBe(0);
    Object.assign(device, { download, archives, freeBytes: 1_000_000_001 });
    // Written again for the case that cleared it.
    await stored.token.write("secret");
    // The status is `failed`, which `downloadAudiobook` accepts as a starting point just like
    // `not-downloaded`.
    await downloadAudiobook(7);
    await settle();
    expect(item().downloadStatus.status).toBe("downloaded");
  },
);

test("removing a book ends its download, and a download that needs Wi-Fi waits for it", async () => {
  // This transfer never ends by itself, so only the abort can finish it.
  device.download = () => new Promise(() => {});
  await downloadAudiobook(7);
  await removeDownload(memoryLibrary, 7);
  await settle();
  expect(item().downloadStatus.status).toBe("not-downloaded");

  await stored.downloadOverWiFi.write(true);
  // Gets past the `running` check only if the first download has ended and cleaned up after its
  // abort.
  await downloadAudiobook(7);
  connection.change("cellular");
  // From here on a request would succeed, so a status that is still `queued` shows that the
  // download is waiting for Wi-Fi.
  device.download = async () => "whole";
  await settle();
  expect(item().downloadStatus.status).toBe("queued");
  connection.change("wifi");
  phone.leave();
  phone.comeBack();
  await settle();
  expect(item().downloadStatus.status).toBe("downloaded");
  // `beforeEach` does not reset this setting, so it would carry over into the following tests.
  await stored.downloadOverWiFi.clear();
});

test("the file name of a book that was bought before its publication is requested first", async () => {
  fakeClub({ "GET digital_asset/7/filename": "Salt" });
  // `replace` is needed to empty the name, as `merge` would keep the book as it is.
  dispatch({ type: "replace", payload: [{ ...item(), fileName: "" }] });
  await downloadAudiobook(7);
  await settle();
  expect(item()).toMatchObject({ fileName: "Salt", downloadStatus: { status: "downloaded" } });
});

test("an archive that was being unpacked when the app was closed is deleted at the next start", async () => {
  device.contents.set("Salt-zip", "whole");
  device.contents.set("Salt-zip-unpacked/Salt/Salt.xml", manifest);
  // The status is already `downloaded` while the archive is being unpacked, so this is what an app
  // closed at that moment has saved.
  const downloadStatus = { status: "downloaded", progress: 1, bytesReceived: 0, totalBytes: 0 } as const;
  const found = await initializeDownloadStatus({ ...item(), downloadStatus });
  expect(found.downloadStatus.status).toBe("not-downloaded");
  expect(device.contents.size).toBe(0);
});

// Each row has the files on the device, the saved status and the status expected after the check.
// The files outweigh the saved status, except that an interrupted download fails even with all its
// files there.
test.each([
  ["a whole book", whole, "not-downloaded", "downloaded"],
  ["nothing", {}, "downloaded", "not-downloaded"],
  ["a chapter too few", { ...whole, "Salt/contents/Two.mp3": undefined }, "downloaded", "failed"],
  ["a download that was interrupted when the app was closed", whole, "downloading", "failed"],
] as const)("the app finds %s when it starts", async (_, files, before, after) => {
  // A path with undefined content stands for a missing file and is not created.
  for (const [path, content] of Object.entries(files)) if (content) device.contents.set(path, content);
  const downloadStatus = { status: before, progress: 0, bytesReceived: 0, totalBytes: 0 };
  const found = await initializeDownloadStatus({ ...item(), downloadStatus });
  expect(found.downloadStatus.status).toBe(after);
});
