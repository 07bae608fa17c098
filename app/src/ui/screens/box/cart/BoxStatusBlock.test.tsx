/*
 * Runs BoxStatusBlock, with the real BoxCoupon inside, through the states of a month, the tracking
 * link and the coupon offers. Each case describes only what differs from an open June with a
 * picked book, and draw fills in the rest. The last test follows one redemption from the missing
 * add-on to the confirmation.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { browser } from "@/platform/browser";
import { fakeClub } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, Coupon, CycleActions } from "@/types";
import { BoxStatusBlock } from "./BoxStatusBlock";

jest.mock("@/platform/remoteSvg", () => ({ RemoteSvg: () => null }));
// Records the addresses that would be opened, which the tracking test reads back.
jest.mock("@/platform/browser", () => ({ browser: { open: jest.fn(async () => {}) } }));

const june = { id: 120, label: "June", startDate: "2025-06-01" };
const july = { id: 121, label: "July", startDate: "2025-07-01" };
const pick = { product: { id: 501 }, isSelection: true };
const addOn = { product: { id: 610, title: "Glass Hours" }, isAddon: true };

type Situation = {
  actions?: CycleActions;
  account?: Partial<Account>;
  isClosed?: boolean;
  cycle?: typeof june;
  books?: object[];
};

/**
 * June is always the current cycle, so passing July makes it the next month. The items always hold
 * the pick, while books can be replaced per case. The actions are written after the account and
 * therefore win over any in it.
 */
const draw = ({ actions, account, isClosed = false, cycle = june, books = [pick] }: Situation) =>
  renderInApp(
    <BoxStatusBlock
      box={{ items: [pick], books: books as never }}
      displayedCycle={cycle}
      currentCycle={june}
      isPickingPeriodOpen={!isClosed}
    />,
    { account: { ...account, cycleActions: actions } },
  );

const skip = { hasCycleResponse: true, cycleResponseIsSkip: true };
/**
 * 22:15 UTC on June 3 is already 00:15 on June 4 two hours further east. The expected "June 3rd"
 * holds everywhere only because the day is formatted in UTC.
 */
const tracked = { id: 9, trackingNumber: "1Z9", manifestedAt: "2025-06-03T22:15:00.000Z" };
const shipped = { hasCycleResponse: true, shipmentTransactionDetails: tracked };

// The last column is the text to find; null means that the block must draw no text at all. The
// pending and the untracked shipment have the same actions and differ only in whether picking is
// closed.
test.each<[string, Situation, string | null]>([
  ["a missed month", { isClosed: true }, "You didn’t get a box this month—but no hard feelings."],
  [
    "a skipped month",
    { actions: { ...skip, activeSkipped: true } },
    "You skipped this month—but no hard feelings.",
  ],
  ["a late joiner", { isClosed: true, actions: { canJoinWithShipment: true } }, null],
  ["a shipment that is pending", { actions: { hasCycleResponse: true } }, "Your box will ship soon."],
  ["a shipment without tracking", { isClosed: true, actions: { hasCycleResponse: true } }, null],
  ["a parcel on its way", { isClosed: true, actions: shipped }, "Your box shipped on June 3rd."],
  ["next month's pick", { cycle: july }, "We’ll ship it out on July 1st—get excited."],
])("%s", (_name, situation, text) => {
  draw(situation);
  // The pattern /./ matches any non-empty text, so an empty result proves that nothing was
  // written.
  if (text) expect(screen.getByText(text)).toBeOnTheScreen();
  else expect(screen.queryAllByText(/./)).toEqual([]);
});

test("a tracking link opens only if it is a web address", () => {
  for (const trackingLink of ["https://carrier.test/1Z9", "javascript:alert(1)"]) {
    // Unmounted after each round, so that "1Z9" is on the screen once for the next press.
    const { unmount } = draw({
      actions: { ...shipped, shipmentTransactionDetails: { ...tracked, trackingLink } },
    });
    jest.spyOn(console, "warn").mockImplementation(() => {});
    fireEvent.press(screen.getByText("1Z9"));
    unmount();
  }
  // One call in total: the script address must not have reached the browser.
  expect((browser.open as jest.Mock).mock.calls).toEqual([["https://carrier.test/1Z9"]]);
});

const unused = (...types: string[]) => types.map((type) => ({ type, status: "Unused" })) as Coupon[];

// A gift wins even though the birthday is listed first. An unknown type still gets a button, while
// null stands for no "Redeem" at all.
test.each<[string, Coupon[], string | null]>([
  ["a gift before a birthday", unused("Birthday", "Gift Purchase"), "A gift for you."],
  ["a birthday", unused("Birthday"), "Your BFF bday gift!"],
  ["a courtesy", unused("Courtesy"), "Exciting news!"],
  ["a kind that the app doesn't know", unused("Anniversary"), "Redeem"],
  ["a used one", [{ type: "Birthday", status: "Used" }], null],
  ["coupons for something else", unused("Free Audiobook", "Literary Magazine"), null],
])("the offer of %s", (_name, coupons, text) => {
  // No cycle actions means no answer for the month, which is the branch that shows the coupon.
  draw({ account: { showCoupon: true, coupons } });
  if (text) expect(screen.getByText(text)).toBeOnTheScreen();
  else expect(screen.queryByText("Redeem")).toBeNull();
});

test("a coupon needs an add-on, pays for it once, and says so", async () => {
  const club = fakeClub({
    "PUT box/610": { box: { items: [] } },
    "GET quote/shipment": { lines: {} },
  });
  jest.spyOn(console, "warn").mockImplementation(() => {});
  const account = { showCoupon: true, coupons: unused("Gift Purchase") };
  // The box holds only the member's pick, which a coupon can't pay for.
  const { rerender } = draw({ account });
  fireEvent.press(screen.getByText("Redeem"));
  expect(await screen.findByText(/Choose an add-on to redeem this offer\./)).toBeOnTheScreen();
  // The refusal comes from the app itself; nothing was sent.
  expect(club.log).toEqual([]);

  const withAddOn = (item: object) => (
    <BoxStatusBlock
      box={{ items: [], books: [pick, item as typeof pick] }}
      displayedCycle={june}
      currentCycle={june}
      isPickingPeriodOpen
    />
  );
  // The add-on alone removes the hint, without another press.
  rerender(withAddOn(addOn));
  expect(screen.queryByText(/Choose an add-on/)).toBeNull();
  fireEvent.press(screen.getByText("Redeem"));
  // Looks at the first entry only, so a quote request that follows doesn't matter.
  await waitFor(() =>
    expect(club.log[0]).toEqual({
      request: "PUT box/610?paymentType&withMessages",
      body: { paymentType: "coupon" },
    }),
  );
  expect(await screen.findByText("Redeem")).toBeOnTheScreen();
  // The props stand in for the store here, so the test itself supplies the add-on as redeemed.
  rerender(withAddOn({ ...addOn, useCoupon: true }));
  expect(screen.getByText("You’ll get Glass Hours for free this month.")).toBeOnTheScreen();
});
