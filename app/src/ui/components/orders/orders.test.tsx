/*
 * Checks the texts of orders, both from the plain functions of `orderKinds` and as rendered by the
 * components for products, delivery and amounts. The rendered cases find things by text or
 * accessibility label, so a changed wording fails here too. Opening a carrier's page is replaced
 * by a mock, and navigation inside the app is read from `went`.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { browser } from "@/platform/browser";
import { renderInApp } from "@/testing/renderInApp";
import type { OrderProduct, OrderTransaction } from "@/types";
import { BoxDetail } from "./BoxDetail";
import { DeliveryStatus } from "./DeliveryStatus";
import { OrderSummary } from "./OrderSummary";
import { orderRowLabel, orderTitle } from "./orderKinds";

// The mock returns a resolved promise, so code that waits for the page or chains on it goes on as
// usual.
jest.mock("@/platform/browser", () => ({ browser: { open: jest.fn().mockResolvedValue(undefined) } }));

// Each row holds a type, its transaction, the row label and the page title. The title ignores the
// transaction, so a skipped box is still titled "May box". The last row is a name that every
// object inherits, which must not be found in the table.
test.each<[string, OrderTransaction, string, string]>([
  ["box", { type: "Shipment" }, "Box", "May box"],
  ["box", { type: "Skip" }, "Skipped box", "May box"],
  ["box", { type: "No Renewal" }, "Box", "May box"],
  ["renewal", { type: "No Renewal" }, "No renewal", "Renewal"],
  ["rejoin", {}, "Membership rejoin", "Membership enrollment"],
  ["litMagShipment", {}, "Quillet", "June QUILLET"],
  ["toString", {}, "", ""],
])("a %s of %j reads %j, and %j on its own page", (type, transaction, label, title) => {
  expect(orderRowLabel(type, transaction)).toBe(label);
  expect(orderTitle({ type, label: "May" }, "June")).toBe(title);
});

const goods: OrderProduct = { id: 2, title: "Mug", productType: "swag", boxType: "Addon", price: "$25.00" };
const book: OrderProduct = {
  id: 1,
  title: "Salt",
  productType: "book",
  boxType: "Selection",
  price: "$17.99",
};

test("a line shows what was paid, and for goods the former price", () => {
  // The goods cost "$0.00" now, which must still count as a promotional price: the former $25.00
  // is expected beside it.
  const products = [
    { ...goods, promoPrice: "$0.00" },
    { ...book, promoPrice: "$9.99" },
  ];
  const { rerender } = renderInApp(<BoxDetail products={products} />);
  expect(screen.getByText("$9.99")).toBeTruthy();
  expect(screen.queryByText("$17.99")).toBeNull();
  expect(screen.getByLabelText("Was $25.00")).toBeTruthy();

  // With `alt` the book names its former price as well, which the first render left out.
  rerender(<BoxDetail alt products={products} />);
  expect(screen.getByLabelText("Was $17.99")).toBeTruthy();
});

test("a delayed audiobook says when it comes, and a carrier's page opens without a sign-in", () => {
  // The message is a tree of nodes, and its text must come out of the nested child.
  const message = [{ nodeType: "p", children: [{ nodeType: "TEXT", text: "Out on May 9." }] }];
  const { went } = renderInApp(
    <DeliveryStatus
      isAudiobook
      delayMessage={message}
      trackingNumber="1"
      trackingLink="https://post.example/1"
    />,
  );
  expect(screen.getByText("Out on May 9.")).toBeTruthy();
  fireEvent.press(screen.getByText("Track order"));
  expect(browser.open).toHaveBeenCalledWith("https://post.example/1");
  fireEvent.press(screen.getByText("View in library"));
  // One entry in all: the carrier's page went through the browser and left no navigation behind.
  expect(went()).toEqual([["listen"]]);
});

test("amounts have thousands separators, also when a fee comes as text; a missing total is $0.00", () => {
  renderInApp(<OrderSummary subtotal="10.00" additionalFees={[{ feeName: "Tariff", amount: "1234.5" }]} />);
  expect(screen.getByText("$1,234.50")).toBeTruthy();
  // Neither amount passed in is zero, so both of these stand for values that were left out.
  expect(screen.getAllByText("$0.00")).toHaveLength(2);
});
