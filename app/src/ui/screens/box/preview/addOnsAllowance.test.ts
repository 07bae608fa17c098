/*
 * Table test of the text about remaining add-ons. Each row gives a tier, a count, the facts that
 * differ from the defaults, and the whole expected text, or undefined where there is none.
 */
import type { LoyaltyTier } from "@/types";
import { getAddOnsDek } from "./addOnsAllowance";

const asFriend = "Once you become a Friend, you can get up to 4 lower-priced add-ons per box.";
const later = "Once you resume your membership, you can get more add-ons per box.";
const canada = { canadaMode: true };

// A New Member with 3 add-ons is over the limit of 2, so `remaining` is -1 and only the sentence
// about Friends is left. Without a tier the limit is 4, and a full box gives undefined.
test.each<[LoyaltyTier | undefined, number, Partial<Parameters<typeof getAddOnsDek>[0]>, string | undefined]>(
  [
    ["New Member", 0, {}, `Add up to 2 more books to your box. ${asFriend}`],
    ["New Member", 1, {}, `Add 1 more book to your box. ${asFriend}`],
    ["New Member", 2, {}, asFriend],
    ["New Member", 3, canada, "Once you become a Friend, you can get up to 4 add-ons per box."],
    [undefined, 0, {}, `Add up to 4 more books to your box. ${asFriend}`],
    [undefined, 4, {}, undefined],
    ["Friend", 3, {}, "Hey Friend, you can add 1 more add-on to your box for only $9.99."],
    ["Friend", 1, {}, "Hey Friend, you can add up to 3 more add-ons to your box for only $9.99 each."],
    ["Friend", 1, { addOnPrice: undefined }, "Hey Friend, you can add up to 3 more add-ons to your box."],
    ["BFF", 4, {}, undefined],
    ["BFF", 0, { isPause: true }, `Add 1 more book to your box. ${later}`],
    ["New Member", 1, { isRejoin: true }, later],
    ["BFF", 1, { isRejoin: true }, undefined],
  ],
)("%p with %p add-ons %p", (loyaltyTier, count, facts, dek) => {
  // The row's facts are spread last, so an explicit `addOnPrice: undefined` replaces 9.99 and
  // drops the price from the text.
  expect(getAddOnsDek({ loyaltyTier, count, addOnPrice: 9.99, canadaMode: false, ...facts })).toBe(dek);
});
