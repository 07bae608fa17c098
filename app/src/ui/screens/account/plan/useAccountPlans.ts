import { planApi } from "@/api/planApi";
import { useClubRead } from "@/services/useClubRead";

/** The plan in effect and the one that follows. */
export const useAccountPlans = () => {
  const { answer, hasFailed, readAgain } = useClubRead("accountPlans", planApi.getAccountPlans);
  return { now: answer?.nextPlan, next: answer?.nextNextPlan, hasFailed, readAgain };
};
