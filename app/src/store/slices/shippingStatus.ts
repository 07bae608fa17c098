/*
 * Keeps the last answer about shipping, or null when there is none. The `enterMonth` thunk resets
 * it when the current cycle changes, so that an answer about the earlier box is not shown for the
 * new one.
 */
import type { RootState } from "@/store";
import type { ShippingStatusAnswer } from "@/types";
import { orNull } from "./helpers";

export type ShippingStatusState = ShippingStatusAnswer | null;

export const SET_SHIPPING_STATUS = "SET_SHIPPING_STATUS";
export const RESET_SHIPPING_STATUS = "RESET_SHIPPING_STATUS";

export const setShippingStatus = (payload?: ShippingStatusAnswer | null) =>
  ({ type: SET_SHIPPING_STATUS, payload }) as const;
export const resetShippingStatus = () => ({ type: RESET_SHIPPING_STATUS }) as const;

export type ShippingStatusAction = ReturnType<typeof setShippingStatus | typeof resetShippingStatus>;

export const shippingStatus = (
  state: ShippingStatusState = null,
  action: ShippingStatusAction,
): ShippingStatusState => {
  switch (action.type) {
    case SET_SHIPPING_STATUS:
      return orNull(action.payload);
    case RESET_SHIPPING_STATUS:
      return null;
    default:
      return state;
  }
};

/**
 * Gives `undefined`, not null, while no answer is held.
 */
export const selectShippingStatus = (state: RootState) => state.shippingStatus?.status;
