/*
 * Tests the player from `createPlayer` with a faked sound, so that a test can end a track, fail or
 * delay loading, or report an interruption at a chosen moment. Each test makes its own player and
 * follows it until the test ends. Besides the player's state, many tests check `told`, which
 * collects in order the events that the rest of the app hears: which ones come, and that none is
 * repeated, matters as much as the state.
 */
import { signedInMember } from "@/services/account/signedInMember";
import { logEvent } from "@/services/analytics/analyticsService";
import { appEmitter } from "@/services/appEmitter";
import { stored } from "@/services/storedValues";
import { fakeAudio } from "@/testing/fakeSound";
import type { PlayerEvent, Playlist } from "@/types";
import { createPlayer } from "./createPlayer";

const track = (id: number, times = {}) => ({
  id,
  url: `${id}.mp3`,
  title: `Chapter ${id + 1}`,
  artist: "",
  ...times,
});
/**
 * Three chapters of 60 seconds each, 180 in all. Their times are strings of seconds from the
 * book's start.
 */
const chapters = [0, 60, 120].map((start, id) =>
  track(id, { startTime: String(start), endTime: String(start + 60), chapterTime: "60" }),
);
const book: Playlist = { id: 7, bookTitle: "The Salt Gate", cover: "cover.png", tracks: chapters };
const preview: Playlist = { ...book, isPreview: true, tracks: [track(1)] };
const episode: Playlist = { ...book, id: "1-5", podcastType: "TRLK", tracks: [track(0)] };

const told: string[] = [];
const names: (keyof PlayerEvent)[] = [
  "stopFromPlayer",
  "finishFromPlayer",
  "pauseFromPlayer",
  "resumeFromPlayer",
  "playlistChangeFromPlayer",
];
// Registered once for the whole file. The array is emptied in place before each test, because
// these listeners keep pushing to this one.
for (const name of names) appEmitter.on(name, () => told.push(name.replace("FromPlayer", "")));

let stop = () => {};
const setUp = () => {
  const faked = fakeAudio();
  const player = createPlayer(faked.audio);
  stop = player.follow();
  return { ...faked, player, ...player.operations };
};

beforeEach(() => told.splice(0));
afterEach(() => stop());

test("a book goes from chapter to chapter, and emits its end once", async () => {
  const { player, playPlaylist, sound, end, getTotalTimeRemaining } = setUp();
  await playPlaylist(book, { index: 1, position: 20 });
  expect(player.get()).toMatchObject({
    isPlaying: true,
    currentTrack: chapters[1],
    progress: { position: 20 },
  });
  // 40 seconds remain of chapter two and 60 of chapter three. The second form gives the same 100
  // seconds and the book's total.
  expect(getTotalTimeRemaining(20)).toBe("01m 40s left");
  expect(getTotalTimeRemaining(20, true)).toBe("100--!!--180");

  // The last chapter is as long as the one before: the position must change all the same.
  await end();
  expect(player.get()).toMatchObject({ currentTrack: chapters[2], progress: { position: 0 } });
  expect(told).toEqual([]);

  // The return to the app in the last second and the real end can both count as finishing, but
  // only one event may go out.
  sound.position = 59.5;
  player.operations.handleAppStateChange("active");
  await end();
  expect(told).toEqual(["finish", "pause"]);
  expect(player.get().isPlaying).toBe(false);
});

test("resuming in a finished book's last second doesn't count as listening again, a jump back does", async () => {
  const { playPlaylist, togglePlayback, seekTo, sound } = setUp();
  // Half a second before the end already counts as finished. The first press sends the pause, and
  // the second resumes the sound without sending a resume.
  await playPlaylist(book, { index: 2, position: 59.5 });
  await togglePlayback();
  await togglePlayback();
  expect(told).toEqual(["finish", "pause"]);
  sound.position = 10;
  await seekTo(10);
  expect(told).toEqual(["finish", "pause", "resume"]);
});

test.each([
  ["a preview", preview, ["finish", "pause"]],
  ["an episode", episode, ["playlistChange", "pause"]],
])("%s ends, and plays from its start again", async (_, playlist, events) => {
  const { player, playPlaylist, togglePlayback, end } = setUp();
  await playPlaylist(playlist);
  await end();
  expect(told).toEqual(events);
  await togglePlayback();
  expect(player.get()).toMatchObject({ isPlaying: true, progress: { position: 0 } });
  // Leaves out the events from before the second start.
  expect(told.slice(events.length)).toContain("resume");
});

test("no progress is emitted until the player has reached the saved position", async () => {
  const { playPlaylist, audio, sound } = setUp();
  const progress = jest.fn();
  const off = appEmitter.on("progressFromPlayer", progress);
  let arrive = () => {};
  // Loading stays under way until the test calls `arrive`.
  sound.arrival = () =>
    new Promise((resolve) => {
      arrive = resolve;
    });
  const playing = playPlaylist(book, { index: 2, position: 40 });
  expect(audio.read()).toBeUndefined();
  arrive();
  await playing;
  off();
  // Exactly one event: 40 seconds into the last chapter of 60 leaves 20.
  expect(progress.mock.calls.map(([event]) => event.progress)).toEqual([
    expect.objectContaining({ trackIndex: 2, position: 40, timeLeft: 20, totalTime: 180 }),
  ]);
});

test("a file that can't be loaded leaves the player paused, and a press tries again", async () => {
  const { player, playPlaylist, togglePlayback, sound } = setUp();
  sound.arrival = async () => {
    throw new Error("gone");
  };
  await expect(playPlaylist(episode, { index: 0, position: 30 })).rejects.toThrow("gone");
  expect(player.get().isPlaying).toBe(false);
  sound.arrival = async () => {};
  await togglePlayback();
  // The position asked for outlives the failed load.
  expect(player.get()).toMatchObject({ isPlaying: true, progress: { position: 30 } });
});

test("a jump that fails is tried again when the member presses play", async () => {
  const { player, playPlaylist, seekTo, togglePlayback, sound } = setUp();
  await playPlaylist(episode);
  sound.arrival = async () => {
    throw new Error("gone");
  };
  // Unlike opening a playlist, a failed jump doesn't reject; it shows as a paused player.
  await seekTo(45);
  expect(player.get().isPlaying).toBe(false);
  sound.arrival = async () => {};
  await togglePlayback();
  expect(player.get()).toMatchObject({ isPlaying: true, progress: { position: 45 } });
});

test("a phone call pauses the book, which resumes after it", async () => {
  const { player, playPlaylist, events } = setUp();
  await playPlaylist(book);
  // The sound reports this by itself, without a command from the player.
  events.playing(false);
  expect(player.get().isPlaying).toBe(false);
  events.playing(true);
  expect(told).toEqual(["pause", "resume"]);
});

test("signing out closes the player", async () => {
  signedInMember.change(1);
  const { player, playPlaylist, sound } = setUp();
  await playPlaylist(episode);
  signedInMember.change(undefined);
  // The first event comes from opening the episode, the other three from the sign-out.
  expect(told).toEqual(["playlistChange", "stop", "playlistChange", "pause"]);
  expect(player.get()).toMatchObject({ currentPlaylist: null, currentTrack: null, isPlaying: false });
  expect(sound.url).toBe("");
});

test("each book keeps the speed chosen for it last", async () => {
  const { player, playPlaylist, setSpeed, updateSpeedOnFocus, sound } = setUp();
  await stored.playingSpeeds.write([
    { bookId: 7, speed: "1.2" },
    { bookId: 9, speed: "2" },
    { bookId: 7, speed: "0.8" },
  ]);
  await playPlaylist(book);
  await updateSpeedOnFocus();
  // Book 7 has two entries, and the later one counts.
  expect(player.get().playingSpeed).toEqual({ option: "0.8x", value: 0.8 });
  await playPlaylist({ ...book, id: 8 });
  await updateSpeedOnFocus();
  // Book 8 has none, so it falls back to 1x rather than keeping 0.8x from the book before.
  expect([player.get().playingSpeed.option, sound.speed]).toEqual(["1x", 1]);
  setSpeed({ option: "1.5x", value: 1.5 });
  // `setSpeed` is not awaited, and the speed is stored after it returns; this lets the pending
  // promises finish.
  await new Promise((resolve) => setImmediate(resolve));
  expect((await stored.playingSpeeds.read())?.at(-1)).toEqual({ bookId: 8, speed: "1.5" });
});

test("the sleep timer pauses once, and a cancelled one never", async () => {
  jest.useFakeTimers();
  const { player, playPlaylist, setSleep } = setUp();
  await playPlaylist(book);
  const half = { option: "30 Minutes", value: 30 };
  const cancel = { option: "Cancel sleep timer", value: 0, type: "reset" as const };
  setSleep(half);
  setSleep(cancel);
  jest.advanceTimersByTime(31 * 60_000);
  // A cancelled timer stays in the state as the chosen option, while one that ran out is removed.
  expect(player.get()).toMatchObject({ isPlaying: true, sleepTimer: cancel });
  setSleep(half);
  jest.advanceTimersByTime(31 * 60_000);
  expect(player.get()).toMatchObject({ isPlaying: false, sleepTimer: undefined });
  jest.useRealTimers();
});

test("a press in the player is logged with the book's title and id", async () => {
  const { handleClickTrack, playPlaylist } = setUp();
  await playPlaylist(book);
  const action = jest.fn();
  handleClickTrack("rewind", action);
  expect(logEvent).toHaveBeenCalledWith("rewind", { productTitle: "The Salt Gate", productId: 7 });
  expect(action).toHaveBeenCalled();
});
