/*
 * Checks the decision rules as a table, without rendering anything. Every row changes a few facts
 * of one basic case, a member looking at an in-stock book during an open picking period, and the
 * decision is folded into one line of text to compare. Because the first matching rule wins, a row
 * also shows which rule outranks the others.
 */
import type { Account, BoxItem, Pdp, Policy } from "@/types";
import { type ActionFacts, decideProductAction } from "./productAction";

const book: Pdp = {
  pdpId: 1401,
  title: "The Salt Road",
  products: [{ productId: 9001, isInStock: true, hasCaLicense: true }],
};
/**
 * Two entries with the same product, both in stock. The expected result is still "Sold out", so
 * having stock in the list is not enough.
 */
const twice = [...(book.products ?? []), ...(book.products ?? [])];
/**
 * Lacks hasCaLicense, which counts as no licence.
 */
const unlicensed = { ...book, products: [{ productId: 9001, isInStock: true }] };
/**
 * The two prices differ so that a row can tell which currency's price was used.
 */
const magazine: Pdp = { ...book, productType: "litMag", couponPrice: 5, cadCouponPrice: 7 };

const account = (policy: Partial<Policy>, more: Partial<Account> = {}) =>
  ({ id: 1, policy, ...more }) as Account;
const member = account({ type: "Member" });
/**
 * The member has responded in this cycle, which sends most cases straight to "Add to box".
 */
const answered = { cycleActions: { hasCycleResponse: true } };
/**
 * Items get product 1 unless a row names another, so by default the box does not contain the book,
 * whose product is 9001.
 */
const holding = (...items: Partial<BoxItem>[]) => ({
  items: items.map((item) => ({ product: { id: 1 }, ...item })),
});
const withPick = holding({ isSelection: true });

/**
 * The defaults describe a US device on the product page with both experiments at 0. A row that
 * passes account: undefined really removes the account, since the spread overwrites the default.
 */
const decide = (facts: Partial<ActionFacts>) => {
  const decision = decideProductAction({
    pdp: book,
    account: member,
    box: null,
    isPickingPeriodOpen: true,
    countryHeader: "US",
    exp138: 0,
    exp159: 0,
    routeName: "pdp",
    ...facts,
  });
  // Only departures from the usual look are written out: "off" for a button without a press, then
  // "secondary", "mini" and "wide". A primary button of size small that is not full width gives
  // just its text.
  const buttons = decision.buttons.map(({ text, press, style, size, isFullWidth }) =>
    [text, !press && "off", style === "secondary" && style, size === "mini" && size, isFullWidth && "wide"]
      .filter(Boolean)
      .join(", "),
  );
  // The action comes first, then one part per button. A blocked book gives "AddDisabled | Add to
  // box, off, wide", and a decision without buttons gives the bare action.
  return [decision.action, ...buttons].join(" | ");
};

/**
 * Paused and already answered: both are needed for the early-resume rule.
 */
const paused = account({ type: "Rejoin", subType: "Pause" }, answered);
const lapsed = account({ type: "Rejoin", subType: "Rejoin A" });
/**
 * Has the type "Rejoin" like the lapsed account, but its subtype keeps it out of the lapsed rules.
 */
const cardFailure = account({ type: "Rejoin", subType: "CC Fail" });
/**
 * Has no isExpired field, which counts as not expired.
 */
const withCoupon = { coupons: [{ type: "Literary Magazine", status: "Unused" }] } as Partial<Account>;

// The rows roughly follow the order of the rules. Where two rules could apply, the expected text
// records the winner: with experiment 138 on, a lapsed member gets the pair and not "Rejoin".
test.each<[string, Partial<ActionFacts>, string]>([
  ["nothing to sell", { pdp: { ...book, products: undefined } }, "Nothing"],
  ["the product that is never sold", { pdp: { ...book, products: [{ productId: 663 }] } }, "Nothing"],
  ["blocked", { pdp: { ...book, blockPurchase: true } }, "AddDisabled | Add to box, off, wide"],
  ["device in Canada, no licence", { pdp: unlicensed, countryHeader: "CA" }, "CanadaRestricted"],
  [
    "Canadian account elsewhere, no licence",
    { pdp: unlicensed, account: account({ type: "Member" }, { countryCode: "CA" }) },
    "SoldOut | Sold out, off, wide",
  ],
  [
    "two variants, in the to-be-read list",
    { pdp: { ...book, products: twice }, origin: "wishlistList" },
    "SoldOut | Sold out, off, mini",
  ],
  ["withheld", { pdp: { ...book, tessaronSuppress: true } }, "SoldOut | Sold out, off, wide"],
  [
    "withheld, for a user",
    { pdp: { ...book, tessaronSuppress: true }, account: account({ type: "User" }), forDaRire: true },
    "SeeDetails | See details, secondary, wide",
  ],
  [
    "in the box as an add-on",
    { box: holding({ isAddon: true, product: { id: 9001 } }), forDaRire: true },
    "AlreadyPicked | Already picked, off, wide",
  ],
  ["a failed add left a box without items", { box: { error: "No" } }, "AddToBox | Add to box, wide"],
  ["paused and answered", { account: paused, isPdp: true }, "ResumeEarly | Resume early, wide"],
  ["paused and answered, on a small card", { account: paused, forDaRire: true }, "Nothing"],
  [
    "lapsed, experiment 138, home",
    { account: lapsed, exp138: 2, routeName: "darire", box: withPick },
    "MakeSelectionAndAdd | Make my RDVN, secondary",
  ],
  [
    "lapsed, experiment 138, box with a pick",
    { account: lapsed, exp138: 3, routeName: "boxPreview", box: withPick },
    "MakeSelectionAndAdd | Make my RDVN, mini | Add to box, secondary, mini",
  ],
  [
    "the same under a modal",
    { account: lapsed, exp138: 3, routeName: "boxPreview", box: withPick, isModalShown: true },
    "MakeSelectionAndAdd | Make my RDVN | Add to box, secondary",
  ],
  [
    "lapsed, selection, picking open",
    { account: lapsed, pdp: { ...book, isSelection: true } },
    "MakeSelection | Make my RDVN, wide",
  ],
  ["lapsed, picking closed", { account: lapsed, isPickingPeriodOpen: false }, "Rejoin | Rejoin, wide"],
  [
    "lapsed, picking closed, selections",
    { account: lapsed, isPickingPeriodOpen: false, forDaRire: true },
    "Nothing",
  ],
  ["card failure", { account: cardFailure }, "UpdateCard | Update your card, wide"],
  ["card failure, selections", { account: cardFailure, forDaRire: true }, "Nothing"],
  [
    "card failure, to-be-read list",
    { account: cardFailure, origin: "wishlistList" },
    "AddToBox | Add to box, mini",
  ],
  [
    "card failure, experiment 159, picking closed",
    { account: cardFailure, exp159: 1, isPickingPeriodOpen: false },
    "AddToBox | Add to box, wide",
  ],
  [
    "answered, tray of the box",
    { account: account({ type: "Member" }, answered), origin: "wishlistUpsell" },
    "AddToBox | Add to box, secondary, mini",
  ],
  ["prospect", { account: account({ type: "Lead" }) }, "MakeSelectionDisabled | Make my RDVN, off, wide"],
  ["member without a pick, selections", { forDaRire: true }, "MakeSelection | Make my RDVN, wide"],
  ["signed out with a pick", { account: undefined, box: withPick }, "MakeSelection | Make my RDVN, wide"],
  [
    "member with a pick, another selection",
    { pdp: { ...book, isSelection: true }, box: withPick, forDaRire: true },
    "AddToBox | Add to box, wide",
  ],
  ["member fave", { origin: "mmls" }, "MakeSelection | Make my RDVN, wide"],
  [
    "magazine on the box screen with a coupon",
    { pdp: magazine, routeName: "boxPreview", account: account({ type: "Member" }, withCoupon) },
    "AddToBox | Add to box for $5, secondary, mini",
  ],
  [
    "the same in Canada",
    {
      pdp: magazine,
      routeName: "boxPreview",
      account: account({ type: "Member" }, { ...withCoupon, countryCode: "CA" }),
    },
    "AddToBox | Add to box for $7, secondary, mini",
  ],
])("%s", (_case, facts, expected) => {
  expect(decide(facts)).toBe(expected);
});
