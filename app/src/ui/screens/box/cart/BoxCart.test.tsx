/*
 * Drives the cart through its ship button against a fake club and checks which requests leave,
 * which messages appear and how the two flags end. `open` renders the cart with one member, one
 * box and default answers, and a test overrides just what it is about. It returns the club, the
 * mocks and the view, so that a test can count requests after pressing.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { appEmitter } from "@/services/appEmitter";
import { type Answers, fakeClub, later, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, PaymentMethodRecord } from "@/types";
import { BoxCart } from "./BoxCart";

jest.mock("@/ui/components/box/BoxCartItem", () => ({ BoxCartItem: () => null }));

const pick = { product: { id: 501, title: "The Salt Road" }, isSelection: true };
const paymentText = /We were unable to charge you for your extra book/;
/**
 * Can ship and has a card. `open` merges overrides one level deep, so `cycleActions: {}` takes
 * `canShip` away instead of keeping it.
 */
const member: Partial<Account> = {
  credits: 3,
  policy: { type: "Member" },
  cycleActions: { canShip: true },
  paymentMethod: { last4: "4242" },
};

type Situation = {
  account?: Partial<Account>;
  total?: number;
  answers?: Answers;
  /**
   * What reading the card resolves with: null if there is none, undefined if the read failed.
   */
  card?: PaymentMethodRecord | null;
};

/**
 * The same `box` fills the store and answers `GET box`, so reading it again doesn't change the
 * total. `answers` is spread last and so replaces a default of the same key.
 */
const open = ({ account, total = 0, answers, card }: Situation = {}) => {
  const box = { id: 90, total, items: [pick], books: [pick] };
  const club = fakeClub({
    "GET box": box,
    "GET termsOfUse/account/US": [],
    "GET message/account_status": "OK",
    "GET quote/shipment": { lines: { total: { price: "$14.99" } } },
    ...answers,
  });
  const flags = { setShipConfetti: jest.fn(), setJustShipped: jest.fn() };
  const operations = {
    getPaymentMethod: jest.fn(async () => card as PaymentMethodRecord),
    setAccount: jest.fn(),
  };
  const view = renderInApp(<BoxCart {...flags} />, {
    account: { ...member, ...account },
    operations,
    state: {
      box,
      quote: { shipment: { lines: { total: { price: "$14.99" } } } },
      store: { isPickingPeriodOpen: true, currentCycle: { id: 120 }, nextCycle: { id: 121 } },
    } as never,
  });
  return { club, ...flags, ...operations, ...view };
};

const shipButton = () => screen.getByLabelText("Ship My Box Button");
/**
 * The shorter key also counts the requests that are answered as `PUT box?ship&withMessages`.
 */
const ships = (club: ReturnType<typeof fakeClub>) => club.count("PUT box?ship");

beforeEach(() => {
  jest.spyOn(console, "warn").mockImplementation(() => {});
});

test("the box ships once, even if the button is pressed twice and the cart is opened again meanwhile", async () => {
  const answer = later();
  const { club, store, unmount, setJustShipped } = open({
    account: { policy: { type: "Member", subType: "Gift" } },
    answers: { "PUT box?ship&withMessages": answer.promise },
  });
  // The handler is kept and called twice within one `act`, so no render comes between the calls. A
  // loading state that is set by the first press can't yet stop the second.
  const press = shipButton().props.onClick;
  act(() => {
    press();
    press();
  });
  expect(setJustShipped).toHaveBeenLastCalledWith(true);
  // The gift's conversion is marked while the request is still open. The answer replaces the mark
  // with `justTookCycleAction`.
  await waitFor(() => expect(store.getState().tempData).toEqual({ giftConvert: "started" }));
  await waitFor(() => expect(ships(club)).toBe(1));
  unmount();

  // The reopened cart has to join the shipment that is under way: its button is busy, yet the sum
  // over both clubs stays 1. The result then reaches the new cart's flags.
  const again = open({ answers: { "PUT box?ship&withMessages": answer.promise } });
  fireEvent.press(shipButton());
  expect(shipButton()).toBeBusy();
  await act(async () => answer.resolve({ box: { id: 90, lines: [] }, account: { id: 1 } }));
  await waitFor(() => expect(store.getState().tempData).toEqual({ justTookCycleAction: true }));
  await waitFor(() => expect(shipButton()).not.toBeBusy());
  expect(ships(club) + ships(again.club)).toBe(1);
  expect(again.setShipConfetti).toHaveBeenLastCalledWith(true);
});

// The last column is the number of ship requests: 0 if the missing card stops the press
// beforehand, 1 if the refusal comes from the server.
test.each<[string, Situation, number]>([
  ["without a card nothing is sent", { total: 14.99, account: { paymentMethod: null } }, 0],
  ["an empty record is no card", { total: 14.99, account: { paymentMethod: {} } }, 0],
  [
    "a card that the bank refuses",
    { total: 14.99, answers: { "PUT box?ship&withMessages": new Refusal(400, "payment") } },
    1,
  ],
])("%s: the payment window opens with the reason", async (_name, situation, sent) => {
  const { club, setShipConfetti, setJustShipped } = open(situation);
  fireEvent.press(shipButton());
  expect(await screen.findByText("Edit payment method")).toBeOnTheScreen();
  // Once at the top of the cart and once in the payment window, which gets the same `error` as its
  // reason.
  expect(screen.getAllByText(paymentText)).toHaveLength(2);
  expect(logEvent).toHaveBeenCalledWith("payment_error", {});
  expect(ships(club)).toBe(sent);
  // A press raises `setJustShipped` before the answer is there, so a failure has to take it back.
  expect([setShipConfetti, setJustShipped].map((flag) => flag.mock.lastCall[0])).toEqual([false, false]);
});

// The last column counts the reads of the card. A null answer is final, so the press doesn't ask
// again; after a failure it does, which makes 2.
test.each([
  ["found none", null, 1],
  ["failed", undefined, 2],
])("without a card, after a first read that %s, the payment window opens", async (_name, card, reads) => {
  const { getPaymentMethod } = open({ total: 14.99, account: { paymentMethod: null }, card });
  // Lets the first read finish before the press. Without it the press would meet a read that is
  // still running, which is another case below.
  await act(async () => {});
  fireEvent.press(shipButton());
  expect(await screen.findByText("Edit payment method")).toBeOnTheScreen();
  expect(getPaymentMethod).toHaveBeenCalledTimes(reads);
});

test("the next month's cart shows the message of a rejected add if the list has no heading", () => {
  const view = open({ account: { policy: { type: "Member", subType: "CC Fail" }, cycleActions: {} } });
  const cart = (exp159: number) => (
    <BoxCart
      setShipConfetti={jest.fn()}
      setJustShipped={jest.fn()}
      isFutureCart
      exp159={exp159}
      modalType="error"
      modalMessage="Sold out."
    />
  );
  // Closing the picking period makes this a missed renewal under variant 1, which has no heading.
  // Under variant 0 the heading stays and the cart leaves the message to the list, which has none
  // to show here.
  act(() => void view.store.dispatch({ type: "SET_PICKING_PERIOD", payload: false }));
  view.rerender(cart(0));
  expect(screen.queryByText("Sold out.")).toBeNull();
  view.rerender(cart(1));
  expect(screen.getByText("Sold out.")).toBeOnTheScreen();
});

// In the first case the press comes before the card has been read, so shipping must wait for it.
// In the second the total is 0 and no card is needed.
test.each<[string, Situation]>([
  [
    "a card that was still being read",
    { total: 14.99, account: { paymentMethod: null }, card: { last4: "1" } },
  ],
  ["nothing to pay", { account: { paymentMethod: null } }],
])("ships with %s", async (_name, situation) => {
  const { club } = open(situation);
  fireEvent.press(shipButton());
  await waitFor(() => expect(ships(club)).toBe(1));
  await waitFor(() => expect(shipButton()).not.toBeBusy());
});

test("any other rejection shows the server's message; an ended membership opens the account's notice", async () => {
  const notice = jest.fn();
  const stop = appEmitter.on("accountNotice", notice);
  const refused = { "PUT box?ship&withMessages": new Refusal(400, "The warehouse is closed.") };
  open({ answers: { ...refused, "GET message/account_status": { origin: "Cancelled" } } });
  fireEvent.press(shipButton());
  expect(await screen.findByText("The warehouse is closed.")).toBeOnTheScreen();
  expect(shipButton()).not.toBeBusy();
  expect(notice).toHaveBeenCalledTimes(1);
  // The emitter is shared, so the listener would outlive this test.
  stop();
});
