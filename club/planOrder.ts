import type { OrderHistoryEntry, OrderTransaction, Plan } from "@/types";
import type { Club } from "./club";
import type { Member } from "./state";

const cents = (amount: number) => Math.round(amount * 100) / 100;

/** An order that was paid with the member's card. */
export const paidOrder = (
  { card, address }: Member,
  orderId: number,
  day: Date,
  price: number,
  more: Partial<OrderTransaction> = {},
): OrderTransaction => {
  const tax = cents(price * (address?.taxRate ?? 0));
  return {
    type: "Purchase",
    orderId,
    transactionDate: day.toISOString(),
    summary: { subtotal: price, tax, total: cents(price + tax) },
    payment: card && { type: "Card", method: { cardType: card.brand, last4: card.last4 } },
    additionalFees: [],
    ...more,
  };
};

/** The fields of an order that describe the plan it bought. */
export const planFacts = (
  { cycles, credits }: Pick<Plan, "cycles" | "credits">,
  price: number,
  charge = price,
) => ({
  planType: cycles < 12 ? "monthly" : "yearly",
  creditDelta: credits,
  creditFloor: cycles < 12 ? credits : 0,
  price: `$${price.toFixed(2)}`,
  ...(charge < price && { promoPrice: `$${charge.toFixed(2)}` }),
});

/** Adds to the member's orders of the current month. */
export const enterOrder = (
  { currentCycle }: Club,
  { history }: Member,
  enter: (month: OrderHistoryEntry) => OrderHistoryEntry,
) => {
  const { id, label } = currentCycle;
  const month = history[id] ?? {};
  history[id] = { label, ...month, ...enter(month) };
};

/** Adds the order of a plan. Call it before the account's policy changes, which tells what kind of order it is. */
export const enterPlan = (
  club: Club,
  member: Member,
  plan: Plan,
  { price, charge }: { price: number; charge: number },
  isUpgrade: boolean,
) => {
  const { id, policy } = member.account;
  const order = paidOrder(member, id * 1000 + plan.id, club.today, cents(charge), {
    ...planFacts(plan, price, charge),
  });
  enterOrder(club, member, ({ subscriptionPurchases }) => {
    if (isUpgrade) return { upgrade: order };
    if (policy?.subType === "CC Fail") return { renewal: order };
    if (policy?.type === "Rejoin") return { rejoin: order };
    return {
      subscriptionPurchases: { ...subscriptionPurchases, [plan.id]: { ...order, type: "enrollment" } },
    };
  });
};
