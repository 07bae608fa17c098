/*
 * Renders the purchase block inside the app's providers against a fake club API and takes it
 * through buying, a refusal, redeeming and the states in which nothing can be bought. A test first
 * sets the API's answers with `openClub`, then renders with `show`, which builds the account,
 * audiobook and store state, and then drives the block with `press`. Results are read from the
 * screen, the store, the recorded requests and the recorded navigation. Timers are fake, and the
 * shared audiobook library is emptied before each test.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { AudiobooksProvider } from "@/providers/AudiobooksProvider";
import { memoryLibrary } from "@/providers/audiobooks/audiobookLibrary";
import { ExperimentsContext } from "@/providers/ExperimentsProvider";
import { analyticsService, logEvent } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import { switchedOn } from "@/testing/switchedOn";
import type { Account, PdpAudiobook } from "@/types";
import { AudioBookCTABlock } from "./AudioBookCTABlock";

/**
 * Serves both as the key of a faked answer and as the name under which requests are logged and
 * counted. Redeeming uses the same text with "/redeem" behind it.
 */
const ORDER = "POST digitalAssetPurchase";
const features = [switchedOn("Audiobooks 3.0")];
/**
 * The start of `nextCycle` agrees with the "July 1st" that the messages below are expected to
 * name.
 */
const month = {
  currentCycle: { id: 1, label: "June", startDate: "2025-06-01T00:00:00.000Z" },
  nextCycle: { id: 2, label: "July", startDate: "2025-07-01T00:00:00.000Z" },
};
/**
 * The starting point of most accounts here: three credits and a month that has been answered, so
 * the order can go through. Tests spread it and override only what they are about.
 */
const member: Partial<Account> = {
  policy: { type: "Member" },
  credits: 3,
  countryCode: "US",
  cycleActions: { hasCycleResponse: true } as Account["cycleActions"],
};
/**
 * The ids 7 and 5 are those that `show` gives the audiobook and its product, so the answered
 * purchase belongs to the book on the screen.
 */
const bought = [{ digitalAssetId: 7, pdpId: 5, title: "Salt", fileName: "Salt" }];

/** Fakes the club's API, including the endpoint that forwards the analytics events of a purchase. */
const openClub = (answers: Record<string, unknown>) => fakeClub({ "POST klaviyo/track/1": "", ...answers });

/**
 * The parameters are positional so that a row of the table below can hold them as a tuple. The
 * defaults describe a member who can buy, within the picking period.
 */
const show = (
  account: Partial<Account> = member,
  audiobook: Partial<PdpAudiobook> = {},
  props: Partial<React.ComponentProps<typeof AudioBookCTABlock>> = {},
  variants: Record<number, number> = {},
  isPickingPeriodOpen = true,
) => {
  const pdp = {
    pdpId: 5,
    title: "Salt",
    productType: "audiobook" as const,
    audiobook: { id: 7, title: "Salt", ...audiobook },
  };
  // An experiment that a test doesn't name gets variant 0.
  const getExperimentById = (id: number) => ({ variant: variants[id] ?? 0 });
  const app = renderInApp(
    <ExperimentsContext value={{ getExperimentById } as never}>
      <AudiobooksProvider>
        <AudioBookCTABlock pdp={pdp} {...props} />
      </AudiobooksProvider>
    </ExperimentsContext>,
    {
      account,
      operations: {
        setAccount: jest.fn(),
        // Coupons are looked up on the account passed to `show`, and used ones don't count. A test
        // therefore grants a free audiobook through `account.coupons` alone.
        getActiveCouponByType: (type) =>
          account.coupons?.find((coupon) => coupon.type === type && coupon.status === "Unused"),
      },
      state: { store: { ...month, isPickingPeriodOpen }, ui: { appFeatures: features }, box: { id: 1 } },
    },
  );
  return { ...app, pdp };
};
const press = async (name: string) => {
  fireEvent.press(screen.getByRole("button", { name }));
  // Lets the promises that the press has started settle, so that the next assertion sees their
  // result.
  await act(async () => {});
};
const screenViews = () => jest.mocked(analyticsService.trackScreenView).mock.calls.map(([name]) => name);

beforeEach(() => {
  // Tests step over the two seconds before the navigation instead of waiting for them.
  jest.useFakeTimers();
  jest.spyOn(logger, "warn").mockImplementation();
  // The library is a module-level object that outlives a test. A purchase left in it could make
  // the same book count as owned in the next one.
  memoryLibrary.dispatch({ type: "replace", payload: [] });
});

test("the order button stays busy until the celebration closes, though the library has the book before", async () => {
  // The order stays unanswered until the test resolves this promise, which lets it choose the
  // moment of the response.
  const late = later();
  const orders = { 1: { label: "June", audioBookPurchases: [] } };
  const club = openClub({ [ORDER]: () => late.promise, "GET account_history/displayed": orders });
  const updateIsPurchased = jest.fn();
  const { store, went, pdp } = show(member, {}, { updateIsPurchased });
  await press("Buy audiobook");
  await press("Confirm purchase for 1 credit");
  late.resolve({ audioBooks: bought, account: member, earnings: 1, box: { id: 2 } });
  await act(async () => {});
  // The response has arrived and the store is already updated, yet the button must still be busy:
  // its state follows the celebration, not the request.
  expect(screen.getByRole("button", { name: "Confirm purchase for 1 credit" })).toBeBusy();
  expect(store.getState().box).toEqual({ id: 2 });
  expect(store.getState().tempData).toMatchObject({ pdp, earnings: 1 });
  expect(store.getState().accountHistory.newOrderHistory).toEqual([["1", orders[1]]]);
  expect(club.log.find(({ request }) => request === ORDER)?.body).toEqual({
    digitalAssetId: 7,
    withAccount: true,
    isAudioBookSelection: false,
  });
  // The move to the next screen comes two seconds after the purchase, so the clock has to be
  // advanced before it can be seen.
  act(() => jest.advanceTimersByTime(2000));
  expect(went()).toEqual([["DaRireStack"]]);

  // The purchase leaves its status setter in `tempData`. Calling it from there plays the part of
  // the celebration being closed.
  act(() => store.getState().tempData?.setPurchaseStatus?.("purchaseCompletedSeenFreeCreditModal"));
  screen.getByText("Your purchase is complete. ");
  await press("Listen now");
  // The same status may be reported twice in a row, so equal neighbours are merged: A, A, B counts
  // as A, B. What is checked is the order of the changes, not the number of calls.
  expect(
    updateIsPurchased.mock.calls.flat().filter((status, index, all) => status !== all[index - 1]),
  ).toEqual(["prePurchase", "purchaseConfirm", "purchaseCompleted", "purchaseCompletedSeenFreeCreditModal"]);
});

test("a member who has closed the celebration isn't sent to the home screen", async () => {
  openClub({ [ORDER]: { audioBooks: bought, earnings: 1 } });
  const { store, went } = show();
  await press("Buy audiobook");
  await press("Confirm purchase for 1 credit");
  // Emptying `tempData` before the two seconds are over stands for closing the celebration, after
  // which the pending navigation must not happen.
  act(() => void store.dispatch({ type: "SET_TEMP_DATA", payload: {} }));
  act(() => jest.advanceTimersByTime(2000));
  expect(went()).toEqual([]);
});

test("a refused order shows the club's reason, and can be confirmed again", async () => {
  const club = openClub({ [ORDER]: new Refusal(400, "No.") });
  const { store } = show();
  await press("Buy audiobook");
  await press("Confirm purchase for 1 credit");
  screen.getByText("No.");
  expect(store.getState().tempData).toBeNull();
  // From here on the same request succeeds, with an empty body. The second confirmation thus also
  // shows what happens when the response carries no box.
  club.answer({ [ORDER]: {} });
  await press("Confirm purchase for 1 credit");
  expect(screen.queryByText("No.")).toBeNull();
  expect(club.count(ORDER)).toBe(2);
  // A response without a box keeps the stored one.
  expect(store.getState().box).toEqual({ id: 1 });
});

test("a gift member is asked once before spending the last credit", async () => {
  openClub({});
  // The question depends on both overrides together, the "Gift" subtype and a single remaining
  // credit.
  show({ ...member, policy: { type: "Member", subType: "Gift" }, credits: 1 });
  await press("Buy audiobook");
  screen.getByText("Hold up!");
  fireEvent.press(screen.getByText("No thanks"));
  await press("Buy audiobook");
  screen.getByRole("button", { name: "Confirm purchase for 1 credit" });
  // The block's own view is expected twice, because it is mounted anew after the question has been
  // declined.
  expect(screenViews()).toEqual([
    "pdp_audio_open_pp_post_action",
    "audioPdp",
    "pdp_audio_open_pp_post_action",
  ]);
  expect(logEvent).toHaveBeenCalledWith(
    "clicks_buy_audiobook",
    expect.objectContaining({ screenViewState: "open_pp_post_action", isGiftFinalCredit: true }),
  );
});

test("a free audiobook costs no credit, not even the last", async () => {
  const club = openClub({ [`${ORDER}/redeem`]: { audioBooks: bought } });
  const coupons = [{ type: "Free Audiobook", status: "Unused" }] as Account["coupons"];
  // With this policy and one credit, the test above gets the "Hold up!" question. Here the coupon
  // and `isFreeAudiobook` must lead straight to the confirmation.
  const gift = { ...member, policy: { type: "Member", subType: "Gift" }, credits: 1, coupons };
  const { store, pdp } = show(gift as Partial<Account>, { isFreeAudiobook: true });
  screen.getByText(/You received a free audiobook when you joined/);
  await press("Redeem free audiobook");
  await press("Confirm redemption");
  expect(store.getState().tempData).toMatchObject({ freeAudiobook: pdp });
  expect(club.count(`${ORDER}/redeem`)).toBe(1);
});

const ccFail: Partial<Account> = { ...member, policy: { type: "Rejoin", subType: "CC Fail" } };
const note = { memberMessage: "For members.", nonMemberMessage: "For others." };
/**
 * A skip is itself a response to the month, so both flags are set.
 */
const skipped = { hasCycleResponse: true, cycleResponseIsSkip: true } as Account["cycleActions"];
const announced = { hasFuturePubDate: true, delayedDeliveryMessage: note };

// Each row holds a name, the arguments of `show`, the messages expected in screen order and the
// button's label. An empty list means that no message may appear, and `undefined` that there is no
// button.
test.each<[string, Parameters<typeof show>, string[], string | undefined]>([
  [
    "no credits",
    [{ ...member, credits: 0 }],
    ["You don’t have enough credits to purchase this audiobook. "],
    "Buy audiobook",
  ],
  [
    "a skipped month without credits",
    [{ ...member, credits: 0, cycleActions: skipped }],
    ["You don’t have enough credits to purchase this audiobook. "],
    "Buy audiobook",
  ],
  [
    "a skipped month, after the picking period",
    [{ ...member, cycleActions: skipped }, {}, {}, {}, false],
    ["Check back July 1st to purchase an audiobook."],
    "Buy audiobook",
  ],
  [
    "after the picking period, from the list of free audiobooks, when the free one is taken",
    [member, {}, { hideMessageForFreeAudiobook: true }, {}, false],
    ["Check back July 1st to purchase an audiobook."],
    "Buy audiobook",
  ],
  [
    "a skipped month's selection, whose message is above",
    [{ ...member, cycleActions: skipped }, { isAudioBookSelection: true }],
    [],
    "Buy audiobook",
  ],
  ["not out yet", [member, announced], ["For members."], "Buy audiobook"],
  [
    "not out yet, a prospect",
    [{ policy: { type: "User" } }, announced],
    ["For others.", "Only subscribers can purchase audiobooks."],
    "Buy audiobook",
  ],
  [
    "a card",
    [{ ...member, credits: 0 }, announced, { forDaRire: true, isCardBlock: true }],
    [],
    "Buy audiobook",
  ],
  ["a failed payment", [ccFail, { isAudioBookSelection: true }], [], "Update your card"],
  ["a failed payment, on a card", [ccFail, {}, { forDaRire: true }], [], undefined],
])("messages and button: %s", async (_, given, texts, button) => {
  openClub({});
  show(...given);
  await act(async () => {});
  // The pattern is wide on purpose: it also catches messages that a row doesn't expect, and these
  // then fail the comparison.
  const said = screen
    .queryAllByText(/credits|For |Only|Check back|skipped/)
    .map((element) => element.props.children);
  // The children of a text can mix strings with other elements, so only the string parts are
  // compared.
  expect(said.flat().filter((text) => typeof text === "string")).toEqual(texts);
  const buttons = screen.queryAllByRole("button", { name: /audiobook|card/ });
  expect(buttons.map((element) => element.props.accessibilityLabel)).toEqual(button ? [button] : []);
  // This holds for the last row too, in which the block draws nothing.
  expect(screenViews()).toContain("audioPdp");
});

test("a missing credit is reported to the relay, with prices only in the United States", async () => {
  const club = openClub({});
  // 27.98 for 2 credits makes 13.99 a credit, the value expected below as `TwoCreditPrice`.
  const renewalPlan = { id: 1, credits: 2, price: 27.98 } as Account["renewalPlan"];
  // Keeps the order of sending, so index 0 belongs to the American member rendered first and index
  // 1 to the Canadian one.
  const told = () => club.log.filter(({ request }) => request.includes("klaviyo")).map(({ body }) => body);
  show({ ...member, credits: 0, renewalPlan }, {}, {}, { 139: 3 });
  show({ ...member, credits: 0, renewalPlan, countryCode: "CA" });
  await act(async () => {});
  const prices = { MonthlyPrice: 27.98, AnnualPrice: "12.99", TwoCreditPrice: "13.99" };
  // Cutting off the outer braces leaves the three price pairs as plain text, which can be found
  // inside a larger object. They must therefore stand next to each other and in this order.
  expect(JSON.stringify(told()[0])).toContain(JSON.stringify(prices).slice(1, -1));
  expect(JSON.stringify(told()[1])).not.toContain("Price");
});
