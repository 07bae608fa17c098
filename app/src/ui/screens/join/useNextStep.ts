import type { RouteName } from "@/navigation/routes";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";

type Step = Extract<RouteName, "join" | "joinShip" | "joinBilling" | "joinReview">;

/** Opens the next step of joining, unless the member has left this one while it was being saved. */
export const useNextStep = (step: Step, next: Step) => {
  const { navigate, navigation } = useAppNavigation();
  const { yrvnVote } = useRouteParams(step);
  return () => {
    if (navigation.isFocused()) navigate(next, { transition: "fadeIn", yrvnVote });
  };
};
