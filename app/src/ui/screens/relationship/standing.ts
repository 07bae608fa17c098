import { creditExpiry, hasLeft } from "@/services/account/accountRules";
import { formatDate } from "@/services/formatDate";
import type { Account } from "@/types";

/** Until when a member whose card has failed keeps what they have reached. */
export const updateCardBefore = ({ effectiveDate }: Partial<Account>) => {
  return formatDate(effectiveDate ? creditExpiry(effectiveDate) : new Date(), "mm/dd/yyyy");
};

/** Has left, or is about to. */
export const hasLapsed = ({ policy }: Partial<Account>) =>
  hasLeft(policy) || (policy?.type === "Rejoin" && policy.subType === "Grace Period");

export const hasCardFailed = ({ policy }: Partial<Account>) => policy?.subType === "CC Fail";
