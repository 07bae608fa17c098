import { useEffect, useState } from "react";
import { planApi } from "@/api/planApi";
import { logger } from "@/services/logger";
import type { AccountPlans } from "@/types";

/** The plan in effect and the one that follows, read once. */
export const useAccountPlans = () => {
  const [plans, setPlans] = useState<AccountPlans>({});
  useEffect(() => {
    planApi.getAccountPlans().then(
      (answer) => setPlans(answer ?? {}),
      (error) => logger.warn("The member’s plans did not load", error),
    );
  }, []);
  return { now: plans.nextPlan, next: plans.nextNextPlan };
};
