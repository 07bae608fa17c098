/*
 * Drives the code field as a member would, by typing and pressing its button, and checks the
 * requests sent, the button's wording and the promo left in the store. The fake club answers by
 * path, so the plan's id and the encoded code must match for an answer to arrive. Both flows, join
 * and gift, are covered, since they keep their codes and errors in different slices.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { Keyboard } from "react-native";
import { device } from "@/platform/device";
import { setGiftPlan } from "@/store/actions";
import { fakeClub, later } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, Plan } from "@/types";
import { PromoCodeInput } from "./PromoCodeInput";

/**
 * Only the id matters here: it becomes the last part of the path, as in "promo/NOPE/11".
 */
const plan = { id: 11 } as Plan;
const draw = (props: Partial<ComponentProps<typeof PromoCodeInput>> = {}, account?: Partial<Account>) =>
  renderInApp(<PromoCodeInput type="enroll" enrollPlan={plan} {...props} />, { account });
const type = (text: string) => fireEvent.changeText(screen.getByLabelText("Promo code"), text);

// Both rows must end in countryCode=CA. The account's country wins over the device's, and the
// device's counts only when there is no account to ask.
test.each([
  ["a Canadian with an American device", "US", { countryCode: "CA" }],
  ["a visitor with a Canadian device", "CA", undefined],
])("a code of %s is sent once, in capitals, and priced for Canada", async (_who, country, account) => {
  jest.spyOn(device, "country").mockReturnValue(country);
  // The answer is held back so that the progress bar can be seen before the request completes.
  const answer = later();
  const club = fakeClub({ "GET promo/TEN%3F/11": answer.promise, "GET quote/subscription": { lines: {} } });
  const { store } = draw({}, account);
  expect(screen.getByRole("button", { name: "Apply", disabled: true })).toBeOnTheScreen();
  type("ten?");
  fireEvent.press(screen.getByText("Apply"));
  expect(screen.getByRole("progressbar")).toBeOnTheScreen();
  await act(async () => answer.resolve({ id: 33, code: "TEN?" }));
  expect(await screen.findByText("Apply")).toBeOnTheScreen();
  expect(club.log.map(({ request }) => request)).toEqual([
    "GET promo/TEN%3F/11?trackId=1",
    "GET quote/subscription?planId=11&promoId=33&countryCode=CA",
  ]);
  expect(store.getState().promo.promo).toEqual({ id: 33, code: "TEN?" });
});

// The code becomes a segment of the request's path, where ".." would mean the parent path. That
// code is therefore refused with no request at all, yet with the same message.
test.each([
  ["enroll", "nope", 1],
  ["gift", "nope", 1],
  ["gift", "..", 0],
] as const)("an invalid %s code %p is told until the member types again", async (flow, code, requests) => {
  const club = fakeClub({ "GET promo/NOPE/11": null });
  const dismissKeyboard = jest.spyOn(Keyboard, "dismiss");
  const { store } = draw({ type: flow });
  // The plan must be set before typing: a new gift plan refills the field from the store and would
  // wipe the typed text.
  act(() => void store.dispatch(setGiftPlan(plan)));
  type(code);
  fireEvent.press(screen.getByText("Apply"));
  expect(await screen.findByText("Please enter a valid promo code.")).toBeOnTheScreen();
  expect(screen.getByRole("button", { name: "Remove" })).toBeOnTheScreen();
  expect(club.log).toHaveLength(requests);
  // On phones the field shows no message while it has the focus.
  expect(dismissKeyboard).toHaveBeenCalled();
  // One more character clears the error, and with it the reason for the button to read "Remove".
  type(`${code}x`);
  expect(screen.queryByText("Please enter a valid promo code.")).toBeNull();
  expect(screen.getByText("Apply")).toBeOnTheScreen();
});

test("a field that is opened again has forgotten what was refused", async () => {
  fakeClub({ "GET promo/NOPE/11": null });
  const { rerender } = draw();
  type("nope");
  fireEvent.press(screen.getByText("Apply"));
  await screen.findByText("Please enter a valid promo code.");
  // A new key makes React mount a fresh field while the store, with the refusal in it, stays the
  // same. The message must go because the field clears old errors when it mounts.
  rerender(<PromoCodeInput key="again" type="enroll" enrollPlan={plan} />);
  expect(screen.queryByText("Please enter a valid promo code.")).toBeNull();
  expect(screen.getByText("Apply")).toBeOnTheScreen();
});

test("an applied gift code follows the member to another gift plan and can be removed", async () => {
  fakeClub({ "GET promo/TEN/11": { id: 33, code: "TEN" }, "GET quote/subscription": { lines: {} } });
  const { store } = draw({ type: "gift" });
  act(() => void store.dispatch(setGiftPlan(plan)));
  type("ten");
  fireEvent.press(screen.getByText("Apply"));
  expect(await screen.findByText("Remove")).toBeOnTheScreen();
  act(() => void store.dispatch(setGiftPlan({ ...plan, id: 12 })));
  // The member typed "ten", so the capitals show that the value was read back from the store when
  // the plan's id changed from 11 to 12.
  expect(screen.getByLabelText("Promo code")).toHaveProp("value", "TEN");
  fireEvent.press(await screen.findByText("Remove"));
  expect(screen.getByLabelText("Promo code")).toHaveProp("value", "");
  expect(store.getState().giftPurchase.promo).toEqual({ code: "", error: null });
});
