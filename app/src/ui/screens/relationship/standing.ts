import { creditExpiry, hasLeft } from "@/services/account/accountRules";
import { formatDate } from "@/services/formatDate";
import type { Account } from "@/types";

/** The date before which a member whose card has failed has to update it. */
export const updateCardBefore = ({ effectiveDate }: Partial<Account>) => {
  return formatDate(effectiveDate ? creditExpiry(effectiveDate) : new Date(), "mm/dd/yyyy");
};

/** Whether the member has left, or is in the grace period before that. */
export const hasLapsed = ({ policy }: Partial<Account>) =>
  hasLeft(policy) || (policy?.type === "Rejoin" && policy.subType === "Grace Period");

export const hasCardFailed = ({ policy }: Partial<Account>) => policy?.subType === "CC Fail";
