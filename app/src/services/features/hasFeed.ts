import { canStillJoin } from "@/services/account/accountRules";
import { findFeature } from "@/services/features/showAppFeature";
import type { Account, AppFeature } from "@/types";

/**
 * Whether the home shows the feed instead of the month's books: to anyone who hasn't joined yet, and to members who have
 * answered this month's box or no longer can.
 */
export const hasFeed = (account: Account, features: AppFeature[], isPickingPeriodOpen: boolean) => {
  if (canStillJoin(account)) return true;
  const type = account.policy?.type;
  const isDynamicHome = findFeature(features, "Dynamic home")?.status === "Active";
  const isAnswered = Boolean(account.cycleActions?.hasCycleResponse);
  return (type === "Member" || type === "Courtesy") && isDynamicHome && (isAnswered || !isPickingPeriodOpen);
};
