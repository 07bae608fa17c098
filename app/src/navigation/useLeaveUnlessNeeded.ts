import { useIsFocused } from "@react-navigation/native";
import { areScreensHeld } from "@/navigation/heldScreens";
import { leaveHistory } from "@/navigation/leaveHistory";
import type { RouteName } from "@/navigation/routes";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useFollow } from "@/services/useFollow";

/**
 * Leaves a page that sells what the member already has, or renews a card that never failed: a link or Back may lead
 * there. Checked only when the page gains or loses focus, as its own purchase changes the member's standing in between.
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
