/*
 * Closes a member's month by shipping the box or skipping it, and reopens a skipped one. Shipping
 * turns the box into an order, which goes into the history and, with a status around it, into the
 * shipping record; then credits, coupon, shelf, messages and loyalty follow. The three actions
 * change the member in place and steer each other through the flags in `cycleActions`: a shipment
 * or a skip blocks both, and only a skip can be undone.
 */
import { HTTPException } from "hono/http-exception";
import type { BoxItem, BoxRecord, LoyaltyTier, OrderTransaction, ShippingStatus } from "@/types";
import { drop, emptyBox, unusedCoupon } from "./box";
import { findProduct } from "./catalogue";
import { putOnShelf } from "./challenge";
import type { Club } from "./club";
import { startSubscription } from "./magazine";
import { withMessage } from "./seed/messages";
import { claimOf } from "./seed/prizes";
import type { Member } from "./state";

/**
 * Returns the error instead of throwing it, so that the `throw` stands at the call and TypeScript
 * knows that the code after it isn't reached.
 */
const refuse = (message: string) => new HTTPException(400, { message });

/**
 * Keyed by the exact number of boxes shipped. Any other number finds nothing, and the member keeps
 * the present tier.
 */
const NEW_TIERS: Record<number, LoyaltyTier> = { 3: "Friend", 12: "BFF" };

const dollars = (amount = 0) => `$${amount.toFixed(2)}`;

// Created once, since creating a formatter takes longer than all its formatting.
const shortDay = new Intl.DateTimeFormat("en-US", { month: "short", day: "numeric", timeZone: "UTC" });
/**
 * Counts in UTC, where each day has 24 hours, so no clock change can shift the date: five days
 * from June 10 is "Jun 15".
 */
const dayFrom = (day: Date, days: number) => shortDay.format(new Date(day.getTime() + days * 86_400_000));

/** The order that a box becomes once it ships. */
export const orderOf = (member: Member, box: BoxRecord, day: Date): OrderTransaction => {
  // Takes the first product line as the subtotal; a box without lines counts as 0.
  const subtotal = box.lines?.find(({ resourceType }) => resourceType === "Product")?.amount ?? 0;
  const tax = box.lines?.find(({ resourceType }) => resourceType === "Tax")?.amount ?? 0;
  // Brand and last digits are copied into the order, so a card that the member adds later doesn't
  // alter it. A box that costs nothing has no payment, even if there is a card.
  const { card } = member;
  return {
    type: "Shipment",
    orderId: box.id,
    transactionDate: day.toISOString(),
    products: (box.items ?? []).map(({ product, price, creditApplied, isSelection }: BoxItem) => ({
      id: product.id,
      title: product.title,
      author: product.authors?.join(", "),
      authors: product.authors,
      img: product.img,
      price: dollars(product.price ?? 0),
      promoPrice: creditApplied ? undefined : dollars(price),
      creditApplied,
      boxType: isSelection ? "Selection" : "Addon",
      productType: product.productType,
    })),
    summary: { subtotal, tax, total: box.total },
    payment: box.total && card ? { type: "Card", method: { cardType: card.brand, last4: card.last4 } } : null,
    additionalFees: [],
  };
};

/**
 * The part that both statuses share. They spread it first and add their own stage, texts and
 * history.
 */
const statusOf = (member: Member, order: OrderTransaction): ShippingStatus => ({
  date: order.transactionDate,
  shippingAddress: member.address ?? undefined,
  orderDetail: {
    orderId: order.orderId,
    transactionDate: order.transactionDate,
    payment: order.payment && { id: member.account.id, method: order.payment.method },
    summary: order.summary,
    additionalFees: order.additionalFees ?? undefined,
  },
});

/**
 * The window is counted from the day of the order: one received on June 10 is expected from Jun 15
 * to Jun 18.
 */
const receipt = (day: Date) => ({
  actionDate: day.toISOString(),
  messageHeader: "Order received",
  message: "Your books are on their way to the packing table.",
  resourceWindow: { from: dayFrom(day, 5), to: dayFrom(day, 8) },
});

/** The status of a box whose order has just arrived at the warehouse. */
const received = (member: Member, order: OrderTransaction, day: Date): ShippingStatus => ({
  ...statusOf(member, order),
  currentStatus: "Received",
  header: "We’ve got your order.",
  subHead: "Your box is being packed. We’ll write as soon as it leaves.",
  showShippingWindow: true,
  showTrackLink: false,
  statusHistory: { received: receipt(day) },
});

/** The status of a box from an earlier month, which was delivered long ago. */
export const delivered = (member: Member, order: OrderTransaction, day: Date): ShippingStatus => {
  // Delivery after five days falls on the first day of the window that the receipt names.
  const after = (days: number) => new Date(day.getTime() + days * 86_400_000).toISOString();
  const trackingNumber = `1Z${order.orderId}`;
  return {
    ...statusOf(member, order),
    currentStatus: "Delivered",
    header: "Your box has arrived.",
    subHead: "Happy reading.",
    showShippingWindow: false,
    showTrackLink: true,
    trackingNumber,
    trackingLink: `https://www.readvane.example/track/${trackingNumber}`,
    statusHistory: {
      received: receipt(day),
      shipped: { actionDate: after(2), messageHeader: "Shipped", message: "Your box has left the building." },
      delivered: {
        actionDate: after(5),
        messageHeader: "Delivered",
        message: "It’s at your door. Go and look!",
      },
    },
  };
};

/** Ships the box, once a month, and yields it; a new empty one takes its place. */
export const ship = (club: Club, member: Member): BoxRecord => {
  // Keeps hold of the box that ships, since `member.box` is replaced further down while the later
  // steps still read the old items.
  const { account, box, card } = member;
  const cycle = club.currentCycle;
  const items = box.items ?? [];
  // Comes before the general check, because a shipment sets both flags and would otherwise get the
  // vaguer message. All refusals precede the first change, so a refused box leaves the member as
  // it was.
  if (account.cycleActions?.cycleResponseIsShipment)
    throw refuse(`Your ${cycle.label} box has already shipped.`);
  if (account.cycleActions?.hasCycleResponse) throw refuse(`You’ve already taken care of ${cycle.label}.`);
  if (account.policy?.type !== "Member") throw refuse("Only members can ship a box.");
  if (!items.some(({ isSelection }) => isSelection))
    throw refuse("Pick your book of the month before you ship your box.");
  // A box with a total of 0 ships without a card.
  if ((box.total ?? 0) > 0 && (!card || card.isRefused)) throw refuse("payment");

  const order = orderOf(member, box, club.today);
  // Whatever else the month's history holds is kept; only its label and box are replaced.
  const previous = member.history[cycle.id];
  member.history[cycle.id] = { ...previous, label: cycle.label, box: order };
  member.shipping[cycle.id] = received(member, order, club.today);
  member.shippedBoxes[box.id!] = box;
  // The next box's id follows from this one's, so the id must be set by the time a box ships.
  member.box = emptyBox(box.id! + 1, account.countryCode);

  // One credit goes for each item that was paid with one: with 3 credits and two such items, 1 is
  // left.
  account.credits = (account.credits ?? 0) - items.filter(({ creditApplied }) => creditApplied).length;
  // However many items ask for the coupon, only one is marked as used.
  const coupon = items.some(({ useCoupon }) => useCoupon) && unusedCoupon(account);
  if (coupon) Object.assign(coupon, { status: "Used", used: true });
  // The free issue was the first of a subscription.
  if (items.some(({ isEnrollmentLitMag }) => isEnrollmentLitMag)) startSubscription(club, member);
  for (const { product, isSwag } of items) {
    // Swag isn't looked up among the books, and products of another type, such as audiobooks,
    // don't reach the shelf here.
    const book = isSwag ? undefined : findProduct(club, product.id);
    if (book?.productType === "book") putOnShelf(club, member, book, club.today.toISOString());
  }
  for (const { rcReward, product } of items) {
    // Only rewards of the reading challenge are looked up, and one without a claim adds no
    // message.
    const claim = rcReward ? claimOf(product.id) : undefined;
    if (claim) member.messages = withMessage(member.messages, claim, false);
  }
  const stats = account.loyaltyStats ?? {};
  // Counts this box too: a member with 2 boxes ships the third and becomes "Friend"; the fourth
  // finds no new tier and changes nothing. The tier is kept both on the account and in its stats,
  // so both are written. `qualified` and `yrvnRedeemed` stay true once they are.
  const boxes = (stats.boxes ?? 0) + 1;
  const loyaltyTier = NEW_TIERS[boxes] ?? stats.loyaltyTier;
  account.loyaltyTier = NEW_TIERS[boxes] ?? account.loyaltyTier;
  account.loyaltyStats = {
    ...stats,
    boxes,
    loyaltyTier,
    books: (stats.books ?? 0) + items.length,
    qualified: stats.qualified || boxes >= 12,
    yrvnRedeemed: stats.yrvnRedeemed || items.some(({ isFreeYrvn }) => isFreeYrvn),
  };
  // From here on `ship` and `skip` refuse this month, and so does `unskip`, because the response
  // is no skip.
  account.cycleActions = {
    ...account.cycleActions,
    hasCycleResponse: true,
    cycleResponseIsSkip: false,
    cycleResponseIsShipment: true,
    cycleResponseIsPendingShipment: true,
    bffMemberNoCycleResponse: false,
    canShip: false,
    canJoinWithShipment: false,
    shipmentTransactionDetails: { id: box.id! },
  };
  return box;
};

export const skip = (club: Club, member: Member) => {
  const { account } = member;
  const cycle = club.currentCycle;
  if (account.cycleActions?.hasCycleResponse) throw refuse(`You’ve already taken care of ${cycle.label}.`);
  const box: OrderTransaction = { type: "Skip", transactionDate: club.today.toISOString() };
  member.history[cycle.id] = { ...member.history[cycle.id], label: cycle.label, box };
  // Matches selections only; add-ons aren't picked out by this test.
  drop(member, ({ isSelection }) => Boolean(isSelection));
  account.cycleActions = {
    ...account.cycleActions,
    hasCycleResponse: true,
    cycleResponseIsSkip: true,
    activeSkipped: true,
    bffMemberNoCycleResponse: false,
    canShip: false,
  };
};

/**
 * Works only on a skip, so a shipped month can't be reopened.
 */
export const unskip = (club: Club, member: Member) => {
  const { account } = member;
  const { id, label } = club.currentCycle;
  if (!account.cycleActions?.cycleResponseIsSkip) throw refuse(`You haven’t skipped ${label}.`);
  // Takes the skip out and keeps the month's other fields. If only the label is left, the whole
  // entry goes, so that the history shows no month in which nothing happened.
  const { box: _skip, ...others } = member.history[id] ?? {};
  if (Object.keys(others).some((field) => field !== "label")) member.history[id] = others;
  else delete member.history[id];
  // Clearing the response lets the month be shipped or skipped again. The flag for BFF members is
  // worked out anew from the tier, since skipping had turned it off.
  account.cycleActions = {
    ...account.cycleActions,
    hasCycleResponse: false,
    cycleResponseIsSkip: false,
    activeSkipped: false,
    bffMemberNoCycleResponse: account.loyaltyStats?.loyaltyTier === "BFF",
    canShip: true,
  };
};
