import { useClubRead } from "@/services/useClubRead";
import { useAppDispatch, useAppSelector } from "@/store";
import { getOrderHistory } from "@/store/operations/orderHistory";
import { selectCurrentCycleOrders } from "@/store/slices/accountHistory";
import { selectCurrentCycle } from "@/store/slices/store";

/**
 * The member's orders by month, none until they are loaded. Later visits use the loaded list without a request once it
 * has an order of this month: until then the plan's renewal may be missing.
 */
export const useOrderHistory = ({ isVital = false } = {}) => {
  const dispatch = useAppDispatch();
  const isWanted = useAppSelector(selectCurrentCycleOrders) === undefined;
  useClubRead("orders", () => dispatch(getOrderHistory()), {
    isWanted,
    isVital,
    asOf: useAppSelector(selectCurrentCycle)?.id,
  });
  return useAppSelector(({ accountHistory }) => accountHistory.newOrderHistory);
};
