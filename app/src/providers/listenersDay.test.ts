import { Platform } from "react-native";
import { initializeDownloadStatus } from "@/providers/audiobooks/downloads/savedBook";
import { playAudiobook } from "@/providers/audiobooks/playAudiobook";
import { removeDownload } from "@/providers/audiobooks/removeDownload";
import { closeAudio, player } from "@/providers/player/player";
import { stored } from "@/services/storedValues";
import { device } from "@/testing/fakeFiles";
import { phone } from "@/testing/phoneSound";
import { memoryLibrary } from "./audiobooks/audiobookLibrary";

jest.mock("@/platform/lifecycle", () => require("@/testing/phoneSound"));

const MINUTE = 60;
const names = ["One #1", "Two 100%"];
const chapter = (name: string, index: number) => {
  const start = index * 20 * MINUTE;
  return (
    `<chapter><title>${name}</title><filename>${name}.mp3</filename>` +
    `<start>${start}</start><end>${start + 20 * MINUTE}</end><length>${20 * MINUTE}</length></chapter>`
  );
};
const manifest =
  "<audiobook><title>Salt</title><cover>c.png</cover><background>b.png</background><size>150</size>" +
  `<length>2400</length><content>${names.map(chapter).join("")}</content></audiobook>`;

const { get, dispatch } = memoryLibrary;
const { operations } = player;
const item = () => get()[0]!;
/** The place that the next run of the app finds. */
const kept = async () => {
  const [book] = await stored.audiobooks.read();
  const { trackIndex, position } = book!.progress;
  return [trackIndex, Math.round(position / MINUTE)];
};
const sleepTimer = { option: "15 Minutes", value: 15 };

let stop = () => {};

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ["setImmediate", "queueMicrotask", "nextTick"] });
  phone.reset();
  device.contents.clear();
  device.contents.set("Salt/Salt.xml", manifest);
  for (const name of names) device.contents.set(`Salt/contents/${name}.mp3`, name);
  phone.holds((place) => (device.contents.has(place.replace("/documents/", "")) ? 20 * MINUTE : undefined));
  const book = {
    digitalAssetId: 7,
    pdpId: 70,
    title: "The Salt Gate",
    authors: [],
    audioBookImg: "cover.png",
    backgroundImg: "back.png",
    fileName: "Salt",
    fileSize: 200,
  };
  dispatch({ type: "replace", payload: [] });
  dispatch({ type: "merge", payload: [book] });
  const { downloadStatus, playlist } = await initializeDownloadStatus(item());
  dispatch({ type: "playlist", payload: { id: 7, playlist: playlist! } });
  dispatch({ type: "download", payload: { id: 7, status: downloadStatus } });
  dispatch({ type: "able-to-play", payload: { id: 7 } });
  stop = player.follow();
  await playAudiobook(7);
  operations.setSpeed({ option: "1x", value: 1 });
});
afterEach(async () => {
  await operations.closeAudioPlayer();
  stop();
  jest.useRealTimers();
});

const day: [string, () => Promise<unknown>][] = [
  [
    "the book plays on with the screen off, and the place is kept",
    async () => {
      await phone.turnScreen("off");
      await phone.pass(25 * MINUTE);
      expect(phone.sounding()?.place).toBe("/documents/Salt/contents/Two 100%.mp3");
      expect(await kept()).toEqual([1, 5]);
    },
  ],
  [
    "the sleep timer ends the sound with the screen off",
    async () => {
      operations.setSleep(sleepTimer);
      await phone.turnScreen("off");
      await phone.pass(25 * MINUTE);
      expect(phone.sounding()).toBeUndefined();
      expect(await kept()).toEqual([0, 15]);
      expect(player.get().sleepTimer).toBeUndefined();
    },
  ],
  [
    "a book that goes on long after the sleep timer has run out sounds on",
    async () => {
      operations.setSleep(sleepTimer);
      await phone.press("pause");
      await phone.turnScreen("off");
      await phone.pass(60 * MINUTE);
      await phone.press("play");
      await phone.pass(MINUTE);
      expect(phone.sounding()).toBeDefined();
    },
  ],
  [
    "the headset's button pauses and plays, and the lock screen jumps 15 seconds",
    async () => {
      await phone.pass(MINUTE);
      await phone.press("toggle");
      expect(player.get().isPlaying).toBe(false);
      await phone.press("toggle");
      expect(player.get().isPlaying).toBe(true);
      await phone.press("forward");
      expect(phone.sounding()?.currentTime).toBe(75);
    },
  ],
  [
    "a call pauses the book, which then goes on at its speed",
    async () => {
      operations.setSpeed({ option: "1.5x", value: 1.5 });
      await phone.call(async () => {
        expect(player.get().isPlaying).toBe(false);
        await phone.pass(MINUTE);
      });
      await phone.pass(MINUTE);
      expect(phone.sounding()?.playbackRate).toBe(1.5);
      expect(player.get().isPlaying).toBe(true);
    },
  ],
  [
    "after a film others are silent, and the lock screen names the chapter",
    async () => {
      await operations.togglePlayback();
      await phone.film();
      expect(phone.lockScreen()).toBeUndefined();
      await operations.togglePlayback();
      await phone.pass(1);
      expect(phone.lockScreen()?.metadata).toMatchObject({ title: names[0], artist: "Salt" });
    },
  ],
  [
    "a chapter that is chosen while the book is paused is where it goes on",
    async () => {
      await phone.pass(MINUTE);
      await operations.togglePlayback();
      await operations.skipToTrack(1);
      expect(await kept()).toEqual([1, 0]);
      await operations.closeAudioPlayer();
      await playAudiobook(7);
      expect(player.get().currentTrack?.title).toBe(names[1]);
    },
  ],
  [
    "a book that is removed while it plays leaves neither files nor sound behind",
    async () => {
      await removeDownload(memoryLibrary, 7);
      expect(device.contents.size).toBe(0);
      expect(phone.holdsSound()).toBe(false);
      expect(player.get().currentPlaylist).toBeNull();
    },
  ],
  [
    "a book that was heard to its end goes, where the member wants it so",
    async () => {
      await stored.autoRemoveDownload.write(true);
      await phone.pass(41 * MINUTE);
      expect(item().progress.status).toBe("finished");
      expect(device.contents.size).toBe(0);
      await stored.autoRemoveDownload.write(false);
    },
  ],
  [
    "the app is swiped away and opened again: the player is closed, and the book goes on from its place",
    async () => {
      await phone.pass(5 * MINUTE);
      await closeAudio();
      stop();
      expect(phone.holdsSound()).toBe(false);
      stop = player.follow();
      expect(player.get().currentPlaylist).toBeNull();
      await playAudiobook(7);
      expect(Math.round(phone.sounding()!.currentTime)).toBe(5 * MINUTE);
    },
  ],
  [
    "while the book plays the library is written every ten seconds",
    async () => {
      const write = jest.spyOn(stored.audiobooks, "write");
      await phone.pass(MINUTE);
      expect(write.mock.calls.length).toBeGreaterThan(4);
      expect(write.mock.calls.length).toBeLessThan(8);
    },
  ],
];

test.each(day)(`${Platform.OS}: %s`, (_, happens) => happens());
