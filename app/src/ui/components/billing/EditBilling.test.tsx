/*
 * Tests the payment editor, and the billing form around it, against a fake club and fake account
 * operations. `show` opens the editor and waits for its first reads; the helpers then type and
 * save as a user would. The cases cover both processors, the renewal that follows a saved card,
 * price changes, and retries after a failure.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { BraintreeBridge } from "@/platform/nativeBridges";
import { ExperimentsContext } from "@/providers/ExperimentsProvider";
import { fakeClub, later } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, Plan } from "@/types";
import { BillingForm } from "./BillingForm";
import { EditBilling } from "./EditBilling";

// The automatic mock keeps the failures that these tests provoke out of the real logger.
jest.mock("@/services/logger");

const invalidCard = "Oops! Please enter valid credit card information and try again.";
const monthly = { id: 11, name: "Monthly", cycles: 1, credits: 1, price: 16.99, renewalPlanId: 12 } as Plan;
/**
 * A member whose renewal failed on the card, so that saving a new one also has to renew the
 * membership.
 */
const failed: Partial<Account> = {
  email: "odette@example.com",
  policy: { type: "Rejoin", subType: "CC Fail" },
  renewalPlan: monthly,
};
/**
 * An account that carries a payment method of this shape gets the Stripe fields in the tests
 * below; the others get the Braintree ones.
 */
const stripeCard = { id: "pm_1", card: { brand: "visa", last4: "0341" } };

/**
 * `operations` replaces single account operations, and `variant` is the answer to whichever
 * experiment is asked for.
 */
const show = async (account: Partial<Account>, operations: Record<string, jest.Mock> = {}, variant = 0) => {
  const closeAction = jest.fn();
  // The zip code in the tax path must match the one that the fill helpers type.
  const club = fakeClub({
    "GET svc/commerce/token": "token",
    "GET svc/commerce/ziptax/12180": 0.08,
    "GET svc/commerce/stripePublishableKey": "pk",
    "POST svc/commerce/stripeToken": { clientSecret: "pi_1_secret" },
    "POST svc/commerce/stripeUpdatePaymentMethod": {},
    "GET plan/11": monthly,
    "GET plan/12": { id: 12 },
  });
  renderInApp(
    <ExperimentsContext value={{ getExperimentById: () => ({ variant }) } as never}>
      <EditBilling closeAction={closeAction} />
    </ExperimentsContext>,
    { account, operations },
  );
  // Lets the reads that begin on mounting finish before a test types or presses.
  await act(async () => {});
  return { club, closeAction };
};

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/** All at once, as a phone fills in a card that it knows. */
const fillCard = (number = "4242424242424242") =>
  act(() => {
    // Inside one `act` no render comes between the four changes. An edit based on the last
    // rendered texts would lose the edits before it.
    type("Credit card number", number);
    type("Expiration date", "0445");
    type("CVV", "123");
    type("Zip code", "12180");
  });
/**
 * The Stripe fields have labels of their own, and here the date is typed with its slash.
 */
const fillStripeCard = () => {
  type("Card number", "4242424242424242");
  type("Expiration date", "04/45");
  type("CVC", "123");
  type("Zip code", "12180");
};
const save = () => act(async () => fireEvent.press(screen.getByLabelText("Save")));

it("saves the card, renews the membership with it, then closes", async () => {
  const submit = jest.spyOn(BraintreeBridge, "submit");
  // The first attempt takes undefined and is refused, the second gets a card.
  const answers = [undefined, { cardType: "Visa", last4: "4242", nonce: "n" }];
  const addPaymentMethod = jest.fn(async (_card, succeed, refuse) => {
    const card = answers.shift();
    if (card) succeed();
    else refuse("Declined by the bank");
    return card;
  });
  // Held open so that the test can look at the window while the renewal is still running.
  const renewal = later<void>();
  // The empty slots skip the arguments before the success callback, which is called once the
  // renewal resolves.
  const join = jest.fn((...[, , , , , , , , , succeed]) => renewal.promise.then(succeed));
  const { closeAction } = await show(failed, { addPaymentMethod, join });
  // Half of the digits come from an Arabic keyboard, half from a Persian one.
  fillCard("٤٢٤٢٤٢٤٢۴۲۴۲۴۲۴۲");
  await save();
  // The bank's own words are replaced by the general message about the card.
  screen.getByText(invalidCard);
  await save();
  expect(screen.queryByText(invalidCard)).toBeNull();
  // Both digit scripts arrive as ASCII, and "0445" is split into month "4" and year "2045".
  expect(submit.mock.calls[0]?.[0]).toEqual({
    clientToken: "token",
    paymentInfo: {
      number: "4242424242424242",
      expirationMonth: "4",
      expirationYear: "2045",
      cvv: "123",
      postalCode: "12180",
    },
  });
  // The card is saved by now, but the window has to wait for the renewal.
  expect(closeAction).not.toHaveBeenCalled();
  await act(async () => renewal.resolve());
  expect(closeAction).toHaveBeenCalledTimes(1);
  expect(join).toHaveBeenCalledTimes(1);
  // The nonce "n" comes from the saved card, and plan 12 is the monthly plan's `renewalPlanId`,
  // read from the club.
  expect(join.mock.calls[0]?.slice(0, 8)).toEqual([
    "rejoin",
    expect.anything(),
    monthly,
    "n",
    null,
    null,
    null,
    { id: 12 },
  ]);
});

it("names the new price of a renewal, which the window doesn't show, and charges nothing yet", async () => {
  const join = jest.fn((...[, , , , , , , , , succeed]) => succeed());
  const addPaymentMethod = jest.fn(async () => ({ last4: "4242", nonce: "n" }));
  const { club, closeAction } = await show(failed, { addPaymentMethod, join });
  // Changed after the window has opened, so it still shows $16.99 when the club asks for $19.99.
  club.answer({ "GET plan/11": { ...monthly, price: 19.99 } });
  fillCard();
  await save();
  await screen.findByText("Your renewal now costs $19.99 plus tax. Please confirm it.");
  // The first press only names the new price; the second one confirms it, saves the card and
  // renews.
  expect(addPaymentMethod).not.toHaveBeenCalled();
  await save();
  expect(join).toHaveBeenCalledTimes(1);
  expect(closeAction).toHaveBeenCalledTimes(1);
});

it("names one price in the summary and in the terms, for a member without a renewal plan", async () => {
  const quarterly = { id: 14, name: "Three months", cycles: 3, credits: 3, price: 49.99 } as Plan;
  // The monthly plan stands first in the track. Taking the first plan instead of the last one held
  // would give $16.99 in the summary or in the terms.
  const policy = { ...failed.policy, planSet: { id: 7, tracks: { 1: [monthly, quarterly] } } };
  const account = { ...failed, policy, renewalPlan: null, lastPlan: quarterly } as Partial<Account>;
  await show(account, {}, 1);
  screen.getByText("3 credit plan");
  screen.getByText(/You will be renewed today for \$49\.99 plus tax\./);
});

it("shows what the tokenizer says, and can be pressed again", async () => {
  // Rejects a single call, so the second press gets through to the usual bridge.
  jest.spyOn(BraintreeBridge, "submit").mockRejectedValueOnce(new Error("No connection to the bank"));
  const addPaymentMethod = jest.fn(async () => ({ last4: "4242" }));
  const { closeAction } = await show({}, { addPaymentMethod });
  fillCard();
  await save();
  screen.getByText("No connection to the bank");
  await save();
  expect(closeAction).toHaveBeenCalledTimes(1);
});

it("saves a Stripe card for the renewal's price, and after a failure again with the same client secret", async () => {
  const getPaymentMethod = jest.fn(async () => stripeCard);
  const setAccount = jest.fn();
  const { club, closeAction } = await show(
    { ...failed, policy: undefined, paymentMethod: stripeCard },
    { getPaymentMethod, setAccount },
  );
  // The amount is the renewal plan's price, requested before a card has been typed.
  expect(club.log).toContainEqual({
    request: "POST svc/commerce/stripeToken",
    body: { currency: "usd", amount: 16.99 },
  });
  fillStripeCard();
  // The rejected promise makes this one request fail; the user sees a general message instead of
  // "Lost".
  club.answer({ "POST svc/commerce/stripeUpdatePaymentMethod": Promise.reject(new Error("Lost")) });
  await save();
  screen.getByText("Failed to save payment method");
  club.answer({ "POST svc/commerce/stripeUpdatePaymentMethod": {} });
  await save();
  expect(closeAction).toHaveBeenCalledTimes(1);
  // One request for two attempts shows that the retry used the client secret it already had.
  expect(club.count("POST svc/commerce/stripeToken")).toBe(1);
  expect(setAccount).toHaveBeenCalledWith({ paymentMethod: stripeCard });
});

it("takes another card from a member whose gift has no plan after it", async () => {
  // The account has no `renewalPlan`, and this must not keep the card from being saved.
  const lastPlan = { id: 21, cycles: 3, price: 49.99 } as Plan;
  const account = {
    policy: { type: "Member", subType: "Gift" },
    lastPlan,
    paymentMethod: stripeCard,
  } as const;
  const operations = { getPaymentMethod: jest.fn(async () => stripeCard), setAccount: jest.fn() };
  const { closeAction } = await show(account, operations);
  fillStripeCard();
  await save();
  expect(closeAction).toHaveBeenCalledTimes(1);
});

it("shows the saved card until another one is wanted, and flags what is missing of a first one", async () => {
  // Only the token has an answer, as the form needs no plan or tax here.
  fakeClub({ "GET svc/commerce/token": "token" });
  const nextAction = jest.fn();
  const form = <BillingForm showButton nextAction={nextAction} />;
  const submit = () => act(async () => fireEvent.press(screen.getByText("Submit")));
  const { unmount } = renderInApp(form, {
    account: { paymentMethod: stripeCard },
    operations: { getPaymentMethod: async () => stripeCard },
  });
  await act(async () => {});
  screen.getByLabelText("visa ending in 0341");
  // Keeping the saved card goes on to the next step without a request to store one.
  await submit();
  expect(nextAction).toHaveBeenCalledTimes(1);
  unmount();

  // Null says that there is no card, so the fields appear in its place.
  renderInApp(form, { account: {}, operations: { getPaymentMethod: async () => null } });
  await act(async () => {});
  await submit();
  for (const text of [invalidCard, "Please enter a valid CVV number.", "Please enter a valid zipcode."])
    screen.getByText(text);
  // Editing one field clears the flags of the others: the zip code is still empty, but is no
  // longer marked.
  type("CVV", "1");
  expect(screen.queryByText("Please enter a valid zipcode.")).toBeNull();
  // Still the one call from the first form, so the incomplete card didn't lead on.
  expect(nextAction).toHaveBeenCalledTimes(1);
});
