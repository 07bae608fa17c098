/*
 * Maps the account to at most one notice, the first state that matches, and returns undefined for
 * a membership in good standing. `MembershipCtaBlock` then renders nothing, or turns `leadsTo`
 * into the action of its button.
 */
import { creditExpiry, hasLeft } from "@/services/account/accountRules";
import type { Account } from "@/types";
import { onDay } from "../onDay";

/** The notice for a membership that has ended, is paused or can't renew, and the page that its button opens. */
export const membershipStatus = ({ policy, effectiveDate, renewalDate }: Account) => {
  const subType = policy?.subType;
  // Tested first, so having left wins over the states below. Without an effective date the
  // sentence ends at "canceled".
  if (hasLeft(policy)) {
    return {
      hed: "Missing your reads.",
      dek: `Your membership was canceled${onDay(effectiveDate)}. Pick back up where you left off.`,
      cta: "Rejoin today",
      leadsTo: "rejoin",
    } as const;
  }
  if (subType === "Pause") {
    return {
      hed: "Your subscription is paused.",
      dek: `Your subscription will automatically resume${onDay(renewalDate)}.`,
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
  // Without an effective date no expiry can be derived, so there is no notice at all.
  if (subType === "Grace Period" && effectiveDate) {
    return {
      hed: "Time is running out.",
      dek: `Your credits will expire${onDay(creditExpiry(effectiveDate))}. Want to keep going?`,
      cta: "Renew my plan",
      leadsTo: "rejoin",
    } as const;
  }
};
