/*
 * Handles sign-up, joining, renewal choices, profile edits, referrals and addresses on the club's
 * state. Signing up stores a prospect and opens a session; joining finds that member again,
 * settles plan, membership and card, and only then enters the order and turns the prospect into a
 * member. Handlers change the member object in place. Joining and profile edits end with reprice,
 * once the changes to card, address and policy are done.
 */
import { HTTPException } from "hono/http-exception";
import type { Account, Address, Cycle, JoinRequest } from "@/types";
import { reprice } from "../box";
import { openSession, signedIn, visitor } from "../identity";
import { enterPlan } from "../planOrder";
import { beginChallenge } from "../seed/challenge/readers";
import { cycleActions, newProspect, policy } from "../seed/members";
import { cycleFrom } from "../seed/months";
import { holdsFor } from "../seed/offers";
import { isGiftPlan } from "../seed/plans";
import { postalAddress } from "../seed/towns";
import type { Member } from "../state";
import { taxRateOf } from "../tax";
import type { Routers } from ".";
import { savedCard } from "./commerce";
import { priceOf } from "./quotes";

const EDITABLE = ["firstName", "lastName", "countryCode", "pictureUrl", "birthday"] as const;

const isEmail = (text: string) => /^\S+@\S+\.\S+$/.test(text);

/**
 * The caller picks the new id, and an id or tax rate in the sent address is overwritten: the rate
 * comes from the zip. The account's addressId must follow, or it would point at the former
 * address.
 */
export const moveTo = (member: Member, address: Address, id: number) => {
  const countryCode = address.countryCode ?? member.account.countryCode;
  member.address = { ...address, id, countryCode, taxRate: taxRateOf(address.zip) };
  member.account.addressId = id;
};

/** Gives a first-time member a tier and the month in which they joined. Others keep theirs. */
export const enroll = (account: Account, { id, startDate }: Cycle) => {
  // Comes first because the stats below copy the tier.
  account.loyaltyTier ??= "New Member";
  account.loyaltyStats = { ...account.loyaltyStats, loyaltyTier: account.loyaltyTier };
  account.enrollCycle ??= { id, startDate };
};

/** Signing up, joining and what members change about themselves. */
export const accountRoutes = ({ v0, v1, v2, club }: Routers) => {
  v1.post("/account", async (c) => {
    const { account } = await c.req.json();
    const email = String(account?.email ?? "").trim();
    if (!isEmail(email)) {
      throw new HTTPException(422, { message: "Please enter a valid email." });
    }
    // Both checks come before an id is taken, so a refused sign-up leaves no account behind.
    if (club.memberByEmail(email)) {
      throw new HTTPException(409, { message: "Looks like you already have an account." });
    }
    const id = club.nextAccountId();
    const prospect = newProspect(id, email, account.countryCode ?? "US", club.currentCycle);
    beginChallenge(prospect, club.state.products);
    club.state.accounts[id] = prospect;
    openSession(c, club, prospect);
    return c.json(prospect.account);
  });

  v1.put("/account", async (c) => {
    const member = signedIn(c, club);
    const sent: Account & { password?: string } = await c.req.json();
    const { account } = member;
    // An unchanged address skips the lookup, which would find the member's own account and refuse
    // the update.
    if (sent.email && sent.email !== account.email) {
      if (club.memberByEmail(sent.email)) {
        throw new HTTPException(409, { message: "Another account has that e-mail address." });
      }
      account.email = sent.email;
    }
    // The app sends its whole record, part of it older than the club's own: only what members edit counts.
    for (const field of EDITABLE)
      if (sent[field] !== undefined) Object.assign(account, { [field]: sent[field] });
    // Missing parts are dropped first, so a member with only a first name gets no trailing space.
    account.name = [account.firstName, account.lastName].filter(Boolean).join(" ");
    if (sent.password) {
      member.password = sent.password;
      account.hasPassword = true;
    }
    const { address } = sent;
    // The comparison is on JSON text, so the same fields in another order count as a move too.
    // Each move takes the next id: account 7 without an address gets 7 + 5000 + 1 = 5008, and 5009
    // the time after.
    const isMove = address?.street1 && JSON.stringify(address) !== JSON.stringify(member.address);
    if (isMove) moveTo(member, address, Number(member.address?.id ?? account.id + 5000) + 1);
    reprice(member);
    return c.json(account);
  });

  v2.put("/account/createUserAccount", (c) => {
    const { account } = signedIn(c, club);
    if (account.policy?.type === "Lead") account.policy = policy("User", { canPayForAddOn: false });
    return c.json(account);
  });

  v1.post("/account/join", async (c) => {
    const member = signedIn(c, club);
    const request: JoinRequest = await c.req.json();
    const { plan, renewalPlan, nonce, stripeInfo, isUpsell, promoCode } = request;
    const bought = club.state.plans.find(({ id }) => id === plan?.id);
    if (!bought || isGiftPlan(bought)) throw new HTTPException(400, { message: "Please choose a plan." });
    // A second press, or one on an old page, must not charge the member again.
    const { type, subType } = member.account.policy ?? {};
    // Only a membership with the subType Credit is turned away; one with another subType, such as
    // CC Fail, may pay again, and so may an upsell.
    if (!isUpsell && type === "Member" && subType === "Credit") {
      throw new HTTPException(409, { message: "You’re a member already." });
    }
    const token = stripeInfo?.paymentMethodId ?? nonce;
    // The app may send the id of the card that is saved already, which must not replace it.
    if (token && token !== `pm_${member.account.id}`) member.card = savedCard(token, member.address?.zip);
    // No order, credit or policy has been written yet, so a declined card leaves those as they
    // were.
    if (!member.card || member.card.isRefused) {
      throw new HTTPException(402, { message: "Your card was declined. Please try another one." });
    }
    const { account } = member;
    const cycle = club.currentCycle;
    const promo = club.state.promos[promoCode?.toUpperCase() ?? ""];
    // A code that is unknown or doesn't cover this plan isn't an error: the price is then worked
    // out without a promo.
    const holding = promo && holdsFor(promo, bought) ? promo : undefined;
    // Must run before the policy below is replaced: for a member whose card failed, enterPlan
    // files a renewal, but with the new subType Credit it would file an enrollment.
    enterPlan(club, member, bought, priceOf(bought, holding, account.countryCode ?? "US"), isUpsell);
    if (!isUpsell) {
      account.policy = policy("Member", { subType: "Credit" });
      enroll(account, cycle);
      const hasResponse = account.cycleActions?.hasCycleResponse;
      // A member who has already answered this cycle keeps that answer. For the others,
      // canJoinWithShipment is true only when the picking period is closed.
      if (!hasResponse) {
        const isLate = !club.state.store.pickingPeriodOpen;
        account.cycleActions = { ...cycleActions(true), canJoinWithShipment: isLate };
      }
    }
    // Credits add up, so what is left from an earlier plan stays: 1 left and a plan of 3 make 4.
    account.credits = (account.credits ?? 0) + bought.credits;
    account.lastPlan = bought;
    const next = renewalPlan ?? bought;
    account.renewalPlan = { ...next, renewalPlanId: next.id };
    account.accountRenewalPlan = next;
    // The plan's cycles count from the current one: in cycle 120, a plan of 3 cycles renews at the
    // start of cycle 123.
    member.renewalDate = cycleFrom(cycle, cycle.id + bought.cycles).startDate;
    member.status = "OK";
    reprice(member);
    return c.json({ ok: true });
  });

  v1.put("/account/renewInto/:plan", (c) => {
    const { account } = signedIn(c, club);
    const { planSets } = club.state;
    // Members choose from the plan set of their policy, plus two more sets when the query asks for
    // them. A set that is missing adds no plans.
    const offered = [account.policy?.planSet];
    if (c.req.query("overridePlans") === "true") offered.push(planSets["exp93 var1"], planSets["exp93 var2"]);
    const plan = offered
      .flatMap((set) => Object.values(set?.tracks ?? {}).flat())
      .find((one) => String(one?.id) === c.req.param("plan"));
    if (!plan) throw new HTTPException(400, { message: "That plan is no longer available." });
    account.renewalPlan = { ...plan, renewalPlanId: plan.id };
    account.accountRenewalPlan = plan;
    return c.json(account);
  });
  v1.put("/account/markDeleteAccount", (c) => {
    const member = signedIn(c, club);
    if (member.account.policy?.type === "Member") {
      throw new HTTPException(409, { message: "Please cancel your membership first." });
    }
    member.isDeletionAsked = true;
    return c.json({ ok: true });
  });

  v1.get("/account/referral", (c) => c.json(signedIn(c, club).referrals));
  v1.post("/account/referral", async (c) => {
    const member = signedIn(c, club);
    const email = String((await c.req.json()).email ?? "").trim();
    if (!isEmail(email)) throw new HTTPException(422, { message: "Please enter a valid email." });
    if (club.memberByEmail(email)) {
      throw new HTTPException(409, { message: "Your friend is a member already." });
    }
    // The Set drops an address that was invited before, so asking twice adds no second entry.
    member.invitations = [...new Set([...member.invitations, email])];
    return c.json({ ok: true });
  });
  v1.get("/account/referral/:code", (c) => {
    const referrer = Object.values(club.state.accounts).find(
      ({ account }) => account.referCode === c.req.param("code"),
    );
    if (!referrer) throw new HTTPException(404, { message: "That code belongs to nobody." });
    const { id, firstName, lastName, pictureUrl, referCode } = referrer.account;
    return c.json({ id, firstName, lastName, pictureUrl, referCode });
  });
  v0.get("/account/rafSkipRenewalOfferData", (c) => {
    const member = visitor(c, club);
    if (!member) return c.json({});
    return c.json({
      hasEarnedRafSkipRenewalOffer: member.hasEarnedRafSkipRenewalOffer,
      rafContent: club.state.rafContent,
    });
  });

  v1.get("/address/:id", (c) => c.json(signedIn(c, club).address));
  v1.put("/address/validate", async (c) => {
    const { street, zip } = await c.req.json();
    // When nothing is found, or no street was sent, the answer is an empty list and not an error.
    const found = street && postalAddress(String(street), String(zip ?? ""));
    return c.json({ addresses: found ? [found] : [] });
  });
};
