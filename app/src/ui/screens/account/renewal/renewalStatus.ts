/*
 * Puts the state of a membership into words and names the step that fits it. The checks run from
 * the most pressing state to the ordinary one and the first match returns, so their order matters:
 * having left comes before a pause, a failed payment and the grace period, and the renewal plan
 * counts after all of these.
 */
import { creditExpiry, hasLeft, readsFromGift } from "@/services/account/accountRules";
import { savedCard } from "@/services/account/savedCard";
import type { Account } from "@/types";
import { onDay } from "../onDay";

export interface RenewalStatus {
  hed: string;
  dek: string;
  /**
   * Absent when there is nothing for the member to do.
   */
  action?: "rejoin" | "resume" | "updateCard" | "renew" | "addCard";
}

/** What the next renewal brings, and the step that the member can take. */
export const renewalStatus = (account: Account): RenewalStatus => {
  const { policy, renewalPlan, lastPlan, renewalDate, effectiveDate, paymentMethod, cycles } = account;
  const subType = policy?.subType;
  const isGift = readsFromGift(account);
  // A gift goes before the length of the last plan, so a gift member reads "Gift membership" even
  // after a 12-cycle plan.
  const hed = `${isGift ? "Gift" : lastPlan?.cycles === 12 ? "Yearly" : "Monthly"} membership`;
  // With 0 cycles left the text says "at the end of the month", with 1 or more it names the
  // renewal date. The type check keeps a null from passing as 0, since `null < 1` is true.
  const soon = typeof cycles === "number" && cycles < 1 ? " at the end of the month" : onDay(renewalDate);

  if (hasLeft(policy)) {
    const dek = `Your membership was canceled${onDay(effectiveDate)}. Rejoin today for more great reads!`;
    return { hed, dek, action: "rejoin" };
  }
  if (subType === "Pause") {
    const dek = `Your subscription will automatically resume${onDay(renewalDate)}.`;
    return { hed: "Your subscription is paused.", dek, action: "resume" };
  }
  if (subType === "CC Fail") {
    const dek = "Your membership failed to renew. Please update your account to continue.";
    return { hed, dek, action: "updateCard" };
  }
  // Without an `effectiveDate` there is no expiry to compute, and the account falls through to the
  // plan checks below.
  if (subType === "Grace Period" && effectiveDate) {
    const dek = `Your credits will expire${onDay(creditExpiry(effectiveDate))}. Want to keep going? Choose a renewal plan.`;
    return { hed, dek, action: "renew" };
  }
  if (!renewalPlan?.id) return { hed, dek: `Your current plan will expire${onDay(renewalDate, " on \n")}.` };
  // A gift member may have picked a renewal plan without a card to charge, so the text says
  // "expire" and asks for billing info.
  if (isGift && !savedCard(paymentMethod)) {
    return { hed, dek: `Your current plan will expire${soon}.`, action: "addCard" };
  }
  return { hed, dek: `Your current plan will renew${soon}.` };
};
