import { planApi } from "@/api/planApi";
import { useAccount } from "@/providers/AccountProvider";
import { useClubRead } from "@/services/useClubRead";

/** The plan in effect and the one that follows, read again when the plan has renewed or a pause has ended. */
export const useAccountPlans = () => {
  const { renewalDate, policy } = useAccount().account ?? {};
  const { answer, hasFailed, readAgain } = useClubRead("accountPlans", planApi.getAccountPlans, {
    asOf: [renewalDate, policy?.subType].join(),
  });
  return { now: answer?.nextPlan, next: answer?.nextNextPlan, hasFailed, readAgain };
};
