/*
 * Works out the price lines the app shows for a box, a club membership and a magazine
 * subscription. A membership quote takes the plan's price, applies the promo, adds the first box
 * for somebody who is joining, and then adds tax. Sums are made on unrounded numbers; dollars
 * rounds to cents only for display.
 */
import type { BoxRecord, Plan, Promo, Quote } from "@/types";
import { reprice } from "../box";
import { signedIn, visitor } from "../identity";
import { litMagPlan } from "../seed/members";
import { holdsFor } from "../seed/offers";
import type { Member } from "../state";
import type { Routers } from ".";

/**
 * A missing amount is shown as $0.00.
 */
const dollars = (amount = 0) => `$${amount.toFixed(2)}`;

const shipmentQuote = ({ lines = [], total }: BoxRecord): Quote => {
  const amount = (type: string) => lines.find(({ resourceType }) => resourceType === type)?.amount;
  return {
    lines: {
      subtotal: { description: "Subtotal", price: dollars(amount("Product")) },
      additionalFees: [],
      shipping: { description: "Shipping", price: "Free" },
      tax: { description: "Tax", price: dollars(amount("Tax")) },
      total: { description: "Total", price: dollars(total) },
    },
  };
};

/** A percentage is a fraction: 0.2 takes a fifth off. */
export const discounted = (price: number, { adjustmentType, value = 0 }: Promo) => {
  // For a price of 15, a "Percent Off" of 0.2 gives 12 and a "Fixed Off" of 5 gives 10, while a
  // "Fixed Off" of 20 stops at 0. With any other type the value is itself the new price.
  if (adjustmentType === "Percent Off") return price * (1 - value);
  return adjustmentType === "Fixed Off" ? Math.max(0, price - value) : value;
};

/** The price of the box that ships when a member joins, without what the plan's credits pay for. */
const firstBoxPrice = (member: Member | undefined, plan: Plan | undefined) => {
  const { account, address, box } = member ?? {};
  // Current members and those whose policy has the subtype "CC Fail" are not joining, so no box is
  // added to their quote.
  const isJoining = account?.policy?.type !== "Member" && account?.policy?.subType !== "CC Fail";
  if (!account || !isJoining || !box?.items?.some(({ isSelection }) => isSelection)) return 0;
  // The plan's credits are added to those already held before pricing, as they would be available
  // for the first box.
  const credits = (account.credits ?? 0) + (plan?.credits ?? 0);
  // The pricing runs on a stand-alone member with a cloned box, so that asking for a quote leaves
  // the real box and credits as they were.
  const joined = {
    ...member,
    account: { ...account, credits },
    address,
    box: structuredClone(box),
  } as Member;
  reprice(joined);
  return joined.box.lines?.find(({ resourceType }) => resourceType === "Product")?.amount ?? 0;
};

/** A plan's price in a country, and what is charged of it. */
export const priceOf = (plan: Plan | undefined, promo: Promo | undefined, country: string) => {
  // Only "CA" selects the Canadian price; every other country gets the plain one, and a missing
  // plan or price counts as 0.
  const price = (country === "CA" ? plan?.cadPrice : plan?.price) ?? 0;
  return { price, charge: promo ? discounted(price, promo) : price };
};

const planQuote = (
  plan: Plan | undefined,
  promo: Promo | undefined,
  country: string,
  member: Member | undefined,
): Quote => {
  const { price, charge } = priceOf(plan, promo, country);
  // A plan at 15 with 5 off is charged 10; with a first box at 20 the subtotal is 30, and a tax
  // rate of 0.1 makes the total 33. The subscription line still shows 15, and the promo line shows
  // the reduced 10, not the 5 taken off.
  const subtotal = charge + firstBoxPrice(member, plan);
  const tax = subtotal * (member?.address?.taxRate ?? 0);
  return {
    lines: {
      subscription: { description: `${plan?.name ?? ""} membership`, price: dollars(price) },
      ...(promo ? { promo: { description: "Promo", code: promo.code, price: dollars(charge) } } : {}),
      subtotal: { description: "Subtotal", price: dollars(subtotal) },
      additionalFees: [],
      tax: { description: "Tax", price: dollars(tax) },
      total: { description: "Total", price: dollars(subtotal + tax) },
    },
  };
};

export const quoteRoutes = ({ v1, club }: Routers) => {
  v1.get("/quote/shipment", (c) => {
    const member = signedIn(c, club);
    // Without an id, or with one that matches no shipped box, the quote is for the member's
    // present box.
    const shipped = member.shippedBoxes[c.req.query("accountHistoryId") ?? ""];
    return c.json(shipmentQuote(shipped ?? member.box));
  });
  v1.get("/quote/subscription", (c) => {
    const member = visitor(c, club);
    const { planId, promoId, countryCode = "US", accountHistoryIds } = c.req.query();
    // When accountHistoryIds is given, the member's last plan is quoted and planId is ignored.
    const plan = accountHistoryIds
      ? member?.account.lastPlan
      : club.state.plans.find(({ id }) => String(id) === planId);
    const promo = Object.values(club.state.promos).find(({ id }) => String(id) === promoId);
    // A promo that does not hold for the plan is dropped without an error, and the quote shows the
    // full price.
    const holding = promo && plan && holdsFor(promo, plan) ? promo : undefined;
    return c.json(planQuote(plan ?? undefined, holding, countryCode, member));
  });
  v1.get("/quote/litMagSubscription", (c) => {
    const member = visitor(c, club);
    const plan = member?.account.litMagPolicy?.litMagPlan;
    const price = plan?.price ?? litMagPlan.price;
    const tax = price * (member?.address?.taxRate ?? 0);
    return c.json({
      lines: {
        subscription: { description: plan?.name ?? "Quillet", price: dollars(price) },
        tax: { description: "Tax", price: dollars(tax) },
        total: { description: "Total", price: dollars(price + tax) },
      },
    });
  });
};
