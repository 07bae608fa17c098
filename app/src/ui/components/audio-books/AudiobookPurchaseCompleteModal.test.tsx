/*
 * Checks the purchase celebration by writing `tempData` to a real store and moving fake time
 * forward. `open` renders the modal in variant 1 with an empty hand-over, `write` plays the part
 * of the purchase flow, and `pass` runs the delay and the counting animation. The tests then read
 * the screen, the navigation calls and what is left in `tempData`.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { setTempData } from "@/store/actions";
import { renderInApp } from "@/testing/renderInApp";
import { switchedOn } from "@/testing/switchedOn";
import type { PdpAudiobook, TempData } from "@/types";
import { AudiobookPurchaseCompleteModal } from "./AudiobookPurchaseCompleteModalExp131";

/**
 * The double Hearbits notice also depends on this feature, so it has to be on for the US account
 * in `open`.
 */
const feature = switchedOn("Audiobooks 3.0");
const buy = (audiobook: Partial<PdpAudiobook> = {}, more: TempData = {}): TempData => ({
  pdp: { pdpId: 5, title: "Salt", authors: ["Ana Reed"], audiobook: { id: 7, ...audiobook } },
  earnings: 1,
  totalEarnings: 5,
  setPurchaseStatus: jest.fn(),
  ...more,
});

/**
 * Nothing is visible after this call: a test must `write` a purchase and then let a full second
 * pass.
 */
const open = () => {
  const { store, went } = renderInApp(<AudiobookPurchaseCompleteModal exp131={1} />, {
    account: { countryCode: "US" },
    state: { store: { currentCycle: { id: 1, label: "June" } }, ui: { appFeatures: [feature] } },
  });
  return {
    went,
    tempData: () => store.getState().tempData,
    write: (word: TempData) => act(() => void store.dispatch(setTempData(word))),
  };
};
/**
 * Wrapped in `act`, so that state set by the timers is rendered before the next query.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());

test("the month's audiobook is celebrated, and closing the celebration updates its page", () => {
  const { write, tempData, went } = open();
  // With 2 of the 4 Hearbits new, the counter starts at 4 - 2 = 2 and climbs to 3 and 4.
  const word = buy({ isAudioBookSelection: true }, { earnings: 2, totalEarnings: 4 });
  write(word);
  pass(999);
  expect(screen.queryByText("Purchase complete!")).toBeNull();
  pass(1);
  screen.getByText("June audiobook selection");
  screen.getByText("You collected 2x Hearbits!");
  screen.getByText("2/5");
  pass(800);
  screen.getByText("3/5");
  pass(500);
  screen.getByText("4/5");
  fireEvent.press(screen.getByLabelText("listenNow"));
  expect(went()).toEqual([["listen"]]);
  expect(tempData()).toEqual({ justTookCycleAction: true });
  expect(word.setPurchaseStatus).toHaveBeenCalledWith("purchaseCompletedSeenFreeCreditModal");
});

test("a purchase that goes beyond a free credit fills the row of Hearbits, then starts the next row", () => {
  const { write } = open();
  // The count starts at 6 - 2 = 4, fills the row at 5 and goes on to 1 in the next row, which
  // leaves 4 to go.
  write(buy({}, { earnings: 2, totalEarnings: 6 }));
  pass(1000);
  screen.getByText("Audiobook purchase");
  screen.getByText("You’ve earned a free credit!");
  screen.getByText("You’re 4 audiobooks away from another free credit!");
  pass(800);
  screen.getByText("5/5");
  pass(800);
  screen.getByText("1/5");
});

// `absent` holds fragments that are matched as patterns anywhere in a text, so "/5" rules out any
// counter.
test.each<[string, TempData, string, string[]]>([
  ["the fifth Hearbit", buy(), "You’ve earned a free credit!", ["0 audiobooks", "2x"]],
  ["without a total", buy({}, { totalEarnings: undefined }), "Salt", ["free credit", "/5"]],
  [
    "not out yet",
    buy({ hasFuturePubDate: true, delayedDeliveryMessage: { postOrderMessage: "Yours in July." } }),
    "Yours in July.",
    ["Listen now"],
  ],
])("%s", (_, word, text, absent) => {
  const { write } = open();
  write(word);
  pass(1000);
  screen.getByText(text);
  for (const other of absent) expect(screen.queryByText(new RegExp(other))).toBeNull();
});

// The first half replaces the purchase during the delay, the second after the modal has opened. An
// open modal must therefore show the purchase it kept, not the current `tempData`.
test("`tempData` that another flow has replaced opens nothing, and an open celebration stays as it is", () => {
  const { write } = open();
  write(buy());
  pass(500);
  write({ justTookCycleAction: true });
  pass(5000);
  expect(screen.queryByText("Purchase complete!")).toBeNull();
  write(buy());
  pass(1000);
  write({ postCycleSurvey: true });
  screen.getByText("Salt");
});
