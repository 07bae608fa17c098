/*
 * Gives two of the seeded members something to show: one an order of many kinds, the other a list
 * of friends. Both exported functions change the member in place and leave at once for any other
 * email. The purchases are built as entries by months ago and then laid over the history that the
 * member already has, so that history, with its boxes, has to be there first.
 */
import type { OrderHistoryEntry, OrderTransaction } from "@/types";
import { audiobookOrder } from "../audiobookOrder";
import { paidOrder, planFacts } from "../planOrder";
import type { Member } from "../state";
import { litMagPlan } from "./members";
import { cycleFrom } from "./months";
import type { Surroundings } from "./standings";

/** What one member has bought beside her boxes: an order of every kind, by how many months ago it was. */
const purchases = (member: Member, { products, current }: Surroundings) => {
  // Eight days and 14.4 hours after the month begins, so an order falls well inside its month in
  // any time zone.
  const dayOf = (back: number) =>
    new Date(Date.parse(cycleFrom(current, current.id - back).startDate) + 8.6 * 86_400_000);
  // The number is made of member and month: member 1005, three months back, gives 1005503. Two
  // such orders in one month would share a number.
  const order = (back: number, price: number, more?: Partial<OrderTransaction>) =>
    paidOrder(member, member.account.id * 1000 + 500 + back, dayOf(back), price, more);
  const audiobook = (back: number, pdpId: number, isFree: boolean) =>
    audiobookOrder(member, products[pdpId]!, dayOf(back), isFree);
  const issue = products[500];
  const quillet = {
    ...{
      id: 501,
      title: issue?.title,
      author: "The editors",
      authors: issue?.authors,
      productType: "litMag",
    },
    ...{ img: issue?.products?.[0]?.img, price: "$14.99", promoPrice: "$0.00" },
  };
  // The upgrade's figures are those of the annual plan less a monthly one: 179.99 − 16.99 = 163,
  // and 12 − 1 = 11 credits.
  const byMonth: Record<number, OrderHistoryEntry> = {
    // The app calls every issue that was sent "this month's", so this one has to be.
    0: { litMagShipment: { ...order(0, 0, { products: [quillet] }), transactionDate: current.startDate } },
    1: { audioBookPurchases: [audiobook(1, 2147, false)] },
    2: { audioBookPurchases: [audiobook(2, 2157, true)] },
    3: { renewal: order(3, 179.99, planFacts({ cycles: 12, credits: 12 }, 179.99)) },
    5: { upgrade: order(5, 163, planFacts({ cycles: 12, credits: 11 }, 179.99, 163)) },
    6: {
      litMagSubscriptionPurchases: {
        1: order(6, litMagPlan.price, { type: "Quillet Enrollment", price: `$${litMagPlan.price}` }),
      },
    },
    7: { renewal: order(7, 0, { type: "No Renewal" }) },
    8: { rejoin: order(8, 16.99, planFacts({ cycles: 1, credits: 1 }, 16.99)) },
    12: {
      subscriptionPurchases: {
        1: order(12, 9.99, { type: "enrollment", ...planFacts({ cycles: 1, credits: 1 }, 16.99, 9.99) }),
      },
    },
  };
  return byMonth;
};

export const withPurchases = (member: Member, around: Surroundings) => {
  if (member.account.email !== "bff@example.com") return;
  const { current } = around;
  for (const [back, entry] of Object.entries(purchases(member, around))) {
    const { id, label } = cycleFrom(current, current.id - Number(back));
    // What the month already holds is kept, the box above all; only a kind of order that is in
    // both is replaced by the new one.
    member.history[id] = { label, ...member.history[id], ...entry };
  }
  // One box had a fee, and a present in it.
  const box = member.history[current.id - 9]?.box;
  // Without a box nine months ago only the fee and the present are left out; the purchases are in
  // the history by now.
  if (!box) return;
  box.additionalFees = [
    { feeName: "Rural delivery", information: "Your door is worth the detour.", amount: 2 },
  ];
  // The fee of 2 is not in the subtotal: 0 + 2 + 0.16 tax makes 2.16.
  box.summary = { subtotal: 0, tax: 0.16, total: 2.16 };
  box.payment = paidOrder(member, 0, new Date(0), 2).payment;
  box.products?.push({
    ...{ id: 3401, title: "Brass Bookmark", authors: [], img: "Brass_Bookmark", productType: "swag" },
    ...{ price: "$14.00", promoPrice: "$0.00", boxType: "Addon" },
  });
};

const FRIENDS = [
  ["Ada", "Fenwright"],
  ["Bram", "Osterley"],
  ["Clio", "Marchetti-Dunn"],
  ["Dov", "Hartigan"],
  ["Etta", "Quennell"],
  ["Felix", "Abernathy-Sow"],
  ["Greta", "Lindholt"],
  ["Hugo", "Paxworth"],
  ["Inka", "Vestergren"],
  ["Jonah", "Tilbury"],
  ["Kira", "Soames-Adeyo"],
  ["Leo", "Winterbourne"],
] as const;

/** Friends who have joined by a member's link. */
export const withReferrals = (member: Member) => {
  if (member.account.email !== "friend@example.com") return;
  // The sixth and the twelfth friend came by the January offer, the other ten by a book credit.
  member.referrals = FRIENDS.map(([firstName, lastName], index) => ({
    firstName,
    lastName,
    rafOfferType: index % 6 === 5 ? "freeJanuary" : "bookCredit",
  }));
};
