/*
 * Changes a member's box through PUT routes in which the names in the query pick the command, and
 * the first one that matches wins. The handlers find the member, refuse with 400 what the rules
 * forbid, and then let helpers such as put, drop, ship or skip do the work on that member. The
 * shared answer takes box and account from the member after the change, since a command may
 * replace the box object.
 */
import type { Context } from "hono";
import { HTTPException } from "hono/http-exception";
import { addOnsAllowed, drop, emptyBox, put, reprice, unusedCoupon } from "../box";
import { findForBox } from "../catalogue";
import type { Club } from "../club";
import { signedIn } from "../identity";
import { isActive } from "../seed/messages";
import { claimOf, givesPrize } from "../seed/prizes";
import { FINALISTS } from "../seed/products";
import { ship, skip, unskip } from "../shipping";
import type { Member } from "../state";
import type { Routers } from ".";

const refuse = (message: string) => new HTTPException(400, { message });

/** A BFF who has neither shipped nor skipped this month gets one finalist of the award for free. */
const getsFinalist = (club: Club, { account, box }: Member, id: number) =>
  club.hasOn("BFF Ship YRVN") &&
  FINALISTS.includes(id) &&
  Boolean(account.cycleActions?.bffMemberNoCycleResponse) &&
  !account.loyaltyStats?.yrvnRedeemed &&
  !box.items?.some(({ isFreeYrvn }) => isFreeYrvn);

/** The box. Its commands are query parameters without a value, such as `?ship`. */
export const boxRoutes = ({ v1, v2, club }: Routers) => {
  const answer = (c: Context, { box, account }: Member) => c.json({ box, messages: [], account });

  v1.get("/box", (c) => c.json(signedIn(c, club).box));

  v1.put("/box", async (c) => {
    const member = signedIn(c, club);
    const query = c.req.query();
    // The emptied box is a new object that carries on the old id.
    if ("clear" in query) member.box = emptyBox(member.box.id!, member.account.countryCode);
    else if ("skip" in query) skip(club, member);
    else if ("unskip" in query) unskip(club, member);
    else if ("ship" in query)
      return c.json({ box: ship(club, member), messages: [], account: member.account });
    else throw refuse("What should happen to the box?");
    return answer(c, member);
  });

  v1.put("/box/promo/:promo", async (c) => {
    const member = signedIn(c, club);
    const { productId, memo } = await c.req.json();
    const claim = claimOf(productId);
    const product = findForBox(club, productId);
    // The product must exist, be a prize and belong to the promo in the path. Whether the member
    // has won it is a separate question, settled next by a message that must be active.
    if (!product || !claim || !givesPrize(c.req.param("promo"), Number(productId)))
      throw refuse("That prize is no longer available.");
    if (!isActive(member.messages, claim)) throw refuse("That prize has yet to be won.");
    put(member, { ...product, isRCReward: true }, { isPromo: true, rcReward: { memo } });
    return c.json({ ok: true });
  });

  v1.put("/box/:product", async (c) => {
    const member = signedIn(c, club);
    const id = c.req.param("product");
    const query = c.req.query();
    const isLine = (item: { product: { id: number } }) => String(item.product.id) === id;

    // Removing and paying come before the catalogue lookup below, so a line whose title can no
    // longer be found there can still be changed.
    if ("remove" in query) {
      drop(member, isLine);
      return answer(c, member);
    }
    if ("paymentType" in query) {
      const line = member.box.items?.find(isLine);
      if (!line) throw refuse("That book is not in your box.");
      const { paymentType } = await c.req.json();
      if (paymentType === "coupon" && !unusedCoupon(member.account))
        throw refuse("You have no coupon to redeem.");
      // Both flags are set each time, so a new choice undoes the last: cash turns credits off,
      // coupon turns the coupon on, and another value leaves both false.
      line.doNotApplyCredit = paymentType === "cash";
      line.useCoupon = paymentType === "coupon";
      reprice(member);
      return answer(c, member);
    }

    const product = findForBox(club, id);
    if (!product) throw refuse("That title is sold out.");
    // Prizes enter the box through the promo route above, which checks that they were won.
    if (claimOf(id)) throw refuse("You can’t buy a prize. Read for it!");
    if ("selection" in query) {
      if (member.account.cycleActions?.hasCycleResponse)
        throw refuse("You’ve already taken care of this month.");
      put(member, product, { isSelection: true });
      return answer(c, member);
    }
    if ("add" in query) {
      const { litMagSubIntro } = await c.req.json();
      if (litMagSubIntro && !member.account.litMagPolicy?.isIntroOfferQualified)
        throw refuse("The free issue is for new subscribers.");
      const isSwag = product.productType === "swag";
      const isLitMag = product.productType === "litMag";
      // Worked out before put, because a finalist is free only while the box holds no free one.
      const isFreeYrvn = getsFinalist(club, member, product.id);
      // Swag, an intro issue and the free finalist take no add-on place; a magazine without the
      // intro offer does.
      const isAddon = !isSwag && !litMagSubIntro && !isFreeYrvn;
      // The line for this same product is left out, so adding it again isn't blocked by its own
      // place: with room for 2 and add-ons A and B in the box, B passes and C is refused.
      const others = member.box.items?.filter((item) => item.isAddon && !isLine(item)) ?? [];
      if (isAddon && others.length >= addOnsAllowed(member.account))
        throw refuse("Your box is full. Remove an add-on to make room for another one.");
      put(member, product, {
        isFreeYrvn,
        isAddon,
        isSwag,
        isLitMag,
        isEnrollmentLitMag: Boolean(litMagSubIntro),
      });
      return answer(c, member);
    }
    throw refuse("What should happen to the book?");
  });

  v2.get("/box/box_status/:cycle?", (c) => {
    const { shipping } = signedIn(c, club);
    // Without a cycle in the path the current one counts; a cycle with no entry gives null.
    return c.json({ status: shipping[c.req.param("cycle") || club.currentCycle.id] ?? null });
  });
};
