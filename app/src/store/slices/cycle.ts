/*
 * Keeps a list of cycles, null until one is set; a missing payload becomes null, since a combined
 * reducer must not return `undefined`.
 */
import type { Cycle } from "@/types";

export type CycleState = Cycle[] | null;

export const SET_CYCLES = "SET_CYCLES";

export const setCycles = (payload: Cycle[] | null) => ({ type: SET_CYCLES, payload }) as const;

export type CycleAction = ReturnType<typeof setCycles>;

export const cycle = (state: CycleState = null, action: CycleAction): CycleState =>
  action.type === SET_CYCLES ? (action.payload ?? null) : state;
