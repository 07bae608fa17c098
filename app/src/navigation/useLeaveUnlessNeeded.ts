import { useIsFocused } from "@react-navigation/native";
import { areScreensHeld } from "@/navigation/heldScreens";
import { leaveHistory } from "@/navigation/leaveHistory";
import type { RouteName } from "@/navigation/routes";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useFollow } from "@/services/useFollow";

/**
 * A link, or the way back, may lead to a page that sells what the member has by now, or mends what never broke. It is
 * asked when they come and when they go, never in between: the page itself changes their standing while it pays.
 */
export const useLeaveUnlessNeeded = (page: RouteName, isNeeded: boolean) => {
  const { goHome } = useAppNavigation();
  const isFocused = useIsFocused();
  useFollow([isFocused], () => {
    if (isNeeded || areScreensHeld()) return;
    if (isFocused) goHome();
    leaveHistory(page);
  });
};
