/*
 * Checks the cost summary against a fixed quote and account, and then against a quote request that
 * stalls and fails. The first test switches one mounted summary from pending to editable; the
 * second moves fake time forward to see when the price is requested again.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { refreshQuote } from "@/store/operations/quote";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, Quote } from "@/types";
import { BoxCartSummary } from "./BoxCartSummary";

jest.mock("@/platform/remoteSvg", () => ({ RemoteSvg: () => null }));

/**
 * The price follows from the length of the text: "Tax" costs $3.00 and "Total" $5.00.
 */
const line = (description: string) => ({ description, price: `$${description.length}.00` });
/**
 * The keys are not in display order, so the expected order can't come from the object itself.
 * "Products" is among them but must not show up.
 */
const shipment: Quote = {
  lines: {
    products: line("Products"),
    total: line("Total"),
    tax: line("Tax"),
    giftWrap: line("Gift wrap"),
    subtotal: line("Subtotal"),
    shipping: line("Shipping fee"),
    additionalFees: [line("Handling"), line("Carbon")],
  },
};
const account: Partial<Account> = {
  firstName: "Robin",
  lastName: "Ashdown",
  address: { id: 1, street1: "18 Orchard Street", street2: "Apt 2", city: "Troy", state: "NY", zip: "12180" },
  paymentMethod: { card: { brand: "Visa", last4: "4242" } },
};

test("shows the quote in its order, the card and the address; nothing opens while the box ships", () => {
  const draw = (isPendingShip: boolean) => (
    <BoxCartSummary box={{}} quote={{ shipment }} isPendingShip={isPendingShip} />
  );
  const { rerender } = renderInApp(draw(true), { account });
  // Matches a capital followed by small letters and spaces only, which leaves out prices and
  // "Robin Ashdown". Labels such as "Payment method" match as well, hence the slice to the 7 quote
  // lines.
  const labels = screen.getAllByText(/^[A-Z][a-z ]+$/).flatMap((text) => text.props.children);
  expect(labels.slice(0, 7)).toEqual([
    "Subtotal",
    "Handling",
    "Carbon",
    "Shipping fee",
    "Tax",
    "Total",
    "Gift wrap",
  ]);
  for (const text of ["Robin Ashdown", "18 Orchard Street, Apt 2", "Troy, NY 12180", "••• 4242"]) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  // A pending shipment leaves the link without a handler, so this press must do nothing.
  fireEvent.press(screen.getByText("Change"));
  expect(screen.queryByText("Edit payment method")).toBeNull();
  rerender(draw(false));
  fireEvent.press(screen.getByText("Edit"));
  expect(screen.getByText("Edit shipping address")).toBeOnTheScreen();
});

test("waits for a slow price, and requests a lost one again", async () => {
  jest.useFakeTimers();
  const slow = later();
  const club = fakeClub({ "GET quote/shipment": slow.promise });
  const { store } = renderInApp(<BoxCartSummary box={{}} quote={{ shipment: null }} isPendingShip={false} />);
  // The dispatch is not awaited, because its request stays open until slow is resolved further
  // down.
  await act(async () => void store.dispatch(refreshQuote()));
  await act(async () => jest.advanceTimersByTimeAsync(5000));
  // Five seconds of waiting must not start a second request while the first is unanswered.
  expect(club.count("GET quote/shipment")).toBe(1);
  // Only this failure makes a repeat due; the 8 seconds after it are enough for the second
  // request.
  await act(async () => slow.resolve(new Refusal(500, "No quote.")));
  await act(async () => jest.advanceTimersByTimeAsync(8000));
  expect(club.count("GET quote/shipment")).toBe(2);
  jest.useRealTimers();
});
