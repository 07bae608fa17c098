import { act, fireEvent, screen } from "@testing-library/react-native";
import { audio } from "@/platform/audio";
import { logEvent } from "@/services/analytics/analyticsService";
import { phone } from "@/testing/phoneAppState";
import { renderInApp } from "@/testing/renderInApp";
import { VideoPlayer } from "./VideoPlayer";

/**
 * Jest lifts `jest.mock` above these declarations and lets its factory use outside variables only
 * if their names start with "mock".
 */
let mockEnd: () => void;
let mockPlay: () => void;
jest.mock("@/platform/video", () => ({
  Video: ({ onEnd, onPlay }: { onEnd: () => void; onPlay: () => void }) => {
    // Each render stores the newest callbacks, so a test calls the ones that belong to the current
    // state.
    mockEnd = onEnd;
    mockPlay = onPlay;
    return null;
  },
}));
let mockSeen: (isInView: boolean) => void;
jest.mock("@/ui/components/shared/InViewPort", () => ({
  InViewPort: ({ children, onChange }: { children: unknown; onChange: typeof mockSeen }) => {
    mockSeen = onChange;
    return children;
  },
}));

/**
 * The mocked hook reads this during a render and can't announce a change, so a test has to
 * rerender after setting it.
 */
let mockIsInFront = true;
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useIsFocused: () => mockIsInFront,
}));

const film = { id: 807, position: 7, video: "a.mp4", placeholder: "a.jpg" };
const poster = () => screen.queryByRole("button", { name: "Play video" });
const play = () => fireEvent.press(poster()!);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it("pauses the audio player, plays, and logs the page", () => {
  const pause = jest.spyOn(audio, "pause");
  const isPlaying = jest.spyOn(audio, "isPlaying").mockReturnValue(false);
  renderInApp(<VideoPlayer data={film} homePageId={1} />);
  play();
  expect(poster()).toBeNull();
  expect(pause).not.toHaveBeenCalled();
  expect(logEvent).toHaveBeenCalledWith("clicked_play_video", {
    homePageId: 1,
    homePageCardId: 807,
    homePageCardPosition: 7,
  });

  isPlaying.mockReturnValue(true);
  // `screen` now points to this second render. Its `page` is logged in place of the home page's
  // number.
  renderInApp(<VideoPlayer data={{ ...film, page: "yrvn" }} homePageId={1} />);
  play();
  expect(pause).toHaveBeenCalledTimes(1);
  expect(logEvent).toHaveBeenLastCalledWith(
    "clicked_play_video",
    expect.objectContaining({ homePageId: "yrvn" }),
  );
});

it("stops when another page covers its own", () => {
  const { rerender } = renderInApp(<VideoPlayer data={film} />);
  play();
  mockIsInFront = false;
  rerender(<VideoPlayer data={{ ...film }} />);
  expect(poster()).not.toBeNull();
  mockIsInFront = true;
});

it("keeps the last picture for a moment, and never ends a film that was started again", () => {
  renderInApp(<VideoPlayer data={film} />);
  play();
  act(() => {
    mockEnd();
    jest.advanceTimersByTime(1399);
  });
  expect(poster()).toBeNull();
  act(() => jest.advanceTimersByTime(1));

  // The end starts the 1400 ms wait, leaving the view cancels it, and the new film is still
  // playing 2000 ms later.
  play();
  act(() => mockEnd());
  act(() => mockSeen(false));
  play();
  act(() => jest.advanceTimersByTime(2000));
  expect(poster()).toBeNull();

  // Here the member starts the film again with its own controls.
  act(() => mockEnd());
  act(() => mockPlay());
  act(() => jest.advanceTimersByTime(2000));
  expect(poster()).toBeNull();
});

it("stops in the background", () => {
  renderInApp(<VideoPlayer data={film} />);
  play();
  phone.leave();
  expect(poster()).not.toBeNull();
});

it("stops when an audiobook resumes", async () => {
  // Loading and playing audio are awaited here, so the fake clock from `beforeEach` has to go.
  jest.useRealTimers();
  jest.restoreAllMocks();
  const tracks = [{ id: 0, url: "0.mp3", title: "One", artist: "" }];
  await audio.load(tracks);
  renderInApp(<VideoPlayer data={film} />);
  play();
  expect([poster(), audio.isPlaying()]).toEqual([null, false]);
  await act(audio.play);
  expect(poster()).not.toBeNull();
  await audio.reset();
});
