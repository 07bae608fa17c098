/*
 * Keeps the box status message and the account status, each null while there is none. Calling a
 * creator without an argument clears its field.
 */
import type { RootState } from "@/store";
import type { AccountStatus, BoxStatusMessage } from "@/types";
import { orNull, withField } from "./helpers";

export interface MessageState {
  boxStatus: BoxStatusMessage | null;
  accountStatus: AccountStatus | null;
}

export const SET_BOX_STATUS = "SET_BOX_STATUS";
export const SET_ACCOUNT_STATUS = "SET_ACCOUNT_STATUS";

export const setBoxStatus = (payload?: BoxStatusMessage | null) =>
  ({ type: SET_BOX_STATUS, payload }) as const;
export const setAccountStatus = (payload?: AccountStatus | null) =>
  ({ type: SET_ACCOUNT_STATUS, payload }) as const;

export type MessageAction = ReturnType<typeof setBoxStatus | typeof setAccountStatus>;

const initialState: MessageState = { boxStatus: null, accountStatus: null };

export const message = (state = initialState, action: MessageAction): MessageState => {
  switch (action.type) {
    case SET_BOX_STATUS:
      // `orNull` has to come before the comparison in `withField`: clearing a field that is
      // already null then returns the same state, whereas `undefined` would differ from null and
      // give a new one.
      return withField(state, "boxStatus", orNull(action.payload));
    case SET_ACCOUNT_STATUS:
      return withField(state, "accountStatus", orNull(action.payload));
    default:
      return state;
  }
};

export const selectBoxStatus = (state: RootState) => state.message.boxStatus;
