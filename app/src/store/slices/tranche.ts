import type { Tranche } from "@/types";

export type TrancheState = Tranche | null;

export const SET_TRANCHE = "SET_TRANCHE";

/** Changes this slice and the `store` slice's copy at once. */
export const setTranche = (payload: Tranche | null) => ({ type: SET_TRANCHE, payload }) as const;

export type TrancheAction = ReturnType<typeof setTranche>;

export const tranche = (state: TrancheState = null, action: TrancheAction): TrancheState =>
  action.type === SET_TRANCHE ? (action.payload ?? null) : state;
