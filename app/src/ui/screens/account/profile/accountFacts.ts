/*
 * Derives flags and a plan label from the policy, the renewal plan and the payment method, without
 * keeping any state.
 */
import { mustChoosePlan, readsFromGift } from "@/services/account/accountRules";
import { savedCard } from "@/services/account/savedCard";
import type { Account } from "@/types";

/** The facts of a membership that decide what "My account" shows. */
export const accountFacts = (account: Account) => {
  // Without a policy both values are undefined, so the comparisons with them below are false.
  const { type, subType } = account.policy ?? {};
  return {
    isRejoin: type === "Rejoin",
    isCardFailure: subType === "CC Fail",
    needsCard: readsFromGift(account) && Boolean(account.renewalPlan) && !savedCard(account.paymentMethod),
    showsMemberSince:
      (type === "Member" || type === "Courtesy") && (subType === "Credit" || subType === "Gift"),
    isChoicePending: mustChoosePlan(account),
  };
};

export const planLabel = (account: Account, hasAudiobooks: boolean) => {
  const { policy, renewalPlan } = account;
  // Settled first, so a paused account with a 12-cycle plan reads "Paused" and not "Annual plan".
  if (policy?.type === "Rejoin") {
    if (policy.subType === "Pause") return "Paused";
    return policy.subType === "CC Fail" ? "Failed renewal" : "Canceled";
  }
  if (readsFromGift(account)) return "Gift";
  const isYearly = renewalPlan?.cycles === 12;
  if (!hasAudiobooks) return isYearly ? "Yearly" : "Monthly";
  if (isYearly) return "Annual plan";
  // A missing renewal plan also ends here and reads as one credit.
  return renewalPlan?.credits === 2 ? "2 credit plan" : "1 credit plan";
};
