import type { RouteName } from "@/navigation/routes";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";

type Step = Extract<RouteName, "join" | "joinShip" | "joinBilling" | "joinReview">;

/** Leads from one step of joining to the next. Whoever went back while it was being saved stays where they are. */
export const useNextStep = (step: Step, next: Step) => {
  const { navigate, navigation } = useAppNavigation();
  const { yrvnVote } = useRouteParams(step);
  return () => {
    if (navigation.isFocused()) navigate(next, { transition: "fadeIn", yrvnVote });
  };
};
