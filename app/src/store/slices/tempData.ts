import type { RootState } from "@/store";
import type { TempData } from "@/types";

export const SET_TEMP_DATA = "SET_TEMP_DATA";

/** Replaces the whole record: a writer that sets one flag removes all others. */
export const setTempData = (payload: TempData) => ({ type: SET_TEMP_DATA, payload }) as const;

export type TempDataAction = ReturnType<typeof setTempData>;

export const tempData = (state: TempData | null = null, action: TempDataAction): TempData | null =>
  action.type === SET_TEMP_DATA ? (action.payload ?? null) : state;

export const selectTempData = (state: RootState) => state.tempData;
