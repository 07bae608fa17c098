/*
 * Makes the accounts of the club, from someone who only left an address to a member who can order.
 * `newProspect` fills in every field with an empty or neutral value, and `newMember` starts from
 * that and replaces what joining changes. Both use `policy`, `loyalty` and `cycleActions` for the
 * nested parts, and take the current month so that dates count from it. The caller's fields are
 * merged in last.
 */
import type { Account, Cycle, LoyaltyTier, Policy } from "@/types";
import { emptyBox } from "../box";
import { merge } from "../merge";
import type { Member } from "../state";
import { taxRateOf } from "../tax";
import { cycleFrom } from "./months";
import { memberPlanSet, monthly } from "./plans";

/** The password of every account in the seed. */
export const DEVELOPMENT_PASSWORD = "bookclub1!";

/**
 * The id follows from the type, and banners list these same numbers in `validPolicies`, so the two
 * must change together. `more` comes last and can replace any default, as when a prospect loses
 * the right to pay for add-ons.
 */
export const policy = (type: Policy["type"], more?: Partial<Policy>): Policy => ({
  id: { Lead: 1, Visitor: 2, User: 3, Member: 5, Rejoin: 6, Courtesy: 9 }[type],
  type,
  subType: null,
  name: type,
  mustRenew: false,
  creditCommitCycles: 0,
  planSet: memberPlanSet,
  canPayForAddOn: true,
  addOnPrice: 14.99,
  cadAddOnPrice: 19.99,
  discountAddOnPrice: 9.99,
  caDiscountAddOnPrice: 13.99,
  ...more,
});

/**
 * Six issues fill the twelve months that `renewalOf` counts, at one every other month.
 */
export const litMagPlan = {
  id: 31,
  name: "One year of Quillet",
  price: 59.99,
  introPrice: 0,
  issues: 6,
  description: "Six issues a year, in your box or on their own.",
};

/**
 * The state of a month in which the member hasn't answered yet: each flag is off except `canShip`,
 * which is false for a prospect and true for a new member.
 */
export const cycleActions = (canShip: boolean) => ({
  hasCycleResponse: false,
  cycleResponseIsSkip: false,
  cycleResponseIsShipment: false,
  cycleResponseIsPendingShipment: false,
  cycleResponseIsAudiobook: false,
  activeSkipped: false,
  bffMemberNoCycleResponse: false,
  canShip,
  canJoinWithShipment: false,
  shipmentTransactionDetails: null,
});

/** `loyaltyTier` is undefined for people who haven't joined yet. */
export const loyalty = (
  loyaltyTier: LoyaltyTier | undefined,
  boxes: number,
  current: Cycle,
): Partial<Account> => ({
  loyaltyTier,
  loyaltyStats: {
    loyaltyTier,
    boxes,
    books: boxes + Math.floor(boxes / 3),
    pages: boxes * 352,
    months: boxes + 1,
    qualified: boxes >= 12,
    streakType: "Enroll",
    streakStart: cycleFrom(current, current.id - boxes).startDate,
    toteReceived: false,
    toteRedeemed: false,
    yrvnReceived: false,
    yrvnRedeemed: false,
    earnings: boxes * 2,
  },
});

/** A prospect who has left an e-mail address and nothing else. */
export const newProspect = (id: number, email: string, countryCode: string, current: Cycle): Member => ({
  account: {
    id,
    email,
    firstName: "",
    lastName: "",
    name: "",
    pictureUrl: "Happy",
    hasPassword: false,
    countryCode,
    regionCountryCode: countryCode,
    credits: 0,
    cycles: 0,
    enrollCycle: null,
    referCode: `REF${id}`,
    isBeta: false,
    ...loyalty(undefined, 0, current),
    policy: policy("Lead", { canPayForAddOn: false }),
    litMagPolicy: { id: 1, type: "NonMember", isIntroOfferQualified: true, litMagPlan },
    renewalPlan: null,
    lastPlan: null,
    audiobooksPurchasedThisCycle: 0,
    cycleActions: cycleActions(false),
    coupons: [],
    addressId: null,
  },
  password: null,
  address: null,
  card: null,
  box: emptyBox(id * 100 + 1, countryCode),
  history: {},
  shippedBoxes: {},
  shipping: {},
  messages: [],
  referrals: [],
  invitations: [],
  hasEarnedRafSkipRenewalOffer: false,
  wantsMagazineSample: null,
  litMagRenewalDate: null,
  creditCommitHistory: {
    wasCreditCommitMember: false,
    creditCommitPolicyCycles: 0,
    ccFailCreditCommitPlan: null,
  },
  giftOrders: [],
  wishlist: [],
  requestedBooks: [],
  bookshelf: [],
  readingChallenge: {},
  audiobooks: [],
  playedEpisodes: [],
  surveyAnswers: {},
  votes: {},
  pollAnswers: {},
  promptAnswers: {},
  reactions: {},
  legalDocuments: ["privacy_policy", "terms_of_use"],
  status: "OK",
  renewalDate: null,
  effectiveDate: null,
  isDeletionAsked: false,
});

/** A member in good standing, with the given fields merged in. */
export const newMember = (id: number, current: Cycle, given: unknown = {}): Member => {
  const prospect = newProspect(id, `member${id}@example.com`, "US", current);
  // The prospect's account is spread first so that the fields below replace it, tier and
  // statistics included. One box gives 1 book, 352 pages and 2 months. `addressId` and the
  // address's own `id` are both the account id plus 5000 and have to stay equal. The member joined
  // two cycles ago, has three credits left and renews at the start of next month.
  const member: Member = {
    ...prospect,
    account: {
      ...prospect.account,
      firstName: "Robin",
      lastName: "Ashdown",
      name: "Robin Ashdown",
      birthday: { month: 8, year: 1988 },
      hasPassword: true,
      ...loyalty("New Member", 1, current),
      policy: policy("Member", { subType: "Credit" }),
      credits: 3,
      cycles: 2,
      enrollCycle: cycleFrom(current, current.id - 2),
      renewalPlan: { ...monthly, renewalPlanId: monthly.id },
      lastPlan: monthly,
      accountRenewalPlan: monthly,
      cycleActions: cycleActions(true),
      addressId: id + 5000,
    },
    password: DEVELOPMENT_PASSWORD,
    address: {
      id: id + 5000,
      street1: "18 Orchard Street",
      street2: "",
      city: "Troy",
      state: "NY",
      zip: "12180",
      countryCode: "US",
      taxRate: taxRateOf("12180"),
    },
    card: { brand: "visa", last4: "4242", postalCode: "12180" },
    legalDocuments: [],
    renewalDate: cycleFrom(current, current.id + 1).startDate,
  };
  // Derived values were worked out before this step and aren't reckoned again: a given `zip`
  // doesn't bring its own `taxRate`, nor a given number of boxes its pages. Whoever passes one
  // should pass the other.
  return merge(member, given);
};
