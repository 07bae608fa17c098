/*
 * Sells gift memberships and redeems their codes. A purchase stores a random code with the id of
 * its plan in club.state.gifts; redeeming finds the plan there, adds its credits to the account
 * and then moves the code to redeemedGifts. Looking up a code changes nothing, so a gift can be
 * shown before it is redeemed.
 */
import { randomBytes } from "node:crypto";
import { HTTPException } from "hono/http-exception";
import type { Account, Plan } from "@/types";
import { signedIn } from "../identity";
import { enterOrder, paidOrder, planFacts } from "../planOrder";
import { cycleActions, policy } from "../seed/members";
import { holdsFor } from "../seed/offers";
import { isGiftPlan } from "../seed/plans";
import type { Routers } from ".";
import { enroll, moveTo } from "./account";
import { savedCard } from "./commerce";
import { discounted } from "./quotes";

const refuse = (status: 400 | 402 | 404 | 409, message: string) => new HTTPException(status, { message });

/** Memberships that are given away: buying one, and redeeming its code. */
export const giftRoutes = ({ v2, club }: Routers) => {
  v2.get("/gift/landing", (c) => c.json(club.state.giftPages));

  const giftPlan = (given: string): Plan => {
    // Codes are kept in capitals, so " ab12cd34 " finds AB12CD34.
    const code = given.trim().toUpperCase();
    if (club.state.redeemedGifts.includes(code))
      throw refuse(409, "The gift code you entered has already been redeemed.");
    const plan = club.state.plans.find(({ id }) => id === club.state.gifts[code]);
    if (!plan) throw refuse(404, "That gift code is invalid.");
    return plan;
  };
  v2.get("/gift/:code", (c) => c.json(giftPlan(c.req.param("code"))));

  v2.put("/gift/:code", async (c) => {
    const code = c.req.param("code").trim().toUpperCase();
    // Throws for a used or unknown code before anything on the account has changed.
    const plan = giftPlan(code);
    const member = signedIn(c, club);
    const { account } = member;
    // The app sends its whole account, of which only the address may be new.
    const { address }: Account = await c.req.json();
    if (address?.street1) moveTo(member, address, account.id + 5000);
    account.credits = (account.credits ?? 0) + plan.credits;
    account.lastPlan = plan;
    // Someone who is a member already keeps their policy and renewal plan, and gains only the
    // credits and the last plan. Anyone else becomes a gift member with no plan to renew.
    if (account.policy?.type !== "Member") {
      account.policy = policy("Member", { subType: "Gift", name: "Gift" });
      account.renewalPlan = null;
      account.accountRenewalPlan = null;
      enroll(account, club.currentCycle);
      account.cycleActions = cycleActions(true);
    }
    const order = paidOrder(member, account.id * 1000 + plan.id, club.today, 0, {
      ...planFacts(plan, 0),
      type: "enrollment",
      payment: { type: "Gift" },
    });
    // Filed under the gift code, so that each redeemed gift adds an entry beside the earlier
    // purchases.
    enterOrder(club, member, ({ subscriptionPurchases }) => ({
      subscriptionPurchases: { ...subscriptionPurchases, [code]: order },
    }));
    // Both steps are needed: the first ends the code, and the second lets a later try hear that it
    // was redeemed instead of that it is invalid.
    delete club.state.gifts[code];
    club.state.redeemedGifts.push(code);
    return c.json(account);
  });

  v2.post("/gift", async (c) => {
    const member = signedIn(c, club);
    const { gift = {}, payment, zipcode, currencyCode = "USD" } = await c.req.json();
    const plan = club.state.plans.find(({ id }) => id === gift.plan?.id);
    if (!plan || !isGiftPlan(plan)) throw refuse(400, "Please choose a gift plan.");
    if (gift.deliveryMethod === "card" && currencyCode === "CAD")
      throw refuse(400, "We can’t mail gift cards in Canada. Please send it by e-mail.");
    // The promotion may arrive as plain text or as an object with a code.
    const code = typeof gift.promo === "string" ? gift.promo : gift.promo?.code;
    const promo = code ? club.state.promos[String(code).toUpperCase()] : undefined;
    // A code that is unknown or doesn't suit the plan stops the purchase, so the buyer is not
    // charged the full price unawares.
    if (code && !(promo && holdsFor(promo, plan)))
      throw refuse(400, "That promotion doesn’t hold for gifts.");
    // A card sent with the order replaces the saved one. Without it, the saved card has to do.
    if (payment?.nonce) member.card = savedCard(payment.nonce, zipcode);
    if (!member.card || member.card.isRefused)
      throw refuse(402, "Your card was declined. Please try another one.");

    const price = (currencyCode === "CAD" ? plan.cadPrice : plan.price) ?? 0;
    // Has to be read before the order is added below, or no gift would count as the first.
    const isFirst = member.giftOrders.length === 0;
    // Four random bytes give eight hexadecimal digits, in capitals because giftPlan looks codes up
    // that way.
    const giftCode = randomBytes(4).toString("hex").toUpperCase();
    club.state.gifts[giftCode] = plan.id;
    // A discount can leave fractions of a cent, so 33.3333 is stored as 33.33.
    member.giftOrders.push({
      code: giftCode,
      price: Math.round((promo ? discounted(price, promo) : price) * 100) / 100,
      currencyCode,
      gift,
    });
    if (isFirst) {
      member.account.coupons = [
        ...(member.account.coupons ?? []),
        { type: "Gift Purchase", status: "Unused", isExpired: false, used: false },
      ];
    }
    return c.json({ getCoupon: isFirst });
  });
};
