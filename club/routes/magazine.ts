/*
 * Serves the magazine's cards, texts, prices and dates, and sells subscriptions to it. The reading
 * routes look the member up with visitor and fall back to general values when there is none, while
 * the two posts need signedIn. Both posts end in subscribe, which first refuses, then files a paid
 * order and last starts the subscription on the same member.
 */
import dateFormat from "dateformat";
import { HTTPException } from "hono/http-exception";
import type { OrderTransactionType } from "@/types";
import { findProduct } from "../catalogue";
import { signedIn, visitor } from "../identity";
import { startSubscription } from "../magazine";
import { enterOrder, paidOrder } from "../planOrder";
import { MAGAZINE, magazineCards, magazinePage, magazineTexts, nextIssue, renewalOf } from "../seed/magazine";
import { litMagPlan } from "../seed/members";
import { cycleFrom } from "../seed/months";
import type { Member } from "../state";
import type { Routers } from ".";
import { savedCard } from "./commerce";

export const magazineRoutes = ({ v2, club }: Routers) => {
  // Both refusals come before anything is entered, so a 409 or a 402 leaves no order behind.
  const subscribe = (member: Member, type: OrderTransactionType) => {
    const { account, card } = member;
    if (account.litMagPolicy?.type === "Member") {
      throw new HTTPException(409, { message: "You have a subscription already." });
    }
    if (!card || card.isRefused) throw new HTTPException(402, { message: "Your card was declined." });
    // The member's own plan goes before the general one, and a plan without a price costs 0.
    const { id, price = 0 } = account.litMagPolicy?.litMagPlan ?? litMagPlan;
    // The order number joins account and plan: account 12 with plan 3 gives 12003. Numbers stay
    // distinct only while plan ids are below 1000.
    const order = paidOrder(member, account.id * 1000 + id, club.today, price, {
      type,
      price: `$${price}`,
    });
    // Purchases are keyed by plan id, so those for other plans are kept and an entry for the same
    // plan is replaced.
    enterOrder(club, member, ({ litMagSubscriptionPurchases }) => ({
      litMagSubscriptionPurchases: { ...litMagSubscriptionPurchases, [id]: order },
    }));
    return startSubscription(club, member);
  };

  v2.get("/lit-mag/carousel", (c) =>
    c.json(magazineCards(club.currentCycle, visitor(c, club)?.account.litMagPolicy?.isIntroOfferQualified)),
  );
  v2.get("/lit-mag/upsell", (c) => c.json(findProduct(club, club.state.store.litMagPdpId ?? "") ?? null));
  v2.get("/lit-mag/upsell-data", (c) => c.json(magazineTexts.upsell));
  v2.get("/lit-mag/upsell-confirmation", (c) => c.json(magazineTexts.confirmation));
  v2.get("/lit-mag/pdpOfferBanner", (c) => {
    // The default covers visitors and members without a policy, who therefore see the offer.
    const { isIntroOfferQualified = true } = visitor(c, club)?.account.litMagPolicy ?? {};
    return c.json(isIntroOfferQualified ? magazineTexts.offer : null);
  });
  v2.get("/lit-mag/finePrint", (c) => {
    const plan = visitor(c, club)?.account.litMagPolicy?.litMagPlan;
    const renewal = `Your subscription renews every year at $${plan?.price ?? litMagPlan.price} until you cancel.`;
    return c.json(
      c.req.query("isIntroOffer") ? `This issue is free with your subscription. ${renewal}` : renewal,
    );
  });
  v2.get("/lit-mag/lit-mag-renewal-date", (c) => {
    const day = new Date(renewalOf(club.currentCycle));
    // The UTC prefix keeps the day from shifting with the server's time zone. A caller's own
    // dateOpt replaces the whole mask, prefix included, and an empty one counts as absent.
    return c.json(dateFormat(day, c.req.query("dateOpt") || "UTC:mmmm dd, yyyy").trim());
  });
  v2.get("/lit-mag/getFinalLitMagShipmentCycle", (c) => {
    const first = nextIssue(club.currentCycle);
    // The last cycle is asked for by an id six past the next issue's: 40 leads to 46.
    return c.json(cycleFrom(first, first.id + 6));
  });
  // Has to stay below the named routes, because Hono tries handlers in the order of registration
  // and :id would match "carousel" as well.
  v2.get("/lit-mag/:id", (c) => {
    const product = findProduct(club, c.req.param("id") === "3" ? MAGAZINE : c.req.param("id"));
    if (product?.productType !== "litMag") {
      throw new HTTPException(404, { message: "We can’t find that issue." });
    }
    // The current cycle's page is spread last, so its fields win over the product's.
    return c.json({ ...product, ...magazinePage(club.currentCycle) });
  });

  v2.post("/lit-mag/subscribe", (c) => {
    return c.json(subscribe(signedIn(c, club), "Quillet Enrollment"));
  });
  v2.post("/lit-mag/rejoin", async (c) => {
    const member = signedIn(c, club);
    const { payment } = await c.req.json();
    // The new card must be in place before subscribe looks at it. It stays on the member even when
    // subscribe then refuses.
    if (payment) member.card = savedCard(payment, member.address?.zip);
    return c.json(subscribe(member, "Quillet Renewal"));
  });
};
