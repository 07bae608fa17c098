/*
 * Checks the price texts and the spare credit rule as plain functions, without rendering. The
 * builders make accounts, quotes and lines that differ from a common member in a few fields, and
 * `price` turns a result into one readable text. The rows then pair that text with the expected
 * one, grouped by kind of line.
 */
import type { Account, BoxItem, Policy, QuoteLines } from "@/types";
import { getLinePrices, hasSpareCredit } from "./boxLineRules";

type Facts = Parameters<typeof getLinePrices>[0];

/**
 * Only the plan with one cycle supplies the price of a pick, so 17.99 turns up in the rows below
 * and 170 does not.
 */
const policy: Policy = {
  type: "Member",
  addOnPrice: 14.99,
  cadAddOnPrice: 19.99,
  discountAddOnPrice: 9.99,
  planSet: {
    tracks: {
      1: [
        { id: 1, name: "Monthly", cycles: 1, credits: 1, price: 15, futureRenewalPlanPrice: 17.99 },
        { id: 2, name: "Yearly", cycles: 12, credits: 12, price: 150, futureRenewalPlanPrice: 170 },
      ],
    },
  },
};
const memberWith = (patch: Partial<Account> = {}): Account => ({
  id: 1,
  countryCode: "US",
  policy,
  ...patch,
});
/**
 * The type "User" sends a pick down the path that reads the quote.
 */
const joining = memberWith({ policy: { ...policy, type: "User" } });
/**
 * `boxes` decides the price of goods: at 11 the member pays the product's 28, at 12 the BFF price
 * of 22.
 */
const loyal = (boxes: number, patch: Partial<Account> = {}) =>
  memberWith({ loyaltyStats: { qualified: true, boxes }, ...patch });

/**
 * The product's defaults come first, so a line can override them. `item` is passed last and cannot
 * be replaced through `facts`.
 */
const price = (line: Partial<BoxItem>, facts: Partial<Facts> = {}) => {
  const item = { ...line, product: { id: 501, price: 28, cadPrice: 37, bffPrice: 22, ...line.product } };
  const { price: shown, formerPrice } = getLinePrices({ account: memberWith(), ...facts, item });
  return formerPrice ? `${shown} was ${formerPrice}` : shown;
};
const quote = (lines: QuoteLines) => ({ quote: { lines }, account: joining });

test.each<[string, string]>([
  // The month's pick
  [price({ isSelection: true }, quote({ promo: { price: "$5.00" }, subscription: {} })), "$5.00 was $17.99"],
  [
    price({ isSelection: true }, quote({ promo: { price: "$18" }, subscription: { price: "$20.00" } })),
    "$18 was $20.00",
  ],
  [
    price({ isSelection: true }, quote({ subscription: { price: "$16.99", discountPrice: "$9.99" } })),
    "$9.99 was $16.99",
  ],
  [price({ isSelection: true }, quote({ subscription: { price: "$16.99" } })), "$16.99 was $17.99"],
  [price({ isSelection: true }, quote({ subscription: { price: "$17.99" } })), "$17.99"],
  [price({ isSelection: true, price: 0 }, { account: joining }), ""],
  [price({ isSelection: true, creditApplied: true, price: 0 }), "1 credit"],
  [price({ isSelection: true, price: 0 }), "Free"],
  [price({ isSelection: true, price: 16.99 }), "$17.99"],
  // Add-ons and the magazine
  [price({ isAddon: true, price: 14.99 }), "$14.99"],
  [price({ isAddon: true, price: 14.99 }, { account: loyal(3, { countryCode: "CA" }) }), "$19.99"],
  [price({ isAddon: true, price: 14.99, couponPrice: 0 }), "$14.99"],
  [price({ isAddon: true, creditApplied: true, price: 0 }), "1 credit"],
  [price({ isAddon: true, creditApplied: true, price: 1 }), "$14.99"],
  [price({ isAddon: true, useCoupon: true, price: 14.99 }), "Free"],
  [price({ isAddon: true, price: 0 }), "Free"],
  [price({ isLitMag: true, price: 14.99, couponPrice: 5 }), "$5 was $14.99"],
  [price({ isSubscriptionLitMag: true, price: 0 }, { isSubscriptionLitMag: true }), "$0.00"],
  [price({ isEnrollmentLitMag: true }), "$0.00"],
  [price({ isEnrollmentLitMag: true, price: 4.99 }), "$4.99"],
  // The club's goods
  [price({ isSwag: true, price: 20 }), "$20"],
  [price({ isSwag: true, price: 20 }, { account: loyal(11) }), "$28"],
  [price({ isSwag: true, price: 20 }, { account: loyal(12) }), "$22 was $28"],
  // An amount that the account or the product lacks
  [
    price({ isSelection: true, price: 16.99 }, { account: memberWith({ policy: { type: "Member" } }) }),
    "$16.99",
  ],
  [price({ isAddon: true, price: 12 }, { account: memberWith({ policy: { type: "Member" } }) }), "$12"],
  [price({ isSwag: true, price: 20 }, { account: loyal(12, { countryCode: "CA" }) }), "$20 was $37"],
  [price({ isAddon: true }), ""],
])("%#: a line reads %p", (shown, expected) => {
  expect(shown).toBe(expected);
});

// One credit is held back until a pick is in the box. With 2 credits and one used, 1 < 2 - 1
// fails; adding the pick makes it 1 < 2, which holds. In the last row no credit is used, so the
// answer is false whatever the balance.
test.each<[number, string, boolean]>([
  [2, "credit", false],
  [3, "credit", true],
  [2, "credit pick", true],
  [3, "pick", false],
])("with %p credits and a box of %p, a credit is left: %p", (credits, lines, isSpare) => {
  // The words stand for lines, so "credit pick" makes two items: one paid by credit and the
  // month's pick.
  const items = lines.split(" ").map(
    (line, index): BoxItem => ({
      product: { id: index },
      creditApplied: line === "credit",
      isSelection: line === "pick",
    }),
  );
  expect(hasSpareCredit({ items }, credits)).toBe(isSpare);
});
