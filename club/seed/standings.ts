/*
 * Describes the sample members and builds them for a given month. Each standing names only what
 * sets its member apart; `members` lays that over a new member and then lets every area add its
 * history. The small helpers return pieces of an account, which the standings spread one after
 * another, so in each object the later piece wins. Dates are counted from the current cycle, so
 * the members keep their situation whatever the month.
 */
import type { Account, AccountMessage, Coupon, Cycle, LoyaltyTier, Policy } from "@/types";
import { merge } from "../merge";
import type { Member, Product } from "../state";
import { taxRateOf } from "../tax";
import { withChallenge } from "./challenge/readers";
import { nextIssue } from "./magazine";
import { cycleActions, litMagPlan, loyalty, newMember, policy } from "./members";
import { withMessage } from "./messages";
import { cycleFrom } from "./months";
import { withPast, withPick } from "./orders";
import { commitment, giftPlans, monthly, yearly } from "./plans";
import { withPurchases, withReferrals } from "./purchases";

interface Standing {
  /**
   * More than a label: `withPurchases` and `withReferrals` pick their member by this address, so
   * it has to change there too.
   */
  email: string;
  who: string;
  /** What can be seen with this member, as `npm start` prints it. */
  shows: string;
  /**
   * A function rather than a value, since dates and loyalty depend on the month. Only the fields
   * that differ from a new member are given.
   */
  given: (current: Cycle) => Partial<Record<keyof Member, unknown>>;
}

/**
 * Someone with 5 boxes has 6 cycles and joined six months ago: one cycle for each box, and the
 * current one. Only the name "BFF" sets the BFF flag, so a Soulmate doesn't have it.
 */
const tier = (name: LoyaltyTier, boxes: number, current: Cycle, firstName: string, lastName: string) => ({
  ...loyalty(name, boxes, current),
  firstName,
  lastName,
  name: `${firstName} ${lastName}`,
  cycles: boxes + 1,
  cycleActions: { ...cycleActions(true), bffMemberNoCycleResponse: name === "BFF" },
  enrollCycle: cycleFrom(current, current.id - boxes - 1),
});

/**
 * Fields of an account, to be spread into one. They set `lastPlan` as well, so a member whose last
 * plan was another has to state it afterwards.
 */
const renewing = (plan: typeof monthly) => ({
  renewalPlan: { ...plan, renewalPlanId: plan.id },
  lastPlan: plan,
  accountRenewalPlan: plan,
});

/**
 * Returns a whole set of member fields, not just an account. Its account has no credits, no
 * renewal plan and no cycle actions, whatever was passed in; callers put back what their member
 * still has. Every subtype but "Pause" goes by the name "Rejoin".
 */
const lapsed = (subType: Policy["subType"], account: Partial<Account>, current: Cycle) => ({
  account: {
    ...account,
    policy: policy("Rejoin", { subType, name: subType === "Pause" ? "Pause" : "Rejoin" }),
    renewalPlan: null,
    accountRenewalPlan: null,
    credits: 0,
    cycleActions: cycleActions(false),
  },
  renewalDate: null as string | null,
  effectiveDate: cycleFrom(current, current.id - 1).startDate,
});

const birthday: Coupon = {
  type: "Birthday",
  status: "Unused",
  isExpired: false,
  memo: "Birthday Coupon",
  used: false,
};

const freeAudiobook: Coupon = { type: "Free Audiobook", status: "Unused", isExpired: false, used: false };

/**
 * Passes the growing list through `withMessage` once for each name, starting from an empty one.
 */
const active = (...names: string[]) =>
  names.reduce<AccountMessage[]>((messages, name) => withMessage(messages, name, true), []);

/** One sign-in for each kind of member, in the order in which `npm start` prints them. */
export const standings: Standing[] = [
  {
    email: "prospect@example.com",
    who: "prospect",
    shows: "the feed, joining, redeeming the gift BOOKGIFT, locked badges, an empty shelf",
    // Nobody has joined here, so the fields that a new member would bring, such as address, card,
    // plans and renewal date, are set to null one by one.
    given: (current) => ({
      account: {
        ...loyalty(undefined, 0, current),
        firstName: "Wren",
        lastName: "Halloway",
        name: "Wren Halloway",
        policy: policy("User", { canPayForAddOn: false }),
        credits: 0,
        cycles: 0,
        enrollCycle: null,
        renewalPlan: null,
        lastPlan: null,
        accountRenewalPlan: null,
        addressId: null,
        cycleActions: cycleActions(false),
      },
      address: null,
      card: null,
      renewalDate: null,
    }),
  },
  {
    email: "member@example.com",
    who: "new member",
    shows: "the first steps of everything, the survey after a box, the magazine's free issue",
    given: () => ({ messages: active("Post Cycle Survey") }),
  },
  {
    email: "newcomer@example.com",
    who: "joined today",
    shows: "no order and no box yet",
    // With 0 boxes `tier` would put the start in the previous month, so the current one is set
    // after it.
    given: (current) => ({
      account: {
        ...tier("New Member", 0, current, "Jory", "Penhale"),
        cycles: 1,
        enrollCycle: current,
        credits: 1,
      },
    }),
  },
  {
    email: "friend@example.com",
    who: "Friend",
    shows: "badges of every height, ratings, a to-be-read list, a free audiobook, 12 referrals",
    given: (current) => ({
      account: {
        ...tier("Friend", 5, current, "Ines", "Calloway"),
        litMagPolicy: { isIntroOfferQualified: false },
        coupons: [freeAudiobook],
      },
      messages: active("Free Audiobook", "Wishlist highlight"),
    }),
  },
  {
    email: "nearbff@example.com",
    who: "Friend with 11 boxes",
    shows: "a pick in the box: ship it, and become a BFF",
    // One box short of twelve, so that shipping the pick in this month's box completes the dozen.
    given: (current) => ({
      account: { ...tier("Friend", 11, current, "Tabitha", "Rourke-Lind"), birthday: null },
    }),
  },
  {
    email: "bff@example.com",
    who: "BFF",
    shows: "one rating short of a badge, five audiobooks, the magazine, an order of every kind",
    // The audiobooks are named by recording id, which is 5000 above the page id: 7147 is the
    // recording of page 2147. Each must belong to a title that has an audiobook.
    given: (current) => ({
      account: {
        ...tier("BFF", 14, current, "Marguerite", "Oyelaran"),
        credits: 6,
        ...renewing(yearly),
        litMagPolicy: { type: "Member", isIntroOfferQualified: false },
        litMagRenewalPlan: litMagPlan,
        // In other months this coupon would open the birthday notice at every start.
        coupons: current.label === "September" ? [birthday] : [],
      },
      audiobooks: [7151, 7147, 7148, 7156, 7157],
      litMagRenewalDate: cycleFrom(nextIssue(current), nextIssue(current).id + 4).startDate,
    }),
  },
  {
    email: "reader@example.com",
    who: "BFF without a birthday",
    shows: "the reading challenge's last steps, last year's prize, the birthday question",
    given: (current) => ({
      account: { ...tier("BFF", 18, current, "Emrys", "Valdane"), birthday: null, credits: 4 },
      messages: active("Birthday Modal"),
    }),
  },
  {
    email: "soulmate@example.com",
    who: "Soulmate",
    shows: "a finished reading challenge, and the victories of four years",
    given: (current) => ({ account: tier("Soulmate", 40, current, "Theo", "Brandvold") }),
  },
  {
    email: "canada@example.com",
    who: "Canadian member",
    shows: "Canadian prices and addresses, no audiobooks",
    // The country stands in four places, account, region, address and box, and they have to agree.
    // The tax rate is worked out from the same postal code as the address, so change both
    // together.
    given: (current) => ({
      account: {
        ...tier("New Member", 2, current, "Noor", "Tremblay-Fox"),
        countryCode: "CA",
        regionCountryCode: "CA",
      },
      address: {
        street1: "204 Harbour Road",
        city: "Halifax",
        state: "NS",
        zip: "B3H 1A1",
        countryCode: "CA",
        taxRate: taxRateOf("B3H 1A1"),
      },
      box: { countryCode: "CA" },
    }),
  },
  {
    email: "gift@example.com",
    who: "gift member near the end",
    shows: "turning a gift into a membership",
    // The numbers fit the three-book gift in `lastPlan`: two boxes sent and one credit left.
    given: (current) => ({
      account: {
        ...tier("New Member", 2, current, "Pilar", "Nakagawa"),
        policy: policy("Member", { subType: "Gift", name: "Gift" }),
        credits: 1,
        renewalPlan: null,
        lastPlan: giftPlans[0],
        accountRenewalPlan: null,
      },
      card: null,
    }),
  },
  {
    email: "giftplan@example.com",
    who: "gift member with a plan and no card",
    shows: "“Ready to finish renewing?”",
    // `renewing` would make the monthly plan the last one too, so the gift plan has to come after
    // it. The missing card is what still stands in the way of renewing.
    given: (current) => ({
      account: {
        ...tier("New Member", 2, current, "Lucia", "Farnham"),
        policy: policy("Member", { subType: "Gift", name: "Gift" }),
        credits: 1,
        ...renewing(monthly),
        lastPlan: giftPlans[0],
      },
      card: null,
    }),
  },
  {
    email: "paused@example.com",
    who: "paused",
    shows: "resuming early",
    given: (current) => {
      const base = lapsed("Pause", tier("Friend", 6, current, "Callum", "Reyes-Whitlock"), current);
      // A pause keeps its credits and has a date on which it ends, so both are put back over the
      // zero and the null from `lapsed`.
      return {
        ...base,
        account: { ...base.account, credits: 2 },
        renewalDate: cycleFrom(current, current.id + 2).startDate,
      };
    },
  },
  {
    email: "cardfail@example.com",
    who: "card failure",
    shows: "renewing with another card",
    given: (current) => {
      const base = lapsed("CC Fail", tier("Friend", 4, current, "Odette", "Marsh"), current);
      // The account keeps a renewal plan here, unlike other lapsed ones, so there is something to
      // renew once another card is given.
      return {
        ...base,
        account: { ...base.account, ...renewing(monthly) },
        card: { brand: "visa", last4: "0341", isRefused: true },
        creditCommitHistory: {
          wasCreditCommitMember: true,
          creditCommitPolicyCycles: 2,
          ccFailCreditCommitPlan: commitment,
        },
      };
    },
  },
  {
    email: "quillet@example.com",
    who: "magazine card failure",
    shows: "renewing the magazine alone",
    // Only the magazine's policy has failed; the book membership is that of an ordinary Friend.
    given: (current) => ({
      account: {
        ...tier("Friend", 4, current, "Posy", "Winterhall"),
        litMagPolicy: { type: "CC Fail", isIntroOfferQualified: false },
        litMagRenewalPlan: litMagPlan,
      },
    }),
  },
  {
    email: "lapsed@example.com",
    who: "lapsed Friend",
    shows: "rejoining",
    given: (current) => lapsed("Rejoin C", tier("Friend", 5, current, "Hana", "Lindqvist"), current),
  },
  {
    email: "lapsedbff@example.com",
    who: "lapsed BFF",
    shows: "rejoining with loyalty, and a twelfth box",
    given: (current) => {
      const base = lapsed("Rejoin C", tier("BFF", 11, current, "Gideon", "Ashcombe"), current);
      // `lapsed` clears the renewal plans but leaves `lastPlan` alone, so the annual plan is set
      // here.
      return { ...base, account: { ...base.account, lastPlan: yearly } };
    },
  },
];

export interface Surroundings {
  products: Record<string, Product>;
  current: Cycle;
}

/** What each area adds to these members. New ones go to the end: each may read what those before it have added. */
const histories: ((member: Member, around: Surroundings) => void)[] = [
  withPast,
  withPurchases,
  withReferrals,
  withChallenge,
  withPick,
];

/**
 * Ids follow the order of `standings`, from 1000 on, and order numbers are built from them. A new
 * standing in the middle would renumber everybody after it.
 */
export const members = (current: Cycle, products: Record<string, Product>): Record<string, Member> =>
  Object.fromEntries(
    standings.map(({ email, given }, index) => {
      const id = 1000 + index;
      const member = merge(newMember(id, current, { account: { email } }), given(current));
      // Runs after the merge, because the areas read the finished account, and one after another
      // on the same object: `withPurchases`, for example, looks for a box that must already be in
      // the history.
      for (const addTo of histories) addTo(member, { products, current });
      return [id, member];
    }),
  );
