/*
 * Draws the audio player from a hand-made context value whose operations are mocks, and checks
 * which calls, log events and navigation a press leads to. Nothing plays, and a press doesn't
 * change the context, so a test must pass the state it needs, such as an open drawer or a running
 * sleep timer, to `show` beforehand. The tests go from the small player to the expanded one with
 * its drawer.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { emptyPlayer, PlayerContext } from "@/providers/PlayerContextProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { renderInApp } from "@/testing/renderInApp";
import type { Coupon, PlayerContextValue, Playlist } from "@/types";
import { AudioPlayerComp } from "./AudioPlayer";

/**
 * The time is in seconds, as text: "65" is shown as 01:05. The title is long enough to be
 * shortened on the screen, and `more` overrides any of the values.
 */
const chapter = (id: number, more = {}) => ({
  id,
  url: `${id}.mp3`,
  title: `Chapter ${id} of a book whose titles are long`,
  artist: "",
  isPlayable: true,
  chapterTime: "65",
  ...more,
});
/**
 * `id` and `pdpId` differ so that a mix-up shows: log events carry 7, the product page is opened
 * with 2147.
 */
const book: Playlist = {
  id: 7,
  pdpId: 2147,
  bookTitle: "The Salt Gate",
  cover: "",
  tracks: [chapter(0), chapter(1), chapter(2, { isPlayable: false })],
};
/**
 * Each variant adds one flag to the one it is built from, so a different outcome can be traced to
 * that flag.
 */
const preview: Playlist = { ...book, isPreview: true };
const freePreview: Playlist = { ...preview, isFreeAudiobook: true };
const episode: Playlist = { ...book, podcastType: "TRLK" };

const coupon = { type: "Free Audiobook", status: "Unused" } as Coupon;

const show = (
  currentPlaylist: Playlist | null,
  state: Partial<PlayerContextValue> = {},
  exp158 = 0,
  held?: Coupon,
) => {
  // The mocks are new for each call of `show`. `handleClickTrack` runs the action it is given;
  // otherwise a press would record an event name but never reach the operation behind it.
  const operations = {
    togglePlayback: jest.fn(async () => {}),
    jumpBy: jest.fn(async () => {}),
    skipToTrack: jest.fn(async () => {}),
    closeAudioPlayer: jest.fn(async () => {}),
    setExpandAudioPlayer: jest.fn(),
    setExpandAudioPlayerDrawer: jest.fn(),
    setSpeed: jest.fn(),
    setSleep: jest.fn(),
    handleClickTrack: jest.fn((_name: string, action?: () => void) => action?.()),
  };
  // The order of the spreads matters: `state` comes last, so a test can override the defaults and
  // even the operations.
  const value: PlayerContextValue = {
    ...emptyPlayer,
    ...operations,
    updateSpeedOnFocus: async () => {},
    updateDuration: async () => {},
    currentPlaylist,
    currentTrack: currentPlaylist?.tracks[0] ?? null,
    progress: { position: 20, duration: 65, buffered: 0 },
    isPlaying: true,
    ...state,
  };
  // The coupon lookup ignores the type asked for and returns `held`, or nothing when a test passes
  // none.
  const app = renderInApp(
    <PlayerContext value={value}>
      <AudioPlayerComp exp158={exp158} />
    </PlayerContext>,
    { operations: { getActiveCouponByType: () => held } },
  );
  return { ...app, ...operations };
};

test("nothing is drawn while nothing is loaded", () => {
  show(null);
  expect(screen.queryByLabelText("miniPlayer")).toBeNull();
});

// Books and episodes open the large player. A preview does so only with the free flag, variant 1
// and the coupon together; the three rows that lack one of these must lead to the product page
// instead.
test.each([
  ["a book", book, 0, undefined, "maximize_player"],
  ["an episode", episode, 0, undefined, "maximize_player"],
  ["a preview", preview, 1, coupon, "minimize_player"],
  ["a free preview without the experiment", freePreview, 0, coupon, "minimize_player"],
  ["a free preview without the coupon", freePreview, 1, undefined, "minimize_player"],
  ["a free preview", freePreview, 1, coupon, "maximize_player"],
])("a press on the card of %s", (_, playlist, exp158, held, event) => {
  const { went, handleClickTrack, setExpandAudioPlayer } = show(playlist, {}, exp158, held);
  fireEvent.press(screen.getByLabelText("miniPlayer"));
  expect(handleClickTrack).toHaveBeenCalledWith(event, expect.anything());
  const opens = event === "maximize_player";
  expect(setExpandAudioPlayer).toHaveBeenCalledWith(opens);
  const page = { itemId: 2147, pageTitle: "The Salt Gate", origin: "MiniPlayer", showAudioBook: true };
  // Opening the large player must not navigate as well.
  expect(went()).toEqual(opens ? [] : [["audioPdp", expect.objectContaining(page)]]);
});

test("the small player's buttons log what they do", () => {
  const { handleClickTrack, togglePlayback, jumpBy, closeAudioPlayer } = show(book);
  fireEvent.press(screen.getByLabelText("PlayPause"));
  fireEvent.press(screen.getByLabelText("rewind"));
  fireEvent.press(screen.getByLabelText("Close player"));
  // Two names for three presses: closing the player doesn't go through `handleClickTrack`. The
  // first is a pause because `show` sets `isPlaying`.
  expect(handleClickTrack.mock.calls.map(([name]) => name)).toEqual(["pause_audiobook", "rewind"]);
  expect(togglePlayback).toHaveBeenCalled();
  expect(jumpBy).toHaveBeenCalledWith(-15);
  expect(closeAudioPlayer).toHaveBeenCalled();
});

/**
 * Both flags are needed from the start, since the mocked setters don't open anything.
 */
const open = { showExpandedAudioPlayer: true, showAudioPlayerDrawer: true };

test("a chapter is chosen by its index, and one that isn't playable can't be chosen", () => {
  const { skipToTrack, setExpandAudioPlayerDrawer } = show(book, open);
  fireEvent.press(screen.getByLabelText("Chapters"));
  // The pattern requires three dots at the end, so it finds only titles that have been shortened.
  const rows = screen.getAllByText(/^Chapter \d of a book .*\.\.\.$/);
  expect(screen.getAllByText("01:05")).toHaveLength(3);
  // The third track has `isPlayable: false`, so the press must have no effect.
  fireEvent.press(rows[2]!);
  expect(skipToTrack).not.toHaveBeenCalled();
  // The second row is the track with index 1, and that index is what `skipToTrack` gets.
  fireEvent.press(rows[1]!);
  expect(skipToTrack).toHaveBeenCalledWith(1);
  expect(setExpandAudioPlayerDrawer).toHaveBeenLastCalledWith(false);
  // The event carries the full title, not the shortened one from the screen.
  const chosen = { eventType: "click", productId: 7, chapter: "Chapter 1 of a book whose titles are long" };
  expect(logEvent).toHaveBeenCalledWith("change_chapter", chosen);
});

test("speed and sleep leave the drawer open", () => {
  const playingSpeed = { option: "1.5x", value: 1.5 };
  const sleepTimer = { option: "15 Minutes", value: 15 };
  const { setSpeed, setSleep, setExpandAudioPlayerDrawer } = show(episode, {
    ...open,
    playingSpeed,
    sleepTimer,
  });
  expect(screen.queryByLabelText("Chapters")).toBeNull();
  screen.getByText("Tourlark");
  // The label joins the current option, here "1.5x", with the word "Speed".
  fireEvent.press(screen.getByLabelText("1.5x Speed"));
  fireEvent.press(screen.getByText("2x"));
  expect(setSpeed).toHaveBeenCalledWith({ option: "2x", value: 2 });
  const faster = { eventType: "click", productId: 7, oldSpeed: "1.5x", newSpeed: "2x" };
  expect(logEvent).toHaveBeenCalledWith("change_speed", faster);
  fireEvent.press(screen.getByLabelText("Sleep"));
  fireEvent.press(screen.getByText("Cancel sleep timer"));
  expect(setSleep).toHaveBeenCalledWith(expect.objectContaining({ type: "reset" }));
  const off = { eventType: "click", productId: 7, sleepTimer: "off" };
  expect(logEvent).toHaveBeenCalledWith("sleep_timer_cancel", off);
  // Choosing a chapter closes the drawer with `false`; neither a new speed nor a cancelled timer
  // may do that.
  expect(setExpandAudioPlayerDrawer).not.toHaveBeenCalledWith(false);
});

test("no sleep timer, nothing to cancel", () => {
  show(book, open);
  fireEvent.press(screen.getByLabelText("Sleep"));
  screen.getByText("2 Hours");
  expect(screen.queryByText("Cancel sleep timer")).toBeNull();
});

test("only a free preview links to its details", () => {
  const { unmount } = show(preview, { showExpandedAudioPlayer: true });
  expect(screen.queryByText("See details")).toBeNull();
  // Without this the first player would stay on the screen beside the second.
  unmount();
  const { went } = show(freePreview, { showExpandedAudioPlayer: true });
  act(() => void fireEvent.press(screen.getByText("See details")));
  expect(went()[0]?.[0]).toBe("audioPdp");
});
