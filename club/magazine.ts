import type { Club } from "./club";
import { renewalOf } from "./seed/magazine";
import type { Member } from "./state";

/** Begins a member's subscription to the magazine, which renews by itself. */
export const startSubscription = (club: Club, member: Member) => {
  const { account } = member;
  // The app reads the magazine's cards again when the policy has another id.
  const id = (account.litMagPolicy?.id ?? 0) + 1;
  account.litMagPolicy = { ...account.litMagPolicy, id, type: "Member", isIntroOfferQualified: false };
  account.litMagRenewalPlan = account.litMagPolicy.litMagPlan;
  account.litMagIssues = account.litMagPolicy.litMagPlan?.issues;
  member.litMagRenewalDate = renewalOf(club.currentCycle);
  return account;
};
