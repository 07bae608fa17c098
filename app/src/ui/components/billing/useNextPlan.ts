import { useEffect, useRef } from "react";
import { planApi } from "@/api/planApi";
import { tryRead } from "@/services/outcome";
import type { Plan } from "@/types";

/** Returns a function that waits for the plan's renewal plan. It resolves to null if there is none. */
export const useNextPlan = (plan?: Partial<Plan> | null) => {
  const id = plan?.renewalPlanId;
  const read = useRef<Promise<Plan | undefined>>(undefined);
  useEffect(() => {
    read.current = id ? tryRead("TCL: renewal plan -> e", () => planApi.get(id)) : undefined;
  }, [id]);
  return async () => (await read.current) ?? null;
};
