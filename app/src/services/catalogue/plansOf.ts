import type { PlanSet } from "@/types";

/** The plans on offer: those of the set's first track. */
export const plansOf = (set: PlanSet | null | undefined) => set?.tracks?.[1] ?? [];
