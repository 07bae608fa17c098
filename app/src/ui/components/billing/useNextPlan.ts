import { useState } from "react";
import { planApi } from "@/api/planApi";
import { tryRead } from "@/services/outcome";
import { useAsyncEffect } from "@/services/useAsyncEffect";
import type { Plan } from "@/types";

/** The plan that follows a plan, once it has been read. */
export const useNextPlan = (plan?: Partial<Plan> | null) => {
  const [nextPlan, setNextPlan] = useState<Plan | null>(null);
  const id = plan?.renewalPlanId;

  useAsyncEffect(async () => {
    if (!id) return () => setNextPlan(null);
    const read = await tryRead("TCL: renewal plan -> e", () => planApi.get(id));
    return () => setNextPlan(read ?? null);
  }, [id]);

  return nextPlan;
};
