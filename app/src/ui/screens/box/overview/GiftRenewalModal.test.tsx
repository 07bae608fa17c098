/*
 * Renders the modal through the app's test harness with a gift account, a country and an offer
 * status, then checks the promised reward and what each way of closing leaves in `tempData`. Fake
 * timers let the test stand on both sides of the opening delay without waiting.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { renderInApp } from "@/testing/renderInApp";
import type { Account } from "@/types";
import { GiftRenewalModal } from "./GiftRenewalModal";

const draw = (countryCode: string, status: string) =>
  renderInApp(
    <GiftRenewalModal
      showGiftRenewModal
      account={{ id: 1, countryCode, policy: { type: "Member", subType: "Gift" } } as Account}
    />,
    {
      state: {
        ui: { appFeatures: [{ feature: "G2M Offer", status }] },
        tempData: { giftConvert: "started" },
      } as never,
    },
  );

test.each([
  ["US", "Active", "first month for $5 when"],
  ["CA", "Active", "first month for $9.99 when"],
  ["US", "Beta", "free book credit when"],
])("a gift member in %s, with the offer %s, is promised the %s it ends", (country, status, promise) => {
  jest.useFakeTimers();
  const { store } = draw(country, status);
  expect(screen.queryByText("Never want this to end?")).toBeNull();
  act(() => jest.advanceTimersByTime(1000));
  // A bare dollar sign is an end anchor in a pattern, so "$5" has to become "\$5" before it can
  // match the copy.
  expect(screen.getByText(new RegExp(promise.replace("$", "\\$")))).toBeOnTheScreen();
  // A close request from the platform leaves `tempData` as it was, while the Close button below
  // empties it.
  fireEvent(screen.getByLabelText("PageModal"), "requestClose");
  expect(store.getState().tempData).toEqual({ giftConvert: "started" });
  fireEvent.press(screen.getByLabelText("Close"));
  expect(screen.queryByText("Never want this to end?")).toBeNull();
  expect(store.getState().tempData).toEqual({});
  jest.useRealTimers();
});
