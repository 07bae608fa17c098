/*
 * Builds the membership and gift plans as plain constants and groups them for lookup. One helper
 * fills in the defaults of a plan, so each entry states only its figures and what differs. The
 * same plan objects then go into the flat list `plans` and into the sets, so a change to one
 * constant shows in both.
 */
import type { Plan, PlanSet } from "@/types";

/**
 * `more` is spread last, so it wins over every default. By default a plan renews at its own price
 * and has as many cycles as credits; plan 13 overrides that, with 13 credits over 12 cycles, and
 * is still described as "Annual, 13 books", since the description goes by credits.
 */
const plan = (
  id: number,
  name: string,
  credits: number,
  price: number,
  cadPrice: number,
  more?: Partial<Plan>,
): Plan => ({
  id,
  name,
  cycles: credits,
  credits,
  price,
  cadPrice,
  futureRenewalPlanPrice: price,
  cadFutureRenewalPlanPrice: cadPrice,
  mustRenew: false,
  creditFloor: 0,
  description: credits >= 12 ? `Annual, ${credits} books` : `${name} membership`,
  ...more,
});

export const monthly = plan(11, "Monthly", 1, 16.99, 22.99);
export const yearly = plan(12, "Annual", 12, 179.99, 244.99);
const yearlyPlusOne = plan(13, "Annual plus one", 13, 189.99, 254.99, { cycles: 12 });
const quarterly = plan(14, "Three months", 3, 49.99, 67.99);
export const commitment = plan(15, "Three-month commitment", 3, 44.99, 59.99, { mustRenew: true });
export const giftPlans = [
  plan(21, "3-Book", 3, 49.99, 67.99),
  plan(22, "6-Book", 6, 95.99, 129.99),
  plan(23, "12-Book", 12, 179.99, 244.99),
];
const winterGifts = [
  plan(24, "3-Book", 3, 44.99, 61.99),
  plan(25, "6-Book", 6, 89.99, 121.99),
  plan(26, "12-Book", 12, 169.99, 229.99),
];
const singleGift = plan(27, "1-Book", 1, 16.99, 22.99);

/**
 * Compares ids, not objects, so a copy of a plan with added fields is still recognised. A new gift
 * plan has to be in one of these lists to count.
 */
export const isGiftPlan = ({ id }: Plan) =>
  [...giftPlans, ...winterGifts, singleGift].some((gift) => gift.id === id);

/** For gift members who stay: a low first month, then the plans of which one has to follow. */
const afterGift = [
  plan(17, "Monthly", 1, 5, 9.99, { futureRenewalPlanPrice: 16.99, cadFutureRenewalPlanPrice: 22.99 }),
  plan(18, "Monthly", 1, 16.99, 22.99, { mustRenew: true }),
  plan(19, "Annual", 12, 179.99, 244.99, { mustRenew: true }),
];

export const plans: Plan[] = [
  monthly,
  yearly,
  yearlyPlusOne,
  quarterly,
  commitment,
  ...afterGift,
  ...giftPlans,
  ...winterGifts,
  singleGift,
];

/**
 * Both track keys hold the same array. Set ids are a numbering of their own: 17 is a set here and
 * also a plan.
 */
const set = (id: number, list: Plan[]): PlanSet => ({ id, tracks: { all: list, 1: list } });

export const memberPlanSet = set(7, [monthly, yearly, yearlyPlusOne]);

/** By id and by name: a set can be asked for by either. */
export const planSets: Record<string, PlanSet> = {
  7: memberPlanSet,
  "New Gift": set(8, giftPlans),
  "New Gift Jan 2023": set(9, winterGifts),
  "exp93 var1": set(10, [yearly, monthly, quarterly]),
  "exp93 var2": set(16, [yearly, monthly, commitment]),
  G2M: set(17, afterGift),
};
