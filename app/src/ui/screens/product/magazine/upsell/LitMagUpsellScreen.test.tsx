/*
 * Drives the subscription page against a fake club: who may subscribe, what shows when answers
 * fail, and above all that a member is never charged for two orders. `openPage` builds a fresh
 * club and a fresh `setAccount` for each rendering. The last two tests follow one order across a
 * remount and a lost response, counting the POST requests to prove that a single one was sent.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { type Answers, fakeClub, later, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account } from "@/types";
import { LitMagUpsellScreen } from "./LitMagUpsellScreen";

jest.mock("@/services/logger");

const plan = { id: 31, name: "One year", price: 59.99, issues: 6, description: "Six issues." };
/**
 * The account as the club returns it after a successful order; the tests recognise success by this
 * object reaching `setAccount`.
 */
const subscriber = { id: 1, litMagPolicy: { type: "Member", litMagPlan: plan } };
/**
 * Meets every condition for subscribing. The tests of refusal each change one thing about it.
 */
const reader: Partial<Account> = {
  countryCode: "US",
  litMagPolicy: { type: "NonMember", litMagPlan: plan },
  cycleActions: { hasCycleResponse: true },
  paymentMethod: { cardType: "Visa", last4: "4242" },
};

const openPage = async (account?: Partial<Account>, answers: Answers = {}, isEligible = true) => {
  const setAccount = jest.fn();
  // "toString" is a name that plain objects inherit, so looking it up among known actions could
  // find a function by accident. A press on "Go on" must not navigate because of it.
  const club = fakeClub({
    "GET lit-mag/upsell-data": { screenHed: "One good year.", subscriptionBullets: [] },
    "GET lit-mag/upsell-confirmation": { pageHed: "You’re in.", ctaText: "Go on", ctaAction: "toString" },
    "GET lit-mag/lit-mag-renewal-date": "July 01, 2026",
    "GET quote/litMagSubscription": { lines: { total: { description: "Total", price: "$64.79" } } },
    "GET account/login": { account: { id: 1, litMagPolicy: { type: "NonMember" } } },
    ...answers,
  });
  const app = renderInApp(<LitMagUpsellScreen />, {
    account,
    operations: {
      setAccount,
      refetchOrderHistory: async () => {},
      isLitMagSubscriber: account?.litMagPolicy?.type !== "NonMember",
      isLitMagSubscriptionUpsellEligible: isEligible,
    },
    route: "litMagUpsell",
    params: { showMenu: true },
  });
  await act(async () => {});
  return { ...app, club, setAccount };
};
const subscribeButton = () => screen.getByRole("button", { name: "Subscribe to QUILLET" });
const press = async (...names: string[]) => {
  // The presses follow each other without a pause; pending work is settled once, after the last.
  for (const name of names) fireEvent.press(screen.getByText(name));
  await act(async () => {});
};
const agree = () => press("I agree to the terms listed below");
const failure = "Ooops! There was an error processing your subscription. Please try again later.";

test("a visitor meets the log-in form; a link changes nothing in the header", async () => {
  const { params } = await openPage();
  screen.getByText("Hey, you.");
  expect(screen.queryByText("Order Summary")).toBeNull();
  // The route was opened with `showMenu: true`, as a link might do, and the page has to overrule
  // it.
  expect(params()).toMatchObject({ showMenu: false, hideBox: true, backPath: "MainTabNavigator" });
});

test.each([
  ["in Canada", { countryCode: "CA" }, true],
  ["before the month is answered", { cycleActions: {} }, true],
  ["who is not eligible", {}, false],
])("nobody subscribes %s", async (_, more, isEligible) => {
  await openPage({ ...reader, ...more }, {}, isEligible);
  // Agrees wherever the terms are offered, so that a disabled button cannot be put down to missing
  // consent.
  if (screen.queryByText(/^I agree/)) await agree();
  expect(subscribeButton()).toBeDisabled();
});

test("without its texts and its quote the offer still stands", async () => {
  // Both requests are refused, so what is checked below can come only from the plan on the
  // account: 59.99 over 6 issues, and 12 / 6 = 2 months.
  await openPage(reader, {
    "GET lit-mag/upsell-data": new Refusal(500, ""),
    "GET quote/litMagSubscription": new Refusal(500, ""),
  });
  screen.getByText("$9.99 per issue");
  screen.getByText("6 issues per year, delivered every 2 months.");
  screen.getByText(/^We can’t show the total/);
});

test("one order for two presses, also after the page was left and opened again", async () => {
  // The answer is held back until `resolve`, which keeps the order open while the page is closed
  // and opened again.
  const answer = later();
  const order = { "POST lit-mag/subscribe": () => answer.promise };
  const first = await openPage(reader, order);
  await agree();
  await press("Subscribe to QUILLET");
  // The first page goes away with its order still unanswered; the second one has to join that
  // order instead of sending another.
  first.unmount();

  const second = await openPage(reader, order);
  await agree();
  await press("Subscribe to QUILLET");
  await act(async () => answer.resolve(subscriber));
  // Each page has its own fake club, so the two counts are added to get the number of orders sent.
  expect(first.club.count("POST") + second.club.count("POST")).toBe(1);
  // The answer to the first page's request must reach the page that is open now.
  expect(second.setAccount).toHaveBeenCalledWith(subscriber);
  await press("Go on");
  expect(second.went()).toEqual([]);
  expect(screen.queryByText("You’re in.")).toBeNull();
});

test("after a lost response the account tells whether the member has subscribed", async () => {
  // Fails like a broken connection: the request was counted, but the page cannot know whether the
  // club acted on it.
  const lose = () => {
    throw new TypeError("Network request failed");
  };
  // The account is refused as well, so at first there is no way to find out how the order ended.
  const { club, setAccount } = await openPage(reader, {
    "POST lit-mag/subscribe": lose,
    "GET account/login": new Refusal(500, "Down."),
  });
  await agree();
  await press("Subscribe to QUILLET");
  screen.getByText(failure);

  // It is still unknown whether the first order went through, so no second one is sent.
  await press("Subscribe to QUILLET");
  screen.getByText(failure);
  expect(club.count("POST")).toBe(1);

  // From here the club reports a subscribed account. The next press reads that, sends no order and
  // goes on to the confirmation.
  club.answer({ "GET account/login": { account: subscriber } });
  await press("Subscribe to QUILLET");
  expect(club.count("POST")).toBe(1);
  expect(setAccount).toHaveBeenCalledWith(subscriber);
  screen.getByText("You’re in.");
});
