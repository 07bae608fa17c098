/*
 * Keeps one box record, null until one is set. An error is written into the record itself, so
 * storing another box also replaces the old error.
 */
import type { RootState } from "@/store";
import type { BoxRecord } from "@/types";
import { orNull } from "./helpers";

export type BoxState = BoxRecord | null;

export const SET_BOX = "SET_BOX";
export const SET_BOX_ERROR = "SET_BOX_ERROR";

export const setBox = (payload?: BoxRecord | null) => ({ type: SET_BOX, payload }) as const;
export const setBoxError = (payload: string | null) => ({ type: SET_BOX_ERROR, payload }) as const;

export type BoxAction = ReturnType<typeof setBox | typeof setBoxError>;

export const box = (state: BoxState = null, action: BoxAction): BoxState => {
  switch (action.type) {
    case SET_BOX:
      return orNull(action.payload);
    case SET_BOX_ERROR:
      // Spreading null adds nothing, so an error that comes before any box gives a record with
      // only `error`.
      return { ...state, error: action.payload };
    default:
      return state;
  }
};

export const selectBox = (state: RootState) => state.box;
