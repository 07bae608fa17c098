import { canStillJoin } from "@/services/account/accountRules";
import { findFeature } from "@/services/features/showAppFeature";
import type { Account, AppFeature } from "@/types";

/**
 * Whether the home is the feed, not the month's books: for whoever has not joined yet, and for a member once this month's
 * box is answered or can no longer be.
 */
export const hasFeed = (account: Account, features: AppFeature[], isPickingPeriodOpen: boolean) => {
  if (canStillJoin(account)) return true;
  const type = account.policy?.type;
  const isDynamicHome = findFeature(features, "Dynamic home")?.status === "Active";
  const isAnswered = Boolean(account.cycleActions?.hasCycleResponse);
  return (type === "Member" || type === "Courtesy") && isDynamicHome && (isAnswered || !isPickingPeriodOpen);
};
