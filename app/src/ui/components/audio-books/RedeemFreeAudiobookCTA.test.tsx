/*
 * Runs the redeem button and the redemption modal together, with a faked backend, player and
 * audiobooks context. The first test goes through a refused order, a second try that succeeds, and
 * the way out of the modal, for both variants. The second starts with the book already in the
 * library. Both judge by the calls to the fakes, the store and the screens visited.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { AudiobooksContext } from "@/providers/AudiobooksProvider";
import { emptyPlayer, PlayerContext } from "@/providers/PlayerContextProvider";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import { fakeClub } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import { FreeAudiobookRedemptionModal } from "./FreeAudiobookRedemptionModal";
import { RedeemFreeAudiobookCTA } from "./RedeemFreeAudiobookCTA";

/**
 * `library` holds the ids of owned audiobooks; 7 is the one that belongs to product 5.
 */
const show = async (library: number[] = [], exp158 = 1) => {
  fakeClub({
    "GET pdp/book/5": {
      pdpId: 5,
      title: "Salt",
      authors: ["Ana Reed"],
      audiobook: { id: 7, title: "Salt", fileSize: 5e6 },
    },
    "POST klaviyo/track/1": "",
  });
  const redeemFreeAudiobook = jest.fn();
  const downloadAudiobook = jest.fn(async () => {});
  const player = {
    closeAudioPlayer: jest.fn(async () => {}),
    togglePlayback: jest.fn(async () => {}),
    setExpandAudioPlayer: jest.fn(),
  };
  const app = renderInApp(
    <RequestQueueProvider>
      <PlayerContext value={{ ...emptyPlayer, isPlaying: true, ...player } as never}>
        <AudiobooksContext value={{ library, redeemFreeAudiobook, downloadAudiobook } as never}>
          <RedeemFreeAudiobookCTA pdpId={5} exp158={exp158} />
          <FreeAudiobookRedemptionModal exp158={exp158} />
        </AudiobooksContext>
      </PlayerContext>
    </RequestQueueProvider>,
    { account: {} },
  );
  // Lets the product load. Until then the button can't order, nor tell that the book is owned.
  await act(async () => {});
  return { ...app, redeemFreeAudiobook, downloadAudiobook, player };
};
/**
 * Finds the button by its label, so each press also checks which step the button has reached.
 */
const press = async (name: string) => {
  fireEvent.press(screen.getByRole("button", { name }));
  await act(async () => {});
};

beforeEach(() => jest.useFakeTimers());

// The columns are the variant, the modal's button to press, the screen it leads to and the number
// of downloads it starts. In variant 2 "Close" goes home with none, while the other button starts
// one and goes to "listen".
test.each([
  [1, "Close", ["listen"], 0],
  [2, "Close", ["home"], 0],
  [2, "Download now to listen", ["listen"], 1],
])(
  "variant %d: redeeming pauses the preview, and '%s' opens the next screen",
  async (exp158, way, destination, downloads) => {
    const { redeemFreeAudiobook, downloadAudiobook, player, store, went } = await show([], exp158);
    await press("Redeem as free audiobook");
    jest.spyOn(logger, "warn").mockImplementation();
    // Only the first order fails. Its message is shown and the button goes back to its first
    // label, so both presses are needed again.
    redeemFreeAudiobook.mockRejectedValueOnce(new Error("Down."));
    await press("Confirm redemption");
    screen.getByText("Down.");
    await press("Redeem as free audiobook");
    redeemFreeAudiobook.mockResolvedValueOnce({ box: { id: 3 } });
    await press("Confirm redemption");
    // Once, although two orders were tried.
    expect(player.togglePlayback).toHaveBeenCalledTimes(1);
    expect(player.setExpandAudioPlayer).toHaveBeenCalledWith(false);
    expect(store.getState().box).toEqual({ id: 3 });

    // The timers are fake, so the modal's details are looked for only after the clock has been
    // moved on by a second.
    act(() => jest.advanceTimersByTime(1000));
    screen.getByText("by Ana Reed");
    screen.getByText("5MB");
    await press(way);
    expect(went()).toEqual([destination]);
    expect(downloadAudiobook).toHaveBeenCalledTimes(downloads);
    expect(player.closeAudioPlayer).toHaveBeenCalled();
    // Leaving the modal must also clear what the order put into the temporary data.
    expect(store.getState().tempData).toEqual({});
  },
);

test("an owned audiobook leads to the library", async () => {
  const { went, player } = await show([7]);
  expect(screen.queryByText(/full listening experience/)).toBeNull();
  await press("View in Library");
  expect(player.closeAudioPlayer).toHaveBeenCalled();
  expect(went()).toEqual([["audiobooks"]]);
  expect(logEvent).toHaveBeenCalledWith(
    "clicks_view_in_library",
    expect.objectContaining({ origin: "main_player" }),
  );
});
