import type { Account, Cycle, LitMagPolicy, Policy } from "@/types";

export const LitMagPolicyType = {
  NonMember: "NonMember",
  Member: "Member",
  CCFail: "CC Fail",
  Cancellation: "Cancellation",
} as const;

interface LitMagFacts {
  account?: Account | null;
  pickingPeriodOpen?: boolean | null;
  currentCycle?: Cycle | null;
}

const isOneOf = (value: string | null | undefined, values: readonly string[]) =>
  value != null && values.includes(value);

/** Whether somebody is a member or has been one. They have a plan, orders and an address. */
export const isMemberLike = (account?: Account | null): boolean =>
  isOneOf(account?.policy?.type, ["Member", "Rejoin", "Courtesy"]);

/** Whether somebody has never been a member. */
export const canStillJoin = (account?: Account | null): boolean =>
  isOneOf(account?.policy?.type, ["Lead", "User", "Visitor"]);

/** Whether somebody has at most entered an e-mail address, and hasn't signed up yet. */
export const isProspect = (account?: Account | null): boolean =>
  isOneOf(account?.policy?.type, ["Lead", "Visitor"]);

/** Whether the membership runs normally, so that there is nothing to renew. */
export const isRunningMember = (account?: Account) =>
  account?.policy?.type === "Member" && account.policy.subType === "Credit";

/** Whether a gift member has no plan for the time after the gift, or has to choose another one. */
export const mustChoosePlan = (account?: Account | null): boolean =>
  account?.policy?.subType === "Gift" &&
  (!account.renewalPlan || Boolean(account.policy.mustRenew) || Boolean(account.renewalPlan.mustRenew));

/** Whether the membership is a gift that hasn't ended. */
export const readsFromGift = (account?: Account | null): boolean =>
  account?.policy?.type === "Member" && account.policy.subType === "Gift";

/** Whether the member has cancelled. False after a gift that has ended. */
export const hasCanceled = (policy?: Policy | null): boolean =>
  isOneOf(policy?.subType, ["Rejoin A", "Rejoin C", "Rejoin F"]);

/** Whether the membership has ended, by cancelling or with a gift. */
export const hasLeft = (policy?: Policy | null): boolean =>
  hasCanceled(policy) || (policy?.type === "Rejoin" && policy.subType === "Gift");

/** Credits and the loyalty tier end sixty days after the membership. */
export const creditExpiry = (effectiveDate: string) => new Date(Date.parse(effectiveDate) + 5_184_000_000);

/** Whether the member may vote for the annual award. */
export const checkIfAccountCanVote = (account?: Account | null): boolean =>
  isOneOf(account?.loyaltyStats?.loyaltyTier, ["Friend", "BFF", "Soulmate"]) &&
  (account?.policy?.type === "Member" || isOneOf(account?.policy?.subType, ["CC Fail", "Pause"]));

/** Whether the member is one box short of being a Friend. */
export const checkIfAccountIsAlmostFriend = (account?: Account | null): boolean =>
  (account?.loyaltyStats?.boxes ?? 0) === 2 && !account?.cycleActions?.hasCycleResponse;

export const checkIsLitMagSubscriber = (policy?: LitMagPolicy | null) => ({
  isLitMagSubscriber: isOneOf(policy?.type, [
    LitMagPolicyType.Member,
    LitMagPolicyType.CCFail,
    LitMagPolicyType.Cancellation,
  ]),
});

/** A magazine comes out every other cycle; an unknown cycle counts as a launch month. */
export const checkIsLitMagLaunchMonth = (cycleId?: number | null) => ({
  isLitMagLaunchMonth: cycleId == null || cycleId % 2 !== 0,
});

const isInLitMagTier = (account?: Account | null) =>
  isOneOf(account?.loyaltyStats?.loyaltyTier, ["Friend", "BFF"]);

const isMemberBetweenLaunches = ({ account, pickingPeriodOpen, currentCycle }: LitMagFacts) =>
  account?.policy?.type === "Member" &&
  !checkIsLitMagLaunchMonth(currentCycle?.id).isLitMagLaunchMonth &&
  pickingPeriodOpen === true;

/** May the member add the magazine to a box? It is not sent to Canada. */
export const checkLitMagEligibility = (facts: LitMagFacts) => {
  const { account } = facts;
  return {
    isLitMagEligible:
      account?.countryCode !== "CA" &&
      (isInLitMagTier(account) ||
        checkIsLitMagSubscriber(account?.litMagPolicy).isLitMagSubscriber ||
        (isMemberBetweenLaunches(facts) && !account?.cycleActions?.hasCycleResponse)),
  };
};

/** May the member be offered the magazine's subscription? */
export const checkLitMagSubscriptionUpsellEligibility = (facts: LitMagFacts) => ({
  isLitMagSubscriptionUpsellEligible:
    facts.account?.countryCode !== "CA" && (isInLitMagTier(facts.account) || isMemberBetweenLaunches(facts)),
});
