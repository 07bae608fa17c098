/*
 * Reads plans and cycles from the club. Plan sets and cycles go to the store, while a single plan
 * is only handed to the caller.
 */
import { cycleApi } from "@/api/cycleApi";
import { planApi } from "@/api/planApi";
import type { AppThunk } from "@/store";
import { setCycles, setPlans } from "@/store/actions";
import type { Plan, PlanSet } from "@/types";

export const getPlanSetByName =
  (name: string): AppThunk<Promise<PlanSet>> =>
  async (dispatch) => {
    const plans = await planApi.getPlanSetByName(name);
    dispatch(setPlans(plans));
    return plans;
  };

export const getPlan =
  (id: number): AppThunk<Promise<Plan>> =>
  () =>
    planApi.get(id);

/** Reads every cycle, once per run. */
export const getCycles = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // A stored empty list has length 0 and so counts as not read yet.
  if (getState().cycle?.length) return;
  dispatch(setCycles(await cycleApi.all()));
};
