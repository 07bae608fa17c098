/*
 * Derives the notice for an account whose membership has lapsed, is paused, has a failed card or
 * is in its grace period. The states are tested in that order and the first match wins; with no
 * match the result is undefined.
 */
import { creditExpiry } from "@/services/account/accountRules";
import { formatDate } from "@/services/formatDate";
import type { Account, Policy } from "@/types";

/**
 * The leading space belongs to the result, as in " on March 05, 2024". An empty day is returned as
 * it is, so the sentence closes without a gap.
 */
const on = (date: Parameters<typeof formatDate>[0]) => {
  const day = formatDate(date, "UTC:mmmm dd, yyyy");
  return day && ` on ${day}`;
};

/** Gift members who have left are not meant here. */
export const isLapsed = (policy: Policy | undefined) =>
  ["Rejoin A", "Rejoin C", "Rejoin F"].includes(policy?.subType ?? "");

/** What a membership that doesn't run normally says of itself, and the step that mends it. */
export const membershipStatus = ({ policy, effectiveDate, renewalDate }: Account) => {
  const subType = policy?.subType;
  // `isLapsed` leaves gift members out, so those of type "Rejoin" are added here. A gift member of
  // type "Member" gets no notice.
  if (isLapsed(policy) || (policy?.type === "Rejoin" && subType === "Gift")) {
    return {
      hed: "Missing your reads.",
      dek: `Your membership was canceled${on(effectiveDate)}. Pick back up where you left off.`,
      cta: "Rejoin today",
      leadsTo: "rejoin",
    } as const;
  }
  if (subType === "Pause") {
    return {
      hed: "Your subscription is paused.",
      dek: `Your subscription will automatically resume${on(renewalDate)}.`,
      cta: "Resume early",
      leadsTo: "rejoin",
    } as const;
  }
  if (subType === "CC Fail") {
    return {
      hed: "Your membership failed to renew.",
      dek: "Please update your card to continue.",
      cta: "Update payment method",
      leadsTo: "ccFailRejoin",
    } as const;
  }
  // The expiry is counted from the effective date, so without one this notice is left out.
  if (subType === "Grace Period" && effectiveDate) {
    return {
      hed: "Time is running out.",
      dek: `Your credits will expire${on(creditExpiry(effectiveDate))}. Want to keep going?`,
      cta: "Renew my plan",
      leadsTo: "rejoin",
    } as const;
  }
};
