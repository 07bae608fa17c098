/*
 * Plays the rejoin page and the renewal after a failed card against a fake club, from the press of
 * a button to the arguments of the purchase. Replies that matter for timing are promises which the
 * test resolves itself, so it can press too early, or twice, and check that nothing is bought by
 * it. The purchase functions are mocks, and the shared answers cover the requests that a test
 * doesn't define for itself.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import { typeCard } from "@/testing/typeCard";
import type { Account, Plan, Policy } from "@/types";
import { CCFailRenewal } from "./CCFailRenewal";
import { CCFailRenewalComponent } from "./CCFailRenewalComponent";
import { RejoinReview } from "./RejoinReview";

// An automatic mock, so that the warnings of the failing paths go nowhere.
jest.mock("@/services/logger");
jest.mock("@/ui/screens/home/WelcomeIntro", () => ({ WelcomeIntro: () => null }));

// With real timers, animations would go on after their test has ended.
beforeEach(() => jest.useFakeTimers());
// Gives the real timers back after each test, so the fake ones don't leak into other code.
afterEach(() => jest.useRealTimers());

const monthly = { id: 11, name: "Monthly", cycles: 1, credits: 1, price: 16.99, cadPrice: 22.99 } as Plan;
/**
 * Costs the same as `monthly` today but has a renewal price of 59.99 in Canada, which lets a test
 * tell from the text on the screen which plan was chosen.
 */
const commitment = { ...monthly, id: 15, cadFutureRenewalPlanPrice: 59.99 };
const policy: Policy = { type: "Rejoin", subType: "Rejoin C", planSet: { tracks: { 1: [monthly] } } };
const canadian: Partial<Account> = { countryCode: "CA", policy, address: { city: "Halifax" } };

/**
 * The async `act` also lets promises that the press has started settle, as far as they can, before
 * the next line looks at the screen.
 */
const press = (label: string) => act(async () => fireEvent.press(screen.getByLabelText(label)));
/**
 * Spread first into each club, so a test's own entry for the same request replaces the one here.
 */
const answers = {
  "GET svc/commerce/token": "token",
  "GET svc/commerce/ziptax/12180": 0.08,
  "GET termsOfUse/account/CA": [],
  "GET box": {},
  "GET plan/11": monthly,
  "GET plan/15": commitment,
  "GET lit-mag/lit-mag-renewal-date": "",
};

test("a Canadian with an American phone sees no consent box, and buys the plan once, as priced in Canada", async () => {
  // Held back on purpose: the first keeps the page without a plan, the second keeps the purchase
  // under way.
  const [offer, purchase] = [later<Plan>(), later<void>()];
  const club = fakeClub({
    ...answers,
    "GET plan/account-rejoin-plan": offer.promise,
    "GET quote/subscription": {
      lines: { total: { price: "$25.98" }, promo: { code: "BACK", price: "$9.99" } },
    },
  });
  // The success callback is the tenth argument, right after the nine that are compared below. It
  // runs once `purchase` resolves.
  const join = jest.fn((...[, , , , , , , , , succeed]) => purchase.promise.then(succeed));
  const { went } = renderInApp(<RejoinReview />, {
    account: { ...canadian, paymentMethod: { nonce: "n", last4: "4242" } },
    operations: { join, isRejoin: true } as never,
    // The plan of an earlier purchase.
    state: { join: { joinPlan: { ...monthly, id: 21 } } },
  });
  // The offer is still pending, so this press has to do nothing. The plan with id 21 left in the
  // store must not be bought in its place.
  await press("RejoinButton");
  expect(join).not.toHaveBeenCalled();
  await act(async () => offer.resolve(monthly));
  screen.getByText(/^By pressing "Rejoin"/);
  expect(screen.queryByText("I agree to the terms listed below")).toBeNull();
  // Two presses while the purchase is pending must lead to one call of `join`.
  await press("RejoinButton");
  await press("RejoinButton");
  await act(async () => purchase.resolve());
  const quotes = club.log.filter(({ request }) => request.startsWith("GET quote/subscription"));
  expect(quotes).toHaveLength(2);
  // The end of the pattern matters: the country has to be CA for both quotes, whatever the region
  // of the phone.
  for (const { request } of quotes) expect(request).toMatch(/countryCode=CA$/);
  expect(join).toHaveBeenCalledTimes(1);
  // The mode, any second value, the plan from the offer, the nonce of the saved card and the promo
  // code of the quote, followed by the four values for no renewal plan, no further card details
  // and no box to ship.
  expect(join.mock.calls[0]?.slice(0, 9)).toEqual([
    ...["rejoin", expect.anything(), monthly, "n", "BACK"],
    ...[null, null, null, false],
  ]);
  expect(went()).toEqual([]);
});

test("a member whose card has failed is asked for a valid one", async () => {
  // The total isn't zero and a card is on file, so the form can only come from the "CC Fail"
  // policy.
  fakeClub({ ...answers, "GET quote/subscription": { lines: { total: { price: "$22.99" } } } });
  renderInApp(<RejoinReview />, {
    account: {
      ...canadian,
      policy: { ...policy, subType: "CC Fail" },
      paymentMethod: { last4: "0341" },
      renewalPlan: monthly,
    },
    operations: { isRejoin: true },
  });
  // Lets the first answers arrive, since the button stays disabled until the plan and the price
  // are known.
  await act(async () => {});
  await press("RejoinButton");
  screen.getByText("Oops! Please enter valid credit card information and try again.");
});

test("a card that is missing or refused can be entered again, and the saved one renews once", async () => {
  fakeClub(answers);
  const agree = async () => ({ isSameMember: () => true });
  // Refuses the first call and accepts later ones, so the same page can be seen to fail and then
  // to recover.
  const rejoinFN = jest.fn().mockRejectedValueOnce(new Error("Declined")).mockResolvedValue(undefined);
  const draw = (useDefaultPayment: boolean) =>
    renderInApp(<CCFailRenewalComponent {...{ agree, rejoinFN, useDefaultPayment }} plan={monthly} />, {
      account: { ...canadian, paymentMethod: { cardType: "Visa", last4: "4242" } },
      operations: { refetchBox: async () => {} },
    });
  // Without the default payment and with no card typed, the error has to appear before `rejoinFN`
  // is reached.
  const { unmount } = draw(false);
  await press("Renew now");
  screen.getByText("Oops! Please enter valid credit card information and try again.");
  expect(rejoinFN).not.toHaveBeenCalled();
  unmount();

  draw(true);
  screen.getByLabelText("Visa ending in 4242");
  await press("Renew now");
  screen.getByText("Oops. Something went wrong.");
  // The first of these presses succeeds and the second must be ignored: one refused call and one
  // accepted call make two.
  await press("Renew now");
  await press("Renew now");
  expect(rejoinFN).toHaveBeenCalledTimes(2);
});

// Each row holds the reply to the history request and the id of the plan that has to be bought. A
// refusal must not block the renewal: it falls back to the account's `renewalPlan`, id 11.
test.each([
  ["the plan that bound the member", { wasCreditCommitMember: true, ccFailCreditCommitPlan: commitment }, 15],
  ["the plan before, when nothing else can be read", new Refusal(500, "Down"), 11],
])("a failed card renews %s, at a price that is shown before", async (_case, answer, planId) => {
  const history = later();
  fakeClub({ ...answers, "GET account_history/creditCommitHistory": history.promise });
  const join = jest.fn((...[, , , , , , , , , succeed]) => succeed());
  const addPaymentMethod = jest.fn(async () => ({ nonce: "n" }));
  const { store, went } = renderInApp(<CCFailRenewal />, {
    account: {
      ...canadian,
      policy: { ...policy, subType: "CC Fail" },
      paymentMethod: { last4: "0341" },
      renewalPlan: { ...monthly, cadFutureRenewalPlanPrice: 22.99 },
    },
    operations: { join, addPaymentMethod, refetchBox: async () => {} } as never,
  });
  typeCard();
  // The history is still unknown, so no price can be shown yet, and the typed card must not be
  // saved.
  await press("Renew now");
  expect(addPaymentMethod).not.toHaveBeenCalled();
  await act(async () => history.resolve(answer));
  // Checked before the second press, so the member has seen the renewal price by the time of
  // paying: 59.99 for plan 15, 22.99 for plan 11.
  screen.getByText(planId === 15 ? /for \$59\.99 plus tax/ : /for \$22\.99 plus tax/);
  expect(screen.queryByLabelText("Maybe later")).toBeNull();
  await press("Renew now");
  expect(join).toHaveBeenCalledTimes(1);
  // The third argument of `join` is the plan.
  expect(join.mock.calls[0]?.[2]).toMatchObject({ id: planId });
  expect(store.getState().tempData).toEqual({ ccFailRenewal: "completed" });
  expect(went()).toEqual([["darire"]]);
});
