import type { Plan, PlanSet } from "@/types";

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
  ...more,
});

export const monthly = plan(11, "Monthly", 1, 16.99, 22.99);
export const yearly = plan(12, "Yearly", 12, 179.99, 244.99);
const yearlyPlusOne = plan(13, "Yearly plus one", 13, 199.99, 269.99, { cycles: 12 });
const quarterly = plan(14, "Three months", 3, 49.99, 67.99);
const commitment = plan(15, "Three-month commitment", 3, 44.99, 59.99, { mustRenew: true });
const gifts = [
  plan(21, "3 months", 3, 49.99, 67.99),
  plan(22, "6 months", 6, 95.99, 129.99),
  plan(23, "12 months", 12, 179.99, 244.99),
];

export const plans: Plan[] = [monthly, yearly, yearlyPlusOne, quarterly, commitment, ...gifts];

const set = (id: number, list: Plan[]): PlanSet => ({ id, tracks: { all: list, 1: list } });

export const memberPlanSet = set(7, [monthly, yearly, yearlyPlusOne]);

/** By id and by name: a set can be asked for by either. */
export const planSets: Record<string, PlanSet> = {
  7: memberPlanSet,
  "New Gift": set(8, gifts),
  "New Gift Jan 2023": set(9, gifts),
  "exp93 var1": set(10, [monthly, quarterly, yearly]),
  "exp93 var2": set(16, [monthly, commitment, yearly]),
};
