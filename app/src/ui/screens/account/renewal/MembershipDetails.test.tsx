/*
 * Renders the membership page in a test app and checks what different members read, where their
 * links lead and how a plan change is sent. `open` builds each case from a few account fields and
 * returns the app together with the mock that receives the change.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { browser } from "@/platform/browser";
import { logEvent } from "@/services/analytics/analyticsService";
import { fakeClub } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, Plan, Policy } from "@/types";
import { MembershipDetails } from "./MembershipDetails";

// Jest lifts this above the imports, so the page gets the mock and a press records the address
// without opening anything.
jest.mock("@/platform/browser", () => ({ browser: { openOutside: jest.fn().mockResolvedValue(undefined) } }));

const monthly: Plan = { id: 11, name: "Monthly", cycles: 1, credits: 1, price: 16.99 };
const yearly: Plan = { id: 12, name: "Annual", cycles: 12, credits: 12, price: 179.99 };
/**
 * Both plans are in each policy, so a plan missing from the page is left out by the page's own
 * rules.
 */
const policy = (type: Policy["type"], subType: Policy["subType"]): Policy => ({
  type,
  subType,
  planSet: { tracks: { all: [monthly, yearly] } },
});

const open = (account: Partial<Account>, changeRenewalPlan = jest.fn(async () => {})) => {
  fakeClub({ "GET account_history/displayed": {} });
  // The row's fields are spread after the defaults and win over them, as with `cycles: 0` for the
  // last month.
  const app = renderInApp(<MembershipDetails />, {
    account: { countryCode: "US", renewalDate: "2025-07-01T00:00:00.000Z", cycles: 2, ...account },
    operations: { changeRenewalPlan },
  });
  return { ...app, changeRenewalPlan };
};

const gift = policy("Member", "Gift");
const card = { cardType: "Visa", last4: "4242" };

// After the name and the account, a row gives the texts to find, the link to press and the route
// it leads to. Two undefined values mean no press and no navigation.
test.each<[string, Partial<Account>, string[], string | undefined, string | undefined]>([
  [
    "a gift member without a plan",
    { policy: gift },
    ["Gift membership", "Your current plan will expire on \nJuly 01, 2025."],
    "Choose a renewal plan",
    "giftConvert",
  ],
  [
    "a gift member without a card",
    { policy: gift, renewalPlan: monthly, paymentMethod: {} },
    ["Gift membership", "Your current plan will expire on July 01, 2025."],
    "Add your billing info",
    "giftRejoinReview",
  ],
  [
    "a gift member in the last month",
    { policy: gift, renewalPlan: monthly, paymentMethod: card, cycles: 0 },
    ["Gift membership", "Your current plan will renew at the end of the month."],
    undefined,
    undefined,
  ],
  [
    "a lapsed yearly member",
    { policy: policy("Rejoin", "Rejoin A"), lastPlan: yearly },
    ["Yearly membership", "Your membership was canceled. Rejoin today for more great reads!"],
    "Rejoin today.",
    "rejoin",
  ],
  [
    "a failed card",
    { policy: policy("Rejoin", "CC Fail") },
    ["Monthly membership", "Your membership failed to renew. Please update your account to continue."],
    "Update your card",
    "rejoin",
  ],
])("%s reads how the membership stands, and goes on", async (_, account, texts, action, route) => {
  const { went } = open(account);
  // Lets pending promises settle inside `act`, so the texts are read after the resulting updates.
  await act(async () => {});
  for (const text of texts) screen.getByText(text);
  // "Choose a renewal plan" is both a link and the heading below it, so the first match is the one
  // to press.
  if (action) fireEvent.press(screen.getAllByText(action)[0]!);
  // Compares the whole list of routes, so an extra navigation fails the test too.
  expect(went().map(([name]) => name)).toEqual(route ? [route] : []);
});

test("a plan is chosen once", async () => {
  let end = () => {};
  // The promise stays open until `end` is called, which keeps the change pending during both
  // presses.
  const change = jest.fn(() => new Promise<void>((resolve) => (end = resolve)));
  open({ policy: gift, renewalPlan: monthly, paymentMethod: card }, change);
  // The member already has the monthly plan, so it offers nothing to select.
  expect(screen.queryByLabelText("Select Monthly")).toBeNull();
  fireEvent.press(screen.getByLabelText("Select Yearly"));
  // This press comes while the first change is still pending and must not send another.
  fireEvent.press(screen.getByLabelText("Select Yearly"));
  await act(async () => end());
  // Exactly one call, with 12 as the id of the yearly plan and false for the experiment.
  expect(change.mock.calls).toEqual([[12, undefined, undefined, false]]);
  expect(logEvent).toHaveBeenCalledWith("click_renew_membershipyr", undefined);
});

test("a member who has paused can call member services", async () => {
  open({ policy: policy("Rejoin", "Pause") });
  await act(async () => {});
  fireEvent.press(screen.getByText("888-555-0142"));
  expect(browser.openOutside).toHaveBeenCalledWith("tel:888-555-0142");
});
