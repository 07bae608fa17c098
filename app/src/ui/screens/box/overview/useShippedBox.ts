import { useStore } from "react-redux";
import { useAccount } from "@/providers/AccountProvider";
import { useClubRead } from "@/services/useClubRead";
import { type RootState, useAppDispatch, useAppSelector } from "@/store";
import { readShippingStatus } from "@/store/operations/box";
import { selectCurrentCycleOrders, selectOrderHistory } from "@/store/slices/accountHistory";
import { selectShippingStatus } from "@/store/slices/shippingStatus";

const selectShipment = (state: RootState) => {
  const box = selectCurrentCycleOrders(state)?.box;
  return box && selectShippingStatus(state) ? box : undefined;
};

/**
 * Reads this month's order and its shipping status. `isAwaited` means that the box has shipped: the page then needs
 * both, and retries until it has them.
 */
export const useShippedBox = (hasCycleResponse: boolean, isAwaited: boolean) => {
  const { refetchOrderHistory } = useAccount();
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();

  const readShipment = async () => {
    // The box may have shipped on the website: a history without this month's box is out of date.
    const held = hasCycleResponse
      ? selectCurrentCycleOrders(getState())?.box
      : selectOrderHistory(getState())[0];
    if (!held) await refetchOrderHistory();
    if (isAwaited || !selectShippingStatus(getState())) await dispatch(readShippingStatus());
    if (isAwaited && !selectShipment(getState())) throw new Error("The box is not among the orders yet");
  };
  useClubRead(["shippedBox", hasCycleResponse, isAwaited], readShipment, {
    isVital: isAwaited,
    changesOften: isAwaited,
  });
  return {
    hasShipment: useAppSelector(selectShipment) !== undefined,
    shippingStatus: useAppSelector(selectShippingStatus),
  };
};
