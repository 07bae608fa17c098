/*
 * Keeps the choices made on the way to joining: plan, promotion error, gift code and path. Each
 * action replaces one field through `withField`, so setting the value already held returns the
 * same state and wakes no selector. The fields do not affect one another: another plan leaves the
 * gift code and the promotion error as they were.
 */
import type { RootState } from "@/store";
import type { Plan } from "@/types";
import { withField } from "./helpers";

export interface JoinState {
  /** An empty record until a plan is chosen. */
  joinPlan: Partial<Plan>;
  joinPromoError: string | null;
  joinGiftCode: string | null;
  /** A route name and an invite code joined by "/". */
  joinPath: string;
}

export const SET_JOIN_PLAN = "SET_JOIN_PLAN";
export const SET_JOIN_PROMO_ERROR = "SET_JOIN_PROMO_ERROR";
export const SET_JOIN_GIFT_CODE = "SET_JOIN_GIFT_CODE";
export const SET_JOIN_PATH = "SET_JOIN_PATH";

/**
 * The payload replaces the whole plan and is not merged into it, so `{}` takes the choice back.
 */
export const setJoinPlan = (payload: Partial<Plan>) => ({ type: SET_JOIN_PLAN, payload }) as const;
export const setJoinPromoError = (payload: string | null) =>
  ({ type: SET_JOIN_PROMO_ERROR, payload }) as const;
export const setJoinGiftCode = (payload: string | null) => ({ type: SET_JOIN_GIFT_CODE, payload }) as const;
export const setJoinPath = (payload: string) => ({ type: SET_JOIN_PATH, payload }) as const;

export type JoinAction = ReturnType<
  typeof setJoinPlan | typeof setJoinPromoError | typeof setJoinGiftCode | typeof setJoinPath
>;

const initialState: JoinState = { joinPlan: {}, joinPromoError: null, joinGiftCode: null, joinPath: "" };

export const join = (state = initialState, action: JoinAction): JoinState => {
  switch (action.type) {
    case SET_JOIN_PLAN:
      // Compared by identity, so a new `{}` counts as a change even when the plan was empty.
      return withField(state, "joinPlan", action.payload);
    case SET_JOIN_PROMO_ERROR:
      return withField(state, "joinPromoError", action.payload);
    case SET_JOIN_GIFT_CODE:
      return withField(state, "joinGiftCode", action.payload);
    case SET_JOIN_PATH:
      return withField(state, "joinPath", action.payload);
    default:
      return state;
  }
};

export const selectJoinData = (state: RootState) => state.join;
