import { creditExpiry, hasLeft } from "@/services/account/accountRules";
import type { Account } from "@/types";
import { onDay } from "../onDay";

/** What a membership that doesn't run normally says of itself, and the step that mends it. */
export const membershipStatus = ({ policy, effectiveDate, renewalDate }: Account) => {
  const subType = policy?.subType;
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
  if (subType === "Grace Period" && effectiveDate) {
    return {
      hed: "Time is running out.",
      dek: `Your credits will expire${onDay(creditExpiry(effectiveDate))}. Want to keep going?`,
      cta: "Renew my plan",
      leadsTo: "rejoin",
    } as const;
  }
};
