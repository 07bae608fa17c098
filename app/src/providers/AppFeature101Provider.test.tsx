/*
 * Checks that the referral offer follows the signed-in member and is hidden after a failed card. A
 * small component prints the two values from the context as text, which the tests then look for.
 * `draw` renders the first member and returns a function that switches to another account in the
 * same tree, so the provider keeps its state between members.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { accountApi } from "@/api/accountApi";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { AppFeature101Provider, useAppFeature101 } from "@/providers/AppFeature101Provider";
import { signedInMember } from "@/services/account/signedInMember";
import { createAppStore } from "@/store";
import { setAppFeatures } from "@/store/actions";
import { switchedOn } from "@/testing/switchedOn";
import type { Account } from "@/types";

// Jest hoists this above the imports, so the provider gets the mocked endpoint too.
jest.mock("@/api/accountApi", () => ({ accountApi: { getRafSkipRenewalOfferData: jest.fn() } }));
const read = accountApi.getRafSkipRenewalOfferData as unknown as jest.Mock;

const Offer = () => {
  const { showRafSkipRenewalOfferFeature101, hasEarnedRafSkipRenewalOffer } = useAppFeature101();
  return <Text>{`shown ${showRafSkipRenewalOfferFeature101}, earned ${hasEarnedRafSkipRenewalOffer}`}</Text>;
};

const member = (id: number, subType?: "CC Fail"): Account => ({ id, policy: { type: "Member", subType } });

const draw = () => {
  const store = createAppStore();
  store.dispatch(setAppFeatures([switchedOn("RAF Skip Renewal Offer")]));
  const tree = (account: Account | null) => (
    <Provider store={store}>
      <AccountContext.Provider value={{ account } as AccountContextValue}>
        <AppFeature101Provider>
          <Offer />
        </AppFeature101Provider>
      </AccountContext.Provider>
    </Provider>
  );
  // The signed-in member is set before the first render, so that the provider starts with member 1
  // on both sides: here and in the account context.
  signedInMember.change(1);
  const { rerender } = render(tree(member(1)));
  return (account: Account | null) => {
    // Changes the member first and the account after, inside `act` so that resulting updates are
    // applied before the new render.
    act(() => signedInMember.change(account?.id));
    rerender(tree(account));
  };
};

test("one member's earned offer never shows for the next", async () => {
  read.mockResolvedValueOnce({ hasEarnedRafSkipRenewalOffer: true });
  const hold = draw();
  expect(await screen.findByText("shown true, earned true")).toBeTruthy();

  // The promise's executor runs at once, so `answerLate` is the real resolver as soon as the next
  // statement is done.
  let answerLate: (offer: object) => void = () => {};
  // The next read stays pending, and those after it get null, which the provider treats as a
  // failure. An "earned true" could thus come only from old content or the late answer.
  read.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve))).mockResolvedValue(null);
  hold(null);
  expect(screen.getByText("shown true, earned false")).toBeTruthy();
  hold(member(2));
  hold(member(3));
  // The pending read is answered after member 3 has taken over, and must change nothing on the
  // screen.
  await act(async () => answerLate({ hasEarnedRafSkipRenewalOffer: true }));
  expect(screen.getByText("shown true, earned false")).toBeTruthy();
});

test("a member whose card failed doesn't see the referral offer", async () => {
  const hold = draw();
  // The id stays 1, so only the subtype can hide the offer.
  hold(member(1, "CC Fail"));
  expect(await screen.findByText("shown false, earned false")).toBeTruthy();
});
