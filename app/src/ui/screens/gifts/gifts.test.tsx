/*
 * Renders the gift screens with a prepared account and store, and checks what a person sees, where
 * a press leads and what ends up in the state. Most tests go through renderInApp, whose went
 * function reports the navigation. The redirect test builds its own providers and navigator,
 * because it has to read the route that is current afterwards. The Keyboard spy is shared by the
 * tests that expect a refused form to give up the focus.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from "@react-navigation/native";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Keyboard } from "react-native";
import { Provider } from "react-redux";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { createAppStore } from "@/store";
import { fakeClub, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import { createPlainStack } from "@/testing/ScreenInFront";
import type { GiftPurchase } from "@/types";
import { CustomizeGiftCard } from "./CustomizeGiftCard";
import { GiftPurchaseConfirmation } from "./GiftPurchaseConfirmation";
import { GiftRedeem } from "./redeem/GiftRedeem";
import { SelectDetail } from "./SelectDetail";
import { SelectPlanExp120 } from "./SelectPlan";

// Replaces the logger with empty mocks, so that failures provoked on purpose write nothing.
jest.mock("@/services/logger", () => ({
  logger: { info: jest.fn(), warn: jest.fn(), error: jest.fn() },
}));

/**
 * A purchase with a plan already chosen. The given parts replace whole top-level entries and are
 * not merged deeply, so a test that passes its own recipient must bring a shippingAddress with it.
 */
const purchase = (given: Partial<GiftPurchase>) => ({
  giftPurchase: {
    sender: {},
    recipient: { shippingAddress: {} },
    method: null,
    plan: { id: 21, name: "3-Book", cycles: 3, credits: 3, price: 49.99 },
    promo: { code: "" },
    error: null,
    currencyCode: "USD",
    order: null,
    ...given,
  },
});

// The null currency shows that the plan step was not mounted behind the login, since its hooks
// would have set one.
it("asks a visitor to log in, and sets no currency before that", () => {
  const { store } = renderInApp(<SelectPlanExp120 />);
  expect(screen.getByText("Hey, you.")).toBeTruthy();
  expect(store.getState().giftPurchase.currencyCode).toBeNull();
});

// Each row gives the account, the entry point before, then the entry point and route expected
// after. Both start on giftEnterCode: the visitor is moved to giftEntryStart with "giftRedeem"
// remembered, while the signed-in person stays and the remembered value returns to "default".
it.each([
  ["a visitor to the sign-in, which leads back to the code", undefined, null, "giftRedeem", "giftEntryStart"],
  ["nobody who has signed in on the way", { id: 1 }, "giftRedeem", "default", "giftEnterCode"],
])("sends %s", (_case, account, entryPoint, then, route) => {
  const Stack = createPlainStack();
  const navigation = createNavigationContainerRef<ParamListBase>();
  const store = createAppStore({ entryPoint });
  render(
    <Provider store={store}>
      <AccountContext.Provider value={{ account } as AccountContextValue}>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator initialRouteName="giftEnterCode">
            <Stack.Screen name="giftEntryStart">{() => null}</Stack.Screen>
            <Stack.Screen name="giftEnterCode" component={GiftRedeem} />
          </Stack.Navigator>
        </NavigationContainer>
      </AccountContext.Provider>
    </Provider>,
  );
  expect([store.getState().entryPoint, navigation.getCurrentRoute()?.name]).toEqual([then, route]);
});

// On phones the field shows no message while it has the focus.
const dismissKeyboard = jest.spyOn(Keyboard, "dismiss");

it("tells why a gift code was refused", async () => {
  // The fake answers this one code with a 409, and the test expects the refusal's own message on
  // the screen rather than a general one.
  fakeClub({ "GET gift/OLD": new Refusal(409, "Already redeemed.") });
  renderInApp(<GiftRedeem />, { account: { policy: { type: "User" } } });
  fireEvent.changeText(screen.getByLabelText("Gift code"), "OLD");
  fireEvent.press(screen.getByText("Continue"));
  // The answer arrives asynchronously, so the text has to be awaited.
  expect(await screen.findByText("Already redeemed.")).toBeTruthy();
  expect(dismissKeyboard).toHaveBeenCalled();
});

it("shows no error for the buyer's missing e-mail address before the press", () => {
  const { went } = renderInApp(<SelectDetail />, { account: {}, state: purchase({ method: "voucher" }) });
  fireEvent.changeText(screen.getByLabelText("To"), "Jo");
  fireEvent.changeText(screen.getByLabelText("From"), "Ada");
  // Leaving the empty field must stay silent; the same message is expected only once Next has been
  // pressed.
  fireEvent(screen.getByLabelText("Recipient email"), "blur");
  expect(screen.queryByText("Please enter a valid email address.")).toBeNull();
  fireEvent.press(screen.getByText("Next"));
  expect(screen.getByText("Please enter a valid email address.")).toBeTruthy();
  expect(dismissKeyboard).toHaveBeenCalled();
  // A refused press must not navigate.
  expect(went()).toEqual([]);

  // The space in the address is deliberate: a slip of that kind must not hold the buyer up.
  fireEvent.changeText(screen.getByLabelText("Recipient email"), "ada @example.com");
  fireEvent.press(screen.getByText("Next"));
  expect(went()).toEqual([["giftBillingSummary"]]);
});

it("ignores a message that is too long, and keeps the address of a mailed card", () => {
  // The second line of the street is there to show that saving the names and the message does not
  // drop parts of the address entered on the step before.
  const shippingAddress = { street1: "1 Main St", street2: "Apt 4" };
  const { store } = renderInApp(<CustomizeGiftCard />, {
    account: { firstName: "Ada" },
    state: purchase({ method: "card", recipient: { shippingAddress, name: "Jo" } }),
  });
  const message = screen.getByLabelText("Personal message");
  fireEvent.changeText(message, "x".repeat(100));
  // One character over the limit of 100 rejects the whole change. It is not cut to fit, so the x's
  // remain and the counter stays at 0.
  fireEvent.changeText(message, "y".repeat(101));
  expect(screen.getByText("0 characters left")).toBeTruthy();
  fireEvent.press(screen.getByText("Next"));
  // No sender was stored, so "Ada" can only have come from the account's first name.
  expect(store.getState().giftPurchase).toMatchObject({
    sender: { name: "Ada" },
    recipient: { name: "Jo", message: "x".repeat(100), shippingAddress },
  });
});

/**
 * Meets every condition that the confirmation screen puts on a coupon; the rows below each spoil
 * one or leave it whole.
 */
const coupon = { type: "Gift Purchase", status: "Unused", isExpired: false } as const;
const raffle = (status: string) => ({ ui: { appFeatures: [{ feature: "Raf Challenge", status }] } as never });

// The last column lists every way on that may be visible. The beta appears once for an account
// outside it and once with isBeta set, where both cards must show and "Got it" must not.
it.each([
  ["an expired coupon", { showCoupon: true, coupons: [{ ...coupon, isExpired: true }] }, "", ["Got it"]],
  ["a coupon of an earlier gift", { showCoupon: false, coupons: [coupon] }, "", ["Got it"]],
  ["a coupon", { showCoupon: true, coupons: [coupon] }, "", ["Choose add-on"]],
  ["a beta for others", {}, "Beta", ["Got it"]],
  [
    "a beta and a coupon",
    { isBeta: true, showCoupon: true, coupons: [coupon] },
    "Beta",
    ["Choose add-on", "See all entries"],
  ],
])("thanks a member with %s", (_case, account, status, ways) => {
  renderInApp(<GiftPurchaseConfirmation />, {
    account,
    operations: { isMember: true },
    state: raffle(status),
  });
  // Filtering a fixed list checks absence as well as presence, and keeps the order independent of
  // the layout.
  const shown = ["Got it", "Choose add-on", "See all entries"].filter((text) => screen.queryByText(text));
  expect(shown).toEqual(ways);
});
