import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { areScreensHeld } from "@/navigation/heldScreens";
import { leaveHistory } from "@/navigation/leaveHistory";
import type { RouteName } from "@/navigation/routes";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import type { Account } from "@/types";

/** Nobody whose membership runs as it should has anything to renew. */
export const isRunningMember = (account?: Account) =>
  account?.policy?.type === "Member" && account.policy.subType === "Credit";

/**
 * An old link, or the way back, may lead to a page that sells what the member has by now. It is asked when they come
 * and when they go, never in between: the page itself changes their standing while it pays.
 */
export const useLeaveWhenPaid = (page: RouteName, isPaid: boolean) => {
  const { goHome } = useAppNavigation();
  const isFocused = useIsFocused();
  const leave = useEffectEvent(() => {
    if (!isPaid || areScreensHeld()) return;
    if (isFocused) goHome();
    leaveHistory(page);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs as the page is opened and left
  useEffect(() => leave(), [isFocused]);
};
