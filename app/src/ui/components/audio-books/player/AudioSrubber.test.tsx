/*
 * Renders the scrubber with simulated layout, touches and timers, then checks the times on screen
 * and the position reported. `show` gives the bar a width of 200 for 100 seconds, so each point
 * dragged is worth half a second. `drag` and `drop` work on the same handle and belong in that
 * order.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { touch } from "@/testing/drag";
import { AudioSrubber } from "./AudioSrubber";

const show = (props = {}) => {
  const onScrubbingComplete = jest.fn();
  const handleClickTrack = jest.fn();
  render(
    <AudioSrubber
      showTime
      value={50}
      totalDuration={100}
      playingSpeed={1.2}
      timeLeftInBook="05m 00s left"
      {...props}
      {...{ onScrubbingComplete, handleClickTrack }}
    />,
  );
  // No layout is measured in a test, so the width has to be sent by hand.
  fireEvent(screen.getByLabelText("Position"), "layout", { nativeEvent: { layout: { width: 200 } } });
  const handle = screen.getByTestId("handle");
  const drag = (dx: number) => {
    fireEvent(handle, "responderGrant", touch({ x: 0 }, 1));
    if (dx) fireEvent(handle, "responderMove", touch({ x: dx }, 2));
  };
  // The position comes from the last move, not from where this release is sent.
  const drop = () => fireEvent(handle, "responderRelease", touch({ x: 0 }, 3));
  return { onScrubbingComplete, handleClickTrack, drag, drop };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("the times follow the finger, and the new position holds for a second after the release", () => {
  const { onScrubbingComplete, handleClickTrack, drag, drop } = show();
  for (const text of ["00m 50s", "-00m 50s", "05m 00s left in book (1.2x)"]) screen.getByText(text);
  drag(-60);
  for (const text of ["00m 20s", "-01m 20s"]) screen.getByText(text);
  drop();
  expect(onScrubbingComplete).toHaveBeenCalledWith(20);
  expect(handleClickTrack).toHaveBeenCalledWith("scrubbed_audiobook_rewind");
  act(() => jest.advanceTimersByTime(500));
  // A second drag within that second stays under the finger.
  drag(20);
  // The first hold would end 500 ms into this step, and the drag must outlive it. It started from
  // `value`, so 50 + 20 / 2 gives 60 seconds.
  act(() => jest.advanceTimersByTime(900));
  screen.getByText("01m 00s");
  drop();
  act(() => jest.advanceTimersByTime(1000));
  screen.getByText("00m 50s");
});

// A drag of 500 would lead to 50 + 250 = 300 seconds and is limited to 100; -500 would lead to
// -200 and is limited to 0.
test.each([
  ["beyond the end", 500, {}, [[100]]],
  ["before the start", -500, {}, [[0]]],
  ["without a move", 0, {}, []],
  ["while the length is unknown", 50, { totalDuration: 0 }, [[0]]],
])("released %s", (_, dx, props, calls) => {
  const { onScrubbingComplete, drag, drop } = show(props);
  drag(dx);
  drop();
  expect(onScrubbingComplete.mock.calls).toEqual(calls);
});

test("without a duration there are no times", () => {
  show({ totalDuration: 0, isPodcast: true });
  expect(screen.getAllByText("--:--")).toHaveLength(2);
  expect(screen.queryByText(/in book/)).toBeNull();
});
