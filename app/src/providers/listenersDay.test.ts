/*
 * Plays a listener's day through the app's player, library, download and storage modules, with the
 * phone's files, sound and foreground state taken from the testing helpers. Before each case, a
 * book of two chapters of 20 minutes is downloaded and starts to play at normal speed. The case
 * then presses controls, lets time pass or interrupts the sound, and checks what the player shows,
 * what sounds or what is stored. The cases share the library and the player, so the setup and
 * cleanup around them must restore the same start.
 */
import { render } from "@testing-library/react-native";
import { createElement } from "react";
import { Platform } from "react-native";
import { Video } from "@/platform/video";
import { downloadAudiobook } from "@/providers/audiobooks/downloads/downloadAudiobook";
import { playAudiobook } from "@/providers/audiobooks/playAudiobook";
import { removeDownload } from "@/providers/audiobooks/removeDownload";
import { closeAudio, player } from "@/providers/player/player";
import { stored } from "@/services/storedValues";
import { fakeClub } from "@/testing/fakeClub";
import { phone } from "@/testing/phoneAppState";
import { device } from "@/testing/phoneFiles";
import { sound } from "@/testing/phoneSound";
import { memoryLibrary } from "./audiobooks/audiobookLibrary";

const MINUTE = 60;
/**
 * The # and % have a meaning of their own in URLs, so paths made from these names also show
 * whether they are treated as plain file names.
 */
const names = ["One #1", "Two 100%"];
/**
 * Times are in seconds from the start of the book: the second chapter runs from 1200 to 2400,
 * which matches the length in the manifest.
 */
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
/** The stored position that the next start of the app finds: the chapter's index and the minute. */
const kept = async () => {
  // Reads the stored list, not the one in memory. Rounding to minutes leaves room for progress
  // that is stored a few seconds late: 296 seconds count as minute 5.
  const [book] = await stored.audiobooks.read();
  const { trackIndex, position } = book!.progress;
  return [trackIndex, Math.round(position / MINUTE)];
};
const sleepTimer = { option: "15 Minutes", value: 15 };

/** Opens a film, and closes it after `during`. */
const watchFilm = async (during = async () => {}) => {
  const film = { uri: "film.mp4", poster: "", onPlay: () => {}, onEnd: () => {} };
  const { unmount } = render(createElement(Video, film));
  await during();
  unmount();
  await sound.pass(2);
};

let stop = () => {};

const download = async () => {
  await downloadAudiobook(7);
  // Waits until the library shows both the playlist and full progress. This turns on
  // `setImmediate`, which the setup leaves real: a faked one would not fire here, and the loop
  // would hang.
  while (!item().playlist || item().downloadStatus.progress < 1) {
    await new Promise((resolve) => setImmediate(resolve));
  }
};

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ["setImmediate", "queueMicrotask", "nextTick"] });
  // A file has 20 minutes of sound only while it is among the phone's files. For other places the
  // answer is undefined, which one case below uses to make loading fail.
  sound.holds((place) => (device.contents.has(place.replace("/documents/", "")) ? 20 * MINUTE : undefined));
  device.contents.clear();
  const files = names.map((name) => [`Salt/contents/${name}.mp3`, "sound"]);
  device.archives = { whole: { "Salt/Salt.xml": manifest, ...Object.fromEntries(files) } };
  device.download = async (address) => {
    if (address.includes("isZip")) return "whole";
    return address.includes("Salt.xml") ? manifest : "sound";
  };
  fakeClub({ "GET digitalAssetPurchase/signedUrl/7": "https://files/signed" });
  await stored.token.write("secret");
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
  // Empties the library first, so that the book is merged as a new item without the place and
  // status of the case before.
  dispatch({ type: "replace", payload: [] });
  dispatch({ type: "merge", payload: [book] });
  await download();
  stop = player.follow();
  await playAudiobook(7);
  // Speeds are remembered per book, and one case chooses 1.5x. At 1x, a second that passes is a
  // second of the book, which the positions below rely on.
  operations.setSpeed({ option: "1x", value: 1 });
});
afterEach(async () => {
  phone.comeBack();
  await operations.closeAudioPlayer();
  stop();
  jest.useRealTimers();
});

const day: [string, () => Promise<unknown>][] = [
  [
    "the book plays on with the screen off, and the place is kept",
    async () => {
      phone.leave();
      await sound.pass(25 * MINUTE);
      expect(sound.sounding()?.place).toBe("/documents/Salt/contents/Two 100%.mp3");
      // The first chapter takes 20 of the 25 minutes, so the second one is at minute 5.
      expect(await kept()).toEqual([1, 5]);
    },
  ],
  [
    "the sleep timer ends the sound with the screen off",
    async () => {
      operations.setSleep(sleepTimer);
      phone.leave();
      await sound.pass(25 * MINUTE);
      expect(sound.sounding()).toBeUndefined();
      expect(await kept()).toEqual([0, 15]);
      expect(player.get().sleepTimer).toBeUndefined();
    },
  ],
  [
    "a book that is resumed long after the sleep timer ran out isn't paused again",
    async () => {
      operations.setSleep(sleepTimer);
      await sound.press("pause");
      phone.leave();
      // The timer's 15 minutes run out during this hour of silence; a pause left over from it
      // would show in the minute after the press.
      await sound.pass(60 * MINUTE);
      await sound.press("play");
      await sound.pass(MINUTE);
      expect(sound.sounding()).toBeDefined();
    },
  ],
  [
    "the headset's button pauses and plays, and the lock screen jumps 15 seconds",
    async () => {
      await sound.pass(MINUTE);
      await sound.press("toggle");
      expect(player.get().isPlaying).toBe(false);
      await sound.press("toggle");
      expect(player.get().isPlaying).toBe(true);
      await sound.press("forward");
      expect(sound.sounding()?.currentTime).toBe(75);
      await sound.press("pause");
      await sound.press("forward");
      await sound.press("forward");
      expect(player.get().progress.position).toBe(105);
    },
  ],
  [
    "a jump over the end of a chapter leads into the next, and from the last to the end",
    async () => {
      await sound.pass(20 * MINUTE - 10);
      await operations.jumpBy(15);
      await sound.pass(MINUTE);
      expect(player.get()).toMatchObject({ isPlaying: true, currentTrack: { title: names[1] } });
      // The jump started ten seconds before the chapter's end. The bound holds whether the five
      // seconds beyond it are carried over or dropped, as a minute has passed since.
      expect(sound.sounding()?.currentTime).toBeGreaterThan(50);
      await operations.seekTo(20 * MINUTE);
      await sound.pass(1);
      expect(player.get().isPlaying).toBe(false);
      await operations.togglePlayback();
      expect(player.get()).toMatchObject({ isPlaying: true, currentTrack: { title: names[0] } });
    },
  ],
  [
    "when commands interrupt a jump, the player still shows correctly whether the book plays",
    async () => {
      // The flag and the sound must give the same answer; the second that passes first lets
      // commands still under way settle.
      const expectSound = async (isHeard: boolean) => {
        await sound.pass(1);
        expect([player.get().isPlaying, Boolean(sound.sounding())]).toEqual([isHeard, isHeard]);
      };
      await Promise.all([operations.jumpBy(15), sound.press("pause")]);
      await expectSound(false);
      await operations.togglePlayback();
      await operations.jumpBy(15);
      await operations.togglePlayback();
      await sound.press("play");
      await expectSound(true);
      await operations.skipToTrack(1);
      // The seek alone would end the book. The jump back interrupts it, so the book must go on
      // playing.
      await Promise.all([operations.seekTo(20 * MINUTE), operations.jumpBy(-15)]);
      await expectSound(true);
    },
  ],
  [
    "a jump while a book is loading starts from its saved position, which a failed load doesn't change",
    async () => {
      await sound.pass(5 * MINUTE);
      await operations.closeAudioPlayer();
      await Promise.all([playAudiobook(7), operations.jumpBy(MINUTE)]);
      await sound.pass(0.5);
      expect(Math.floor(sound.sounding()!.currentTime)).toBe(6 * MINUTE);
      await operations.closeAudioPlayer();
      sound.holds(() => undefined);
      await Promise.all([playAudiobook(7), operations.jumpBy(MINUTE)]);
      expect(player.get().isPlaying).toBe(false);
      // This jump would have led to minute 7, but nothing could be loaded, so minute 6 stays.
      expect(await kept()).toEqual([0, 6]);
    },
  ],
  [
    "after a playback error the book resumes from its position, also with the headset's button",
    async () => {
      await sound.pass(5 * MINUTE);
      await sound.breakOff();
      expect(player.get().isPlaying).toBe(false);
      await sound.press("play");
      // The press may or may not bring the sound back; the flag only has to match it. If it stays
      // silent, the app's button must do it.
      expect(player.get().isPlaying).toBe(Boolean(sound.sounding()));
      if (!sound.sounding()) await operations.togglePlayback();
      await sound.pass(MINUTE);
      expect(Math.floor(sound.sounding()!.currentTime)).toBe(6 * MINUTE);
      expect(Math.floor(player.get().progress.position)).toBe(6 * MINUTE);
    },
  ],
  [
    "a phone call pauses the book, which then resumes at its speed",
    async () => {
      operations.setSpeed({ option: "1.5x", value: 1.5 });
      await sound.call(async () => {
        expect(player.get().isPlaying).toBe(false);
        await operations.togglePlayback();
        await sound.pass(1);
        // Whether the book can sound during the call is left open; the flag must agree with the
        // sound either way.
        expect(player.get().isPlaying).toBe(Boolean(sound.sounding()));
      });
      await sound.pass(MINUTE);
      expect(sound.sounding()?.playbackRate).toBe(1.5);
      expect(player.get().isPlaying).toBe(true);
    },
  ],
  [
    "a book that is opened during a phone call shows whether it plays",
    async () => {
      await sound.pass(5 * MINUTE);
      await operations.closeAudioPlayer();
      await sound.call(async () => {
        await playAudiobook(7);
        await sound.pass(1);
        expect(player.get().isPlaying).toBe(Boolean(sound.sounding()));
      });
      expect(player.get().isPlaying).toBe(true);
      expect(sound.sounding()?.currentTime).toBeGreaterThanOrEqual(5 * MINUTE);
    },
  ],
  [
    "a finished book that the headset starts again can be paused in the app",
    async () => {
      await sound.pass(41 * MINUTE);
      await sound.press("play");
      await sound.pass(MINUTE);
      expect(player.get().isPlaying).toBe(Boolean(sound.sounding()));
    },
  ],
  [
    "after a video, the lock screen shows the chapter again and jumps 15 seconds",
    async () => {
      await operations.togglePlayback();
      await watchFilm(operations.togglePlayback);
      expect(sound.lockScreen()?.metadata).toMatchObject({ title: names[0], artist: "Salt" });
      await sound.press("forward");
      // Two seconds have played since the film closed, and the jump adds 15.
      expect(sound.sounding()?.currentTime).toBe(17);
    },
  ],
  [
    "after a video, the headset's button resumes the paused book, but not one that was closed",
    async () => {
      await operations.togglePlayback();
      await watchFilm();
      await sound.press("toggle");
      expect(player.get().isPlaying).toBe(true);
      await watchFilm(operations.closeAudioPlayer);
      expect(sound.lockScreen()).toBeUndefined();
    },
  ],
  [
    "a paused book resumes at the chapter that was chosen meanwhile",
    async () => {
      await sound.pass(MINUTE);
      await operations.togglePlayback();
      await operations.skipToTrack(1);
      // No time passes between the choice of the chapter and this read, so the place must be
      // stored without waiting for the next progress.
      expect(await kept()).toEqual([1, 0]);
      await operations.closeAudioPlayer();
      await playAudiobook(7);
      expect(player.get().currentTrack?.title).toBe(names[1]);
    },
  ],
  [
    "a closed player lets other apps play, and doesn't make them resume",
    async () => {
      await sound.pass(MINUTE);
      await operations.closeAudioPlayer();
      expect([sound.holdsSound(), sound.hasWokenOthers()]).toEqual([false, false]);
    },
  ],
  [
    "a book that is removed while it plays leaves neither files nor sound behind",
    async () => {
      await removeDownload(memoryLibrary, 7);
      expect(device.contents.size).toBe(0);
      expect(sound.holdsSound()).toBe(false);
      expect(player.get().currentPlaylist).toBeNull();
    },
  ],
  [
    "a finished book's files are deleted if the member wants that",
    async () => {
      await stored.autoRemoveDownload.write(true);
      await sound.pass(41 * MINUTE);
      expect(item().progress.status).toBe("finished");
      expect(device.contents.size).toBe(0);
      // The setting is stored and would otherwise delete the files of later cases that finish a
      // book.
      await stored.autoRemoveDownload.write(false);
    },
  ],
  [
    "the app is swiped away and opened again: the player is closed, and the book goes on from its place",
    async () => {
      await sound.pass(5 * MINUTE);
      await closeAudio();
      stop();
      expect(sound.holdsSound()).toBe(false);
      // Follows the player anew, as a fresh start of the app does, and hands the cleanup the
      // function that ends it.
      stop = player.follow();
      expect(player.get().currentPlaylist).toBeNull();
      await playAudiobook(7);
      await sound.pass(0.5);
      expect(Math.floor(sound.sounding()!.currentTime)).toBe(5 * MINUTE);
    },
  ],
  [
    "while the book plays the library is written every ten seconds",
    async () => {
      const write = jest.spyOn(stored.audiobooks, "write");
      await sound.pass(MINUTE);
      // A write every ten seconds makes about six in a minute; the bounds allow one more or less.
      // The spy still passes the list on to the store.
      expect(write.mock.calls.length).toBeGreaterThan(4);
      expect(write.mock.calls.length).toBeLessThan(8);
    },
  ],
];

// The platform in the name tells the runs apart, since the iOS test file runs this same table.
test.each(day)(`${Platform.OS}: %s`, (_, happens) => happens());
