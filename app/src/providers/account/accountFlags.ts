/*
 * Turns the account and two facts about the club into a flat set of flags. Plain comparisons with
 * the policy, the magazine's policy, the loyalty tier and the coupons are made here, while the
 * decisions on joining, voting and the magazine's eligibility come from the account rules. Without
 * an account, the comparisons made here give false.
 */
import type { AccountFlags } from "@/providers/account/accountContext";
import {
  canStillJoin,
  checkIfAccountCanVote,
  checkIsLitMagSubscriber,
  checkLitMagEligibility,
  checkLitMagSubscriptionUpsellEligibility,
} from "@/services/account/accountRules";
import type { Account, Cycle } from "@/types";

interface ClubFacts {
  currentCycle?: Cycle | null;
  isPickingPeriodOpen?: boolean | null;
}

export const accountFlags = (
  account: Account | undefined,
  { currentCycle, isPickingPeriodOpen }: ClubFacts,
): AccountFlags => {
  const policy = account?.policy;
  const litMagPolicy = account?.litMagPolicy;
  // Serves as both canJoin and isPreEnroll, so these two flags can't differ.
  const canJoin = canStillJoin(account);
  // Both eligibility checks of the magazine read this one object. Their results count only if
  // there is an account.
  const facts = { account, currentCycle, pickingPeriodOpen: isPickingPeriodOpen };
  return {
    canJoin,
    canVote: checkIfAccountCanVote(account),
    isMember: policy?.type === "Member",
    isCourtesy: policy?.type === "Courtesy",
    isGiftMember: policy?.subType === "Gift",
    isPreEnroll: canJoin,
    isRejoin: policy?.type === "Rejoin",
    isFriend: account?.loyaltyTier === "Friend",
    isBFF: account?.loyaltyTier === "BFF",
    hasLitMagCoupon: Boolean(
      account?.coupons?.some(
        ({ type, isExpired, status }) => type === "Literary Magazine" && !isExpired && status === "Unused",
      ),
    ),
    isLitMagNonMember: litMagPolicy?.type === "NonMember",
    isLitMagMember: litMagPolicy?.type === "Member",
    isLitMagCCFail: litMagPolicy?.type === "CC Fail",
    isLitMagSubscriber: checkIsLitMagSubscriber(litMagPolicy).isLitMagSubscriber,
    isIntroOfferQualified: litMagPolicy?.isIntroOfferQualified === true,
    isLitMagEligible: Boolean(account) && checkLitMagEligibility(facts).isLitMagEligible,
    isLitMagSubscriptionUpsellEligible:
      Boolean(account) && checkLitMagSubscriptionUpsellEligibility(facts).isLitMagSubscriptionUpsellEligible,
  };
};
