/*
 * Checks the shipping detail page and the order receipt against one shared shipment. Several
 * assertions concern order, so the visible text is gathered into a single string and matched with
 * patterns that span it. The receipt runs as a table of cases: whole, without a card and without
 * any status.
 */
import { screen } from "@testing-library/react-native";
import { renderInApp } from "@/testing/renderInApp";
import type { Cycle, ShippingStatus } from "@/types";
import { BoxOrderSummary } from "./BoxOrderSummary";
import { TrackPackage } from "./TrackPackage";

jest.mock("@/platform/remoteSvg", () => ({ RemoteSvg: () => null }));

const currentCycle = { id: 120, label: "June", description: "June 2025" } as Cycle;
/**
 * There is a tracking number but no link, which is the case where the tracking line must stay
 * away. The amounts add up: 25 + 2.5 + 2 = 29.5.
 */
const shippingStatus: ShippingStatus = {
  trackingNumber: "1Z9",
  shippingAddress: {
    street1: "18 Orchard Street",
    street2: "Apt 2",
    city: "Troy",
    state: "NY",
    zip: "12180",
  },
  statusHistory: {
    received: { actionDate: "2025-06-03T15:05:00.000Z", messageHeader: "Received" },
    shipped: { actionDate: "2025-06-05T00:30:00.000Z", messageHeader: "Shipped" },
  },
  orderDetail: {
    orderId: 90120,
    transactionDate: "2025-06-03T22:15:00.000Z",
    summary: { subtotal: 25, tax: 2, total: 29.5 },
    additionalFees: [{ feeName: "Handling", amount: 2.5 }],
    payment: { id: 5, method: { cardType: "Visa", last4: "4242" } },
  },
};

/**
 * JSX can split one sentence into nested arrays of children, so these are flattened first. Numbers
 * and elements are dropped, and the remaining strings keep their order on the screen.
 */
const texts = () =>
  screen
    .getAllByText(/./)
    .map((text) => text.props.children)
    .flat(9)
    .filter((part) => typeof part === "string")
    .join(" ");

test("a parcel's events come latest first, in the club's time", () => {
  const close = () => {};
  const { rerender } = renderInApp(
    <TrackPackage shippingStatus={shippingStatus} currentCycle={currentCycle} closeAction={close} />,
  );
  expect(screen.getByText("Placed On Jun 03, 2025")).toBeOnTheScreen();
  // The history lists "received" first, so this proves the sorting. It also proves the time zone:
  // 00:30 UTC on June 5 would still be June 4 on an American clock.
  expect(texts()).toMatch(/Jun 5, 2025.*12:30 AM.*Jun 3, 2025.*3:05 PM/);
  expect(screen.queryByText(/TRACKING/)).toBeNull();
  // An empty status must leave the page standing with its title alone.
  rerender(<TrackPackage shippingStatus={{}} closeAction={close} />);
  expect(screen.getByText("Shipping detail")).toBeOnTheScreen();
});

// Each row gives a name, the status, texts that must appear and a pattern that must not. The first
// row's pattern catches missing values that leak into the copy.
test.each<[string, ShippingStatus | undefined, string[], RegExp]>([
  [
    "whole",
    shippingStatus,
    ["June 2025 box", "18 Orchard Street, Apt 2", "$25.00", "$2.5", "$2.00", "$29.50", "PAYMENT METHOD"],
    /undefined|NaN/,
  ],
  ["without a card", { orderDetail: { ...shippingStatus.orderDetail, payment: {} } }, ["$25.00"], /PAYMENT/],
  ["without anything", undefined, ["Box summary"], /Placed|Subtotal|Address/],
])("the receipt %s", (_name, status, shown, missing) => {
  // Listed on purpose in an order other than the expected one: the book comes last here but first
  // on the receipt. The tote has both a price and a promotional price, and both have to be
  // printed.
  const products = [
    { id: 2, title: "Tote", price: "$20.00", promoPrice: "$0.00", productType: "swag", boxType: "Swag" },
    { id: 3, title: "Mug", price: "$9.00", productType: "swag", boxType: "Swag" },
    { id: 1, title: "The Salt Road", creditApplied: true, productType: "book", boxType: "Selection" },
  ];
  renderInApp(<BoxOrderSummary />, {
    state: {
      store: { currentCycle },
      shippingStatus: { status },
      accountHistory: { newOrderHistory: [["120", { box: { products } }]], orderHistoryDetail: null },
    } as never,
  });
  for (const text of shown) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(texts()).not.toMatch(missing);
  // The book shows a credit instead of money, the mug comes before the tote, and the promotional
  // "$0.00" precedes the full "$20.00".
  expect(texts()).toMatch(/The Salt Road.*1 credit.*Mug.*Tote.*\$0\.00.*\$20\.00/);
});
