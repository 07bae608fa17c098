import type { Account, Coupon, Cycle, LoyaltyTier, Policy } from "@/types";
import { emptyBox } from "../box";
import { merge } from "../merge";
import type { Member, Product } from "../state";
import { cycleFrom } from "./months";
import { withPast } from "./orders";
import { memberPlanSet, monthly, yearly } from "./plans";

/** Every account of the seed has this one. */
export const DEVELOPMENT_PASSWORD = "bookclub1!";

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

export const litMagPlan = {
  id: 31,
  name: "One year of Quillet",
  price: 40,
  introPrice: 0,
  issues: 4,
  description: "Four issues a year, in your box or on their own.",
};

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

const loyalty = (loyaltyTier: LoyaltyTier, boxes: number, current: Cycle): Partial<Account> => ({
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
    ...loyalty("New Member", 0, current),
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
  hasEarnedRafSkipRenewalOffer: false,
  wantsMagazineSample: null,
  wishlist: [],
  requestedBooks: [],
  bookshelf: [],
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

/** A member in good standing; what is given is laid over it. */
export const newMember = (id: number, current: Cycle, given: unknown = {}): Member => {
  const prospect = newProspect(id, `member${id}@example.com`, "US", current);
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
      taxRate: 0.08,
    },
    card: { brand: "visa", last4: "4242", postalCode: "12180" },
    legalDocuments: [],
    renewalDate: cycleFrom(current, current.id + 1).startDate,
  };
  return merge(member, given);
};

const birthday: Coupon = {
  type: "Birthday",
  status: "Unused",
  isExpired: false,
  memo: "Birthday Coupon",
  used: false,
};

interface Standing {
  label: string;
  email: string;
  given: (current: Cycle) => unknown;
}

const tier = (name: LoyaltyTier, boxes: number, current: Cycle, firstName: string, lastName: string) => ({
  account: {
    ...loyalty(name, boxes, current),
    firstName,
    lastName,
    name: `${firstName} ${lastName}`,
    cycles: boxes + 1,
    enrollCycle: cycleFrom(current, current.id - boxes - 1),
  },
});

const lapsed = (subType: string, firstName: string, lastName: string, boxes: number, current: Cycle) => {
  const base = tier(boxes >= 3 ? "Friend" : "New Member", boxes, current, firstName, lastName);
  return {
    ...base,
    account: {
      ...base.account,
      policy: policy("Rejoin", { subType: subType as Policy["subType"], name: "Rejoin" }),
      renewalPlan: null,
      credits: 0,
      cycleActions: cycleActions(false),
    },
    renewalDate: null,
    effectiveDate: cycleFrom(current, current.id - 1).startDate,
  };
};

/** One sign-in for each standing, in the order in which the start prints them. */
export const standings: Standing[] = [
  {
    label: "prospect",
    email: "prospect@example.com",
    given: () => ({
      account: {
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
        loyaltyStats: { boxes: 0, books: 0, pages: 0, months: 0, earnings: 0 },
      },
      address: null,
      card: null,
      renewalDate: null,
    }),
  },
  { label: "new member", email: "member@example.com", given: () => ({}) },
  {
    label: "Friend",
    email: "friend@example.com",
    given: (current) => tier("Friend", 5, current, "Ines", "Calloway"),
  },
  {
    label: "BFF",
    email: "bff@example.com",
    given: (current) => {
      const base = tier("BFF", 14, current, "Marguerite", "Oyelaran");
      return {
        ...base,
        account: {
          ...base.account,
          credits: 6,
          renewalPlan: { ...yearly, renewalPlanId: 12 },
          coupons: [birthday],
        },
      };
    },
  },
  {
    label: "Soulmate",
    email: "soulmate@example.com",
    given: (current) => tier("Soulmate", 40, current, "Theo", "Brandvold"),
  },
  {
    label: "gift member near the end",
    email: "gift@example.com",
    given: (current) => {
      const base = tier("New Member", 2, current, "Pilar", "Nakagawa");
      return {
        ...base,
        account: {
          ...base.account,
          policy: policy("Member", { subType: "Gift", name: "Gift" }),
          credits: 1,
          renewalPlan: null,
          accountRenewalPlan: null,
        },
        card: null,
        renewalDate: null,
      };
    },
  },
  {
    label: "card failure",
    email: "cardfail@example.com",
    given: (current) => ({
      ...lapsed("CC Fail", "Odette", "Marsh", 4, current),
      card: { brand: "visa", last4: "0341", isRefused: true },
    }),
  },
  {
    label: "paused",
    email: "paused@example.com",
    given: (current) => {
      const base = lapsed("Pause", "Callum", "Reyes-Whitlock", 6, current);
      return {
        ...base,
        account: { ...base.account, policy: { ...base.account.policy, name: "Pause" }, credits: 2 },
      };
    },
  },
  {
    label: "lapsed",
    email: "lapsed@example.com",
    given: (current) => lapsed("Rejoin C", "Hana", "Lindqvist", 2, current),
  },
  {
    label: "Canadian member",
    email: "canada@example.com",
    given: (current) => {
      const base = tier("New Member", 2, current, "Noor", "Tremblay-Fox");
      return {
        account: { ...base.account, countryCode: "CA", regionCountryCode: "CA" },
        address: {
          street1: "204 Harbour Road",
          city: "Halifax",
          state: "NS",
          zip: "B3H 1A1",
          countryCode: "CA",
          taxRate: 0.14,
        },
        box: { countryCode: "CA" },
      };
    },
  },
];

export const members = (current: Cycle, products: Record<string, Product>): Record<string, Member> =>
  Object.fromEntries(
    standings.map(({ email, given }, index) => {
      const id = 1000 + index;
      const member = merge(newMember(id, current, { account: { email } }), given(current));
      return [id, withPast(member, products, current)];
    }),
  );
