/*
 * Keeps the set of plans; the state is null until the first set arrives, and a later set replaces
 * it whole.
 */
import type { PlanSet } from "@/types";

export type PlanState = { plans?: PlanSet } | null;

export const SET_PLANS = "SET_PLANS";

export const setPlans = (plans: PlanSet) => ({ type: SET_PLANS, plans }) as const;

export type PlanAction = ReturnType<typeof setPlans>;

export const plan = (state: PlanState = null, action: PlanAction): PlanState =>
  action.type === SET_PLANS ? { ...state, plans: action.plans } : state;
