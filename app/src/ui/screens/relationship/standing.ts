import { formatDate } from "@/services/formatDate";
import type { Account } from "@/types";

const SIXTY_DAYS = 5_184_000_000;

/** Until when a member whose card has failed keeps what they have reached. */
export const updateCardBefore = ({ effectiveDate }: Partial<Account>) => {
  const failed = effectiveDate ? new Date(effectiveDate).getTime() + SIXTY_DAYS : new Date();
  return formatDate(failed, "mm/dd/yyyy");
};

const lapses = ["Rejoin A", "Rejoin C", "Rejoin F", "Grace Period", "Gift"];

export const hasLapsed = ({ policy }: Partial<Account>) =>
  policy?.type === "Rejoin" && lapses.includes(policy.subType ?? "");

export const hasCardFailed = ({ policy }: Partial<Account>) => policy?.subType === "CC Fail";
