import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { areScreensHeld } from "@/navigation/heldScreens";
import { leaveHistory } from "@/navigation/leaveHistory";
import type { RouteName } from "@/navigation/routes";
import { useAppNavigation } from "@/navigation/useAppNavigation";

/**
 * A link, or the way back, may lead to a page that sells what the member has by now, or mends what never broke. It is
 * asked when they come and when they go, never in between: the page itself changes their standing while it pays.
 */
export const useLeaveUnlessNeeded = (page: RouteName, isNeeded: boolean) => {
  const { goHome } = useAppNavigation();
  const isFocused = useIsFocused();
  const leave = useEffectEvent(() => {
    if (isNeeded || areScreensHeld()) return;
    if (isFocused) goHome();
    leaveHistory(page);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs as the page is opened and left
  useEffect(() => leave(), [isFocused]);
};
