/*
 * Renders the whole overview inside the app's providers and checks what a member sees after the
 * month's choice is made. `draw` builds the account, store and feature flags from a few overrides.
 * The tables then go through shipping states, skipped and audiobook months, confetti against the
 * gift renewal, and the offers of the club. Timers are faked throughout, so delayed parts appear
 * only when a test moves the clock.
 */
import { act, screen } from "@testing-library/react-native";
import { AppFeature101Provider } from "@/providers/AppFeature101Provider";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { renderInApp } from "@/testing/renderInApp";
import { switchedOn } from "@/testing/switchedOn";
import type { Account, AppFeature, FeatureName, ShippingStatus } from "@/types";
import { BoxOverview } from "./BoxOverview";

/**
 * Stands in for the confetti and records its props. The `mock` prefix matters: Jest lifts
 * `jest.mock` above the other code and lets its factory refer only to outer names that begin this
 * way.
 */
const mockConfetti = jest.fn((_props: object) => null);
// The wrapping arrow puts off reading `mockConfetti` until a render, when the constant has been
// assigned.
jest.mock("@/ui/elements/shared/confetti/ConfettiBlock", () => ({
  ConfettiBlock: (props: object) => mockConfetti(props),
}));

/**
 * The population names the region that has the feature. "CA" leaves out the member below, who is
 * in the US.
 */
const feature = (name: FeatureName, population = "All") => switchedOn(name, { population });

const audiobooks = "Audiobooks 3.0";
const subscription = "Lit mag subscription - upsell entry point post shipment + all books card";

type Club = {
  shippingStatus?: ShippingStatus;
  hasShipped?: boolean;
  isGreeting?: boolean;
  features?: AppFeature[];
  cycle?: number;
};

/**
 * The 3 credits are within the limit of 6 for a gift renewal, but this policy has no "Gift"
 * subtype, so the renewal stays away unless a test asks for it.
 */
const member: Partial<Account> = { countryCode: "US", policy: { type: "Member" }, credits: 3 };

/**
 * `account` is merged one level deep: a test that passes `policy` or `cycleActions` replaces that
 * whole object and not just one field of it. The next cycle's id follows from `cycle`, so 120
 * brings 121.
 */
const draw = (
  account: Partial<Account> = {},
  { shippingStatus, hasShipped = false, isGreeting, features = [], cycle = 120 }: Club = {},
) =>
  renderInApp(
    <RequestQueueProvider>
      <AppFeature101Provider>
        <BoxOverview shippingStatus={shippingStatus} showShipConfetti={hasShipped} isGreeting={isGreeting} />
      </AppFeature101Provider>
    </RequestQueueProvider>,
    {
      account: { ...member, cycleActions: { hasCycleResponse: true }, ...account },
      operations: {
        // Derived from the account passed in, so the subscriber flag can't contradict the policy
        // of the test.
        getActiveMessageByName: () => undefined,
        isLitMagSubscriber: account.litMagPolicy?.type === "CC Fail",
      },
      state: {
        store: { currentCycle: { id: cycle, label: "June" }, nextCycle: { id: cycle + 1, label: "July" } },
        ui: { appFeatures: features },
      } as never,
    },
  );

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * `queryByText` gives null for an absent text where `getByText` would throw, which lets a test
 * assert absence.
 */
const shows = (text: string | RegExp) => screen.queryByText(text) !== null;

const resourceWindow = { from: "Jun 7", to: "Jun 9" };
const shippingAddress = { street1: "1 Elm St", street2: "Apt 4", city: "Troy", state: "NY", zip: "12180" };

// Each row holds a status, the texts it must show and one pattern for all that must not appear.
// The last row asks for a delivery window without giving its dates, and "undefined" in its pattern
// catches a date printed from nothing.
test.each<[ShippingStatus, string[], RegExp]>([
  [
    { currentStatus: "Shipped", showShippingWindow: true, statusHistory: { shipped: { resourceWindow } } },
    ["Estimated delivery window:", "Jun 7 - Jun 9"],
    /Shipping to|Track package/,
  ],
  [
    { currentStatus: "Delayed", showTrackLink: true, shippingAddress },
    ["Shipping to:", "1 Elm St,\nApt 4\nTroy, NY 12180", "Tell me more"],
    /Estimated/,
  ],
  [{ currentStatus: "Delivered", showTrackLink: true, shippingAddress }, ["Track package"], /Shipping to/],
  [{ currentStatus: null, showTrackLink: true }, ["A good to-do list:"], /Track package|Tell me more/],
  [{ currentStatus: "Received", showShippingWindow: true }, ["A good to-do list:"], /Estimated|undefined/],
])("the card of %j", (shippingStatus, texts, absent) => {
  draw({}, { shippingStatus });
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(shows(absent)).toBe(false);
});

test("a month without a box looks ahead to the next one", () => {
  draw({ cycleActions: { cycleResponseIsSkip: true } });
  expect(screen.getByText("See you in July")).toBeOnTheScreen();
  expect(shows("A good to-do list:")).toBe(false);

  // The same audiobook choice is drawn twice. With the feature on for everyone it gets its own
  // page; with the feature on only in Canada this US member gets the ordinary overview.
  const cycleActions = { cycleResponseIsAudiobook: true };
  screen.unmount();
  draw({ cycleActions }, { features: [feature(audiobooks)] });
  expect(screen.getByText("You picked an audiobook this month!")).toBeOnTheScreen();

  screen.unmount();
  draw({ cycleActions }, { features: [feature(audiobooks, "CA")] });
  expect(screen.getByText("A good to-do list:")).toBeOnTheScreen();
});

test("the referral offer is shown before its texts have loaded", () => {
  draw({}, { features: [feature("RAF Skip Renewal Offer")] });
  // The offer has no text to search for yet, so it is found as the one button without an
  // accessibility label. The receipt's row is excluded by its label "Box Confirmation".
  const summary = screen.getAllByRole("button");
  expect(summary.filter(({ props }) => !props.accessibilityLabel)).toHaveLength(1);
});

const gift: Account["policy"] = { type: "Member", subType: "Gift" };

// A null stands for no confetti and an open renewal offer. The last two rows sit on either side of
// the limit: 7 credits still celebrate, 6 bring the offer instead.
test.each<[Partial<Account>, object | null]>([
  [{ loyaltyStats: { loyaltyTier: "New Member" } }, { name: "standard" }],
  [{ loyaltyStats: { loyaltyTier: "Friend" } }, { name: "loyalty", isBff: false }],
  [{ loyaltyStats: { loyaltyTier: "BFF" } }, { name: "loyalty", isBff: true }],
  [{ policy: gift, credits: 7 }, { name: "standard" }],
  [{ policy: gift, credits: 6 }, null],
])("%j celebrates a shipped box with %j", (account, confetti) => {
  // The mock is shared by all rows. Without this, calls from earlier rows would fail the one that
  // expects none.
  mockConfetti.mockClear();
  draw(account, { hasShipped: true });
  if (confetti) expect(mockConfetti).toHaveBeenCalledWith(expect.objectContaining(confetti));
  else expect(mockConfetti).not.toHaveBeenCalled();
  // Moves the clock on by two seconds, inside `act` so that React applies the updates this sets
  // off before the next check.
  act(() => jest.advanceTimersByTime(2000));
  expect(shows("Never want this to end?")).toBe(!confetti);
});

// The same account gets the offer in the table above, so `isGreeting` alone makes the difference
// here.
test("a gift member's renewal waits while the page for a new tier is open", () => {
  draw({ policy: gift, credits: 6 }, { hasShipped: true, isGreeting: true });
  act(() => jest.advanceTimersByTime(2000));
  expect(shows("Never want this to end?")).toBe(false);
});

const litMagPlan = { id: 4, price: 39.99, issues: 6, description: "One year" };
const offer = "Subscribe and save";

// The columns are the row's name, the account, the other settings, the texts that must appear and
// those that must not. The first two rows differ only in the cycle, 120 against 121, which decides
// whether the subscription is offered.
test.each<[string, Partial<Account>, Club, string[], string[]]>([
  [
    "a subscription between two issues",
    { litMagPolicy: { type: "NonMember", litMagPlan } },
    {},
    [offer, "$39.99"],
    [],
  ],
  ["none with a new issue", { litMagPolicy: { type: "NonMember", litMagPlan } }, { cycle: 121 }, [], [offer]],
  ["none without a plan", { litMagPolicy: { type: "NonMember" } }, {}, [], [offer]],
  [
    "a new card to a subscriber whose card failed",
    { litMagPolicy: { type: "CC Fail", litMagPlan } },
    {},
    ["Your issue could not ship!", "QUILLET: Issue 4"],
    [offer],
  ],
  ["the next tier to a Friend", { loyaltyTier: "Friend" }, {}, ["Become a BFF", "Have a listen"], []],
  ["no tier to a BFF", { loyaltyTier: "BFF" }, {}, ["App-ier than ever"], ["View Relationship Status"]],
  ["no podcast to Canada", { countryCode: "CA" }, {}, ["Become a Friend"], ["Have a listen"]],
])("the club offers %s", (_, account, club, present, absent) => {
  // `club` is spread last, so a row could bring its own features in place of the subscription.
  draw(account, { features: [feature(subscription)], ...club });
  for (const text of present) expect(screen.getByText(text)).toBeOnTheScreen();
  for (const text of absent) expect(shows(text)).toBe(false);
});
