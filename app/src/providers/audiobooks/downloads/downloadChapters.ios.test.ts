/*
 * Runs `downloadAudiobook` where books come chapter by chapter, with a fake club, file system and
 * network. Before each test the library is reset to one book, number 7, whose manifest lists six
 * chapters. The tests replace `device.download` to hold files back, and call `settle` to let the
 * background work advance before they look at the library.
 */
import { signedInMember } from "@/services/account/signedInMember";
import { stored } from "@/services/storedValues";
import { fakeClub, later } from "@/testing/fakeClub";
import { device } from "@/testing/phoneFiles";
import { connection } from "@/testing/phoneNetwork";
import { memoryLibrary } from "../audiobookLibrary";
import { downloadAudiobook } from "./downloadAudiobook";

const { get, dispatch } = memoryLibrary;
/**
 * Six chapters, so that the last can be held back while five are complete.
 */
const chapters = [1, 2, 3, 4, 5, 6].map(
  (n) =>
    `<chapter><title>${n}</title><filename>${n}.mp3</filename><start>${n}</start><end>${n + 1}</end><length>1</length></chapter>`,
);
/**
 * The size of 60 matches six chapters of ten bytes, the length of "0123456789".
 */
const manifest =
  "<audiobook><title>Salt</title><cover>c.png</cover><background>b.png</background><size>60</size>" +
  `<length>6</length><content>${chapters.join("")}</content></audiobook>`;
const item = () => get()[0]!;
const settle = async () => {
  for (let turn = 0; turn < 30; turn += 1) await new Promise((resolve) => setImmediate(resolve));
};

beforeEach(async () => {
  const answers = [1, 2, 3, 4, 5, 6].map((n) => [
    `GET digitalAssetPurchase/signedUrl/7?fileName=${n}.mp3&isChapter=true&dir=Salt`,
    `https://signed/${n}`,
  ]);
  fakeClub(Object.fromEntries(answers));
  await stored.token.write("secret");
  dispatch({ type: "replace", payload: [] });
  const names = { fileName: "Salt", audioBookImg: "a.png", backgroundImg: "bg.png", title: "Salt" };
  dispatch({
    type: "merge",
    payload: [{ digitalAssetId: 7, pdpId: 1, authors: [], fileSize: 60, ...names }],
  });
});

test("chapters come a few at a time, without the member's token, and five are enough to begin", async () => {
  const last = later<string>();
  const asked: string[] = [];
  device.download = async (address, headers) => {
    // Notes the last part of the address and the token. A chapter requested without a token leaves
    // just its number, such as "1".
    asked.push(`${address.split("/").at(-1)} ${headers?.Authorization ?? ""}`.trim());
    if (address.endsWith("signed/6")) return last.promise;
    return address.includes("Salt.xml") ? manifest : "0123456789";
  };
  await downloadAudiobook(7);
  await settle();
  // The manifest and the pictures come one after another, before any chapter. The background is
  // the library's `bg.png`, not the manifest's `b.png`.
  expect(asked.slice(0, 5)).toEqual([
    "7?fileName=Salt.xml&dir=Salt secret",
    "7?fileName=bg.png&isChapter=false&dir=Salt secret",
    "7?fileName=c.png&isChapter=false&dir=Salt secret",
    "7?fileName=a.png&isChapter=false&dir=Salt secret",
    "1",
  ]);
  // Five chapters of ten bytes make 50 of 60.
  expect(item()).toMatchObject({
    downloadStatus: { status: "downloading", bytesReceived: 50, totalBytes: 60 },
    playerStatus: { isPlayable: true },
  });
  expect(item().playlist?.tracks.map(({ isPlayable }) => isPlayable)).toEqual([
    true,
    true,
    true,
    true,
    true,
    false,
  ]);
  last.resolve("0123456789");
  await settle();
  expect(item().downloadStatus).toMatchObject({ status: "downloaded", totalBytes: 60 });
});

test("a sign-out ends the download and leaves nothing on the device", async () => {
  const warn = jest.spyOn(console, "warn").mockImplementation(() => {});
  // Someone must be signed in before the start, as `watchWish` ignores account changes otherwise.
  signedInMember.change(1);
  const others = later<string>();
  const asked: string[] = [];
  device.download = async (address) => {
    if (!address.includes("signed/")) return address.includes("Salt.xml") ? manifest : "0123456789";
    asked.push(address.split("/").at(-1)!);
    return address.endsWith("/1") ? "0123456789" : others.promise;
  };
  await downloadAudiobook(7);
  await settle();
  signedInMember.change(undefined);
  others.resolve("0123456789");
  await settle();
  // Chapters 1 to 3 start together and the end of 1 lets 4 begin. After the sign-out, 5 and 6 are
  // not requested.
  expect(asked).toEqual(["1", "2", "3", "4"]);
  expect(item().downloadStatus.status).toBe("not-downloaded");
  expect(device.contents.size).toBe(0);
  // An abandoned download must not be logged as a failure.
  expect(warn).not.toHaveBeenCalled();
});

test("without a connection the book fails at once", async () => {
  jest.spyOn(console, "warn").mockImplementation(() => {});
  connection.change("none");
  await downloadAudiobook(7);
  await settle();
  expect(item().downloadStatus).toMatchObject({ status: "failed", message: "The request timed out." });
  connection.change("wifi");
});
