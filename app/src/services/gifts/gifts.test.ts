/*
 * Checks the money and the request of a gift order. The first tests run `giftAmounts` on prices,
 * promotions and tax rates; the last one builds requests from a shared account and purchase, and
 * varies the card, theme and address to see which value wins.
 */
import type { Account, GiftPurchase, Promo } from "@/types";
import { giftAmounts } from "./giftAmounts";
import { giftPurchaseRequest } from "./giftRequest";

/**
 * The id matters: without one, `giftAmounts` ignores the promotion and charges the full price, as
 * it does for `none`.
 */
const promo = (adjustmentType: Promo["adjustmentType"], value: number): Promo => ({
  id: 3,
  adjustmentType,
  value,
});
const none = { code: "" };

// With 20% off, $50 becomes 4000 cents, and 8% of that is $3.20. A multiplier of 1 means a known
// tax of zero, so amounts appear instead of dashes.
test.each<[string, Promo, number | undefined, object]>([
  ["a rate", none, 0.08, { subtotal: "$50", tax: "$4.00", total: "$54.00" }],
  ["a multiplier", none, 1.08, { tax: "$4.00", total: "$54.00" }],
  ["a place without tax", none, 1, { tax: "$0.00", total: "$50.00" }],
  ["no rate", none, undefined, { tax: "----", total: "----" }],
  ["a fraction off", promo("Percent Off", 0.2), 0.08, { discount: "-$10.00", tax: "$3.20" }],
  ["a fixed price", promo("Fixed Price", 30), 0.08, { discount: "-$20.00", total: "$32.40" }],
  ["more off than it costs", promo("Fixed Off", 60), 0.08, { discount: "-$50.00", total: "$0.00" }],
])("the amounts of a gift of $50 with %s", (_case, applied, rate, expected) => {
  expect(giftAmounts(50, applied, rate)).toMatchObject(expected);
});

test("half a cent of tax is rounded up", () => {
  // 5% of $49.90 is $2.495, which has to become 250 cents; 4990 + 250 gives $52.40.
  expect(giftAmounts(49.9, none, 0.05)).toMatchObject({ tax: "$2.50", total: "$52.40" });
});

const account = {
  id: 1,
  firstName: "Ada",
  email: "ada@example.com",
  address: { zip: "12180" },
} as Account;
/**
 * The shipping address is empty but present, so the request still gets a delivery address, holding
 * just the recipient's name.
 */
const purchase = {
  sender: { name: "A. Reader" },
  recipient: { name: "Jo", email: "jo@example.com", shippingAddress: {} },
  plan: { id: 21 },
  method: "email",
  promo: none,
  currencyCode: "USD",
} as GiftPurchase;

test("the order holds what the buyer has entered, and of a promotion its code", () => {
  const order = giftPurchaseRequest(purchase, account, { last4: "4242" }, { id: 1, giftStyle: "classic" });
  // The round trip through JSON drops the undefined message and delivery date, as sending the
  // request as JSON would.
  expect(JSON.parse(JSON.stringify(order))).toEqual({
    gift: {
      giverName: "A. Reader",
      giverEmail: "ada@example.com",
      recipientName: "Jo",
      recipientEmail: "jo@example.com",
      plan: { id: 21 },
      deliveryMethod: "email",
      deliveryAddress: { name: "Jo" },
      giftStyle: "generic",
    },
    payment: { nonce: null, token: null },
    zipcode: "12180",
    trackId: 1,
    currencyCode: "USD",
  });

  const card = { token: "t1", billingAddress: { postalCode: "10001" } };
  const withPromo = { ...purchase, promo: { id: 36, code: "GIFT20" } };
  const theme = { id: 4, giftStyle: "holiday" };
  // The account now has a saved card, whose postal code goes before the member's own 12180.
  expect(giftPurchaseRequest(withPromo, { ...account, paymentMethod: card }, card, theme)).toMatchObject({
    gift: { giftStyle: "holiday", promo: "GIFT20" },
    payment: { token: "t1" },
    zipcode: "10001",
  });
  // A card saved with the order: the member's own postal code comes first.
  expect(giftPurchaseRequest(purchase, account, card).zipcode).toBe("12180");
  expect(giftPurchaseRequest(purchase, { ...account, address: undefined }, card).zipcode).toBe("10001");
});
