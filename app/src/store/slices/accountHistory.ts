import type { RootState } from "@/store";
import type { OrderHistory, OrderHistoryDetail, OrderHistoryEntry } from "@/types";
import { withField } from "./helpers";

/** Cycle id and that cycle's orders, the newest cycle first. */
export type OrderHistoryPair = [cycleId: string, entry: OrderHistoryEntry];

export interface AccountHistoryState {
  newOrderHistory: OrderHistoryPair[] | null;
  orderHistoryDetail: OrderHistoryDetail | null;
}

export const SET_NEW_ORDER_HISTORY = "SET_NEW_ORDER_HISTORY";
export const SET_ORDER_DETAIL = "SET_ORDER_DETAIL";

export const setNewOrderHistory = (history: OrderHistory | null) =>
  ({
    type: SET_NEW_ORDER_HISTORY,
    // Whole-number keys come in rising order, whatever order they were sent in.
    payload: history && Object.entries(history).reverse(),
  }) as const;
export const setOrderHistoryDetail = (payload: OrderHistoryDetail | null) =>
  ({ type: SET_ORDER_DETAIL, payload }) as const;

export type AccountHistoryAction = ReturnType<typeof setNewOrderHistory | typeof setOrderHistoryDetail>;

const initialState: AccountHistoryState = { newOrderHistory: null, orderHistoryDetail: null };

export const accountHistory = (state = initialState, action: AccountHistoryAction): AccountHistoryState => {
  switch (action.type) {
    case SET_NEW_ORDER_HISTORY:
      return withField(state, "newOrderHistory", action.payload);
    case SET_ORDER_DETAIL:
      return withField(state, "orderHistoryDetail", action.payload);
    default:
      return state;
  }
};

const noHistory: OrderHistoryPair[] = [];
export const selectOrderHistory = (state: RootState) => state.accountHistory.newOrderHistory ?? noHistory;
/** The orders of the current cycle, when the history that was read holds any. */
export const selectCurrentCycleOrders = (state: RootState) =>
  selectOrderHistory(state).find(([cycleId]) => Number(cycleId) === state.store?.currentCycle?.id)?.[1];
