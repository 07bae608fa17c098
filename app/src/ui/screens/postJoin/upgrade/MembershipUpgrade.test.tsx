/*
 * Runs the offer with a fake server and a fake `join` operation, once as a page of the account and
 * once inside the flow after joining. The first test goes through a refusal, a second attempt and
 * the way out; the second covers a member who has nothing to be offered.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { fakeClub, later } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, Plan } from "@/types";
import { MembershipUpgrade } from "./MembershipUpgrade";

jest.mock("@/platform/remoteSvg", () => ({ RemoteSvg: () => null }));

const monthly = { id: 11, cycles: 1, credits: 1, price: 16.99, futureRenewalPlanPrice: 16.99 } as Plan;
const yearly = { id: 12, cycles: 12, credits: 12, price: 179.99, futureRenewalPlanPrice: 179.99 } as Plan;
/**
 * Without an `addressId`, so the page asks for no address before it pays and only the plan needs a
 * reply.
 */
const member = (...plans: Plan[]): Partial<Account> => ({
  policy: { type: "Member", subType: "Credit", planSet: { tracks: { 1: plans } } },
  lastPlan: monthly,
  renewalPlan: monthly,
});

test("in the account the button buys the offered plan without a confirmation, and can be pressed again after a refusal", async () => {
  fakeClub({ "GET plan/12": yearly });
  // Stays pending until the test resolves it, which holds the second purchase open.
  const purchase = later<void>();
  // The first call returns without calling `succeed`, which the page must take as a refusal. Later
  // calls report success once `purchase` is resolved.
  const join = jest
    .fn(async (...[, , , , , , , , , succeed]) => purchase.promise.then(succeed))
    .mockImplementationOnce(async () => {});
  const { store, went } = renderInApp(<MembershipUpgrade />, {
    account: member(monthly, yearly),
    operations: { join },
  });
  const renew = () => act(async () => fireEvent.press(screen.getByText("Renew now")));
  await renew();
  screen.getByText("Oops. Something went wrong.");
  await renew();
  await act(async () => purchase.resolve());
  screen.getByText("Upgraded!");
  expect(join).toHaveBeenCalledTimes(2);
  // Both attempts must carry the same arguments: the yearly plan is bought and also renewed into,
  // and no box is shipped.
  for (const [type, , plan, , , , , renewalPlan, shipBox] of join.mock.calls) {
    expect([type, plan, renewalPlan, shipBox]).toEqual(["upsell", yearly, yearly, false]);
  }
  expect(store.getState().tempData).toEqual({ postEnrollSurveyActive: true });
  fireEvent.press(screen.getByText("Next"));
  expect(went()).toEqual([["darire"]]);
});

// `offeredPlan` finds no plan of twelve cycles here, so prices, summary and button are left out
// while the link remains.
test('without a yearly plan there is only "No thanks"', () => {
  const { went } = renderInApp(<MembershipUpgrade noHeader forJoin />, { account: member(monthly) });
  expect(screen.queryByText(/charged/)).toBeNull();
  expect(screen.queryByRole("button")).toBeNull();
  fireEvent.press(screen.getByText("No thanks"));
  expect(went()).toEqual([["postJoinSurvey"]]);
});
