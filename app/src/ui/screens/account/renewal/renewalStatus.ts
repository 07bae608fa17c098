import { creditExpiry } from "@/services/account/accountRules";
import { savedCard } from "@/services/account/savedCard";
import { formatDate } from "@/services/formatDate";
import type { Account } from "@/types";
import { isLapsed } from "../plan/planFacts";

/** With the word that leads to it; nothing for a date that is missing. */
const on = (date: Parameters<typeof formatDate>[0], word = " on ") => {
  const day = formatDate(date, "UTC:mmmm dd, yyyy");
  return day && word + day;
};

export interface RenewalStatus {
  hed: string;
  dek: string;
  action?: "rejoin" | "resume" | "updateCard" | "renew" | "addCard";
}

/** What the next renewal brings, and the step that the member can take. */
export const renewalStatus = (account: Account): RenewalStatus => {
  const { policy, renewalPlan, lastPlan, renewalDate, effectiveDate, paymentMethod, cycles } = account;
  const { type, subType } = policy ?? {};
  const isGift = type === "Member" && subType === "Gift";
  const hed = `${isGift ? "Gift" : lastPlan?.cycles === 12 ? "Yearly" : "Monthly"} membership`;
  const soon = typeof cycles === "number" && cycles < 1 ? " at the end of the month" : on(renewalDate);

  if (isLapsed(policy) || (type === "Rejoin" && subType === "Gift")) {
    const dek = `Your membership was canceled${on(effectiveDate)}. Rejoin today for more great reads!`;
    return { hed, dek, action: "rejoin" };
  }
  if (subType === "Pause") {
    const dek = `Your subscription will automatically resume${on(renewalDate)}.`;
    return { hed: "Your subscription is paused.", dek, action: "resume" };
  }
  if (subType === "CC Fail") {
    const dek = "Your membership failed to renew. Please update your account to continue.";
    return { hed, dek, action: "updateCard" };
  }
  if (subType === "Grace Period" && effectiveDate) {
    const dek = `Your credits will expire${on(creditExpiry(effectiveDate))}. Want to keep going? Choose a renewal plan.`;
    return { hed, dek, action: "renew" };
  }
  if (!renewalPlan?.id) return { hed, dek: `Your current plan will expire${on(renewalDate, " on \n")}.` };
  if (isGift && !savedCard(paymentMethod)) {
    return { hed, dek: `Your current plan will expire${soon}.`, action: "addCard" };
  }
  return { hed, dek: `Your current plan will renew${soon}.` };
};
