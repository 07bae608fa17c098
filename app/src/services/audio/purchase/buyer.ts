import type { Account } from "@/types";

const MOST_IN_A_MONTH = 3;

const lapsedSubTypes = ["Rejoin A", "Rejoin C", "Rejoin F", "Gift"];

/**
 * What the account says about buying an audiobook. With unknown credits both `needsCredits` and `hasCredits` are false.
 */
export const buyerOf = ({
  policy,
  credits = Number.NaN,
  renewalPlan,
  cycleActions,
  audiobooksPurchasedThisCycle = 0,
}: Partial<Account> = {}) => ({
  isPreEnroll: ["Lead", "Visitor", "User"].includes(policy?.type ?? ""),
  isLapsed: policy?.type === "Rejoin" && lapsedSubTypes.includes(policy.subType ?? ""),
  isCCFail: policy?.subType === "CC Fail",
  isPaused: policy?.subType === "Pause",
  isGiftWithoutCredits: policy?.subType === "Gift" && Boolean(renewalPlan) && credits <= 0,
  /** Whether a gift member without a renewal plan has one credit left. */
  isGiftFinalCredit: policy?.subType === "Gift" && !renewalPlan && credits === 1,
  hasBoughtMost: audiobooksPurchasedThisCycle >= MOST_IN_A_MONTH,
  needsCredits: credits < 1,
  hasCredits: credits >= 1,
  hasResponse: Boolean(cycleActions?.hasCycleResponse),
  hasSkipped: Boolean(cycleActions?.cycleResponseIsSkip),
});
