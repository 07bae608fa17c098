import { emptyBox, put } from "../box";
import { boxProduct } from "../catalogue";
import { delivered, orderOf } from "../shipping";
import type { Member } from "../state";
import { shelved } from "./challenge/shelf";
import { cycleFrom } from "./months";
import { pick, randomFrom } from "./random";
import type { Surroundings } from "./standings";

const OPINIONS = ["loved", "loved", "loved", "liked", "liked", "disliked"] as const;

/** One member has chosen this month's book already. */
export const withPick = (member: Member, { products }: Surroundings) => {
  const pick = products[1406];
  if (member.account.email !== "nearbff@example.com" || !pick) return;
  put(member, boxProduct(pick, pick.products![0]!.productId), { isSelection: true });
};

/** Gives a member a year of boxes at most, with the books on the shelf and a few more on the list. */
export const withPast = (member: Member, { products, current }: Surroundings) => {
  const random = randomFrom(member.account.email ?? "");
  const books = Object.values(products).filter(({ productType }) => productType === "book");
  const months = Math.min(member.account.loyaltyStats?.boxes ?? 0, 12);
  for (let back = months; back >= 1; back -= 1) {
    const cycle = cycleFrom(current, current.id - back);
    const day = new Date(
      Date.parse(cycle.startDate) + (2 + Math.floor(random() * 4)) * 86_400_000 + 52_000_000,
    );
    const product = pick(
      books.filter(({ productCycleId }) => productCycleId === cycle.id),
      random,
    );
    const { productId } = product.products![0]!;
    // Pays for that month's box with a credit that the member no longer has.
    const { account } = member;
    const box = emptyBox(account.id * 100 - back, account.countryCode);
    const then = { ...member, account: { ...account, credits: 1 }, box };
    put(then, boxProduct(product, productId), { isSelection: true });
    const order = orderOf(then, box, day);
    member.history[cycle.id] = { label: cycle.label, box: order };
    member.shipping[cycle.id] = delivered(member, order, day);
    member.shippedBoxes[box.id!] = box;
    // The latest book isn't rated yet.
    const rating = back > 1 ? pick(OPINIONS, random) : undefined;
    member.bookshelf.unshift(shelved(product, { rating, shipDate: day.toISOString() }));
  }
  if (months > 2) member.wishlist = [books[1]!, books[7]!, books[16]!, books[29]!].map(({ pdpId }) => pdpId);
};
