import type { Club } from "./club";
import { renewalOf } from "./seed/magazine";
import type { Member } from "./state";

/** Begins a member's subscription to the magazine, which renews by itself. */
export const startSubscription = (club: Club, member: Member) => {
  const { account } = member;
  account.litMagPolicy = { ...account.litMagPolicy, type: "Member", isIntroOfferQualified: false };
  account.litMagRenewalPlan = account.litMagPolicy.litMagPlan;
  account.litMagIssues = account.litMagPolicy.litMagPlan?.issues;
  member.litMagRenewalDate = renewalOf(club.currentCycle);
  return account;
};
