import { useClubRead } from "@/services/useClubRead";
import { useAppDispatch, useAppSelector } from "@/store";
import { getOrderHistory } from "@/store/operations/orderHistory";
import { selectCurrentCycle } from "@/store/slices/store";

/** The member's orders by month, none until they are loaded. Later visits use the loaded list without a request. */
export const useOrderHistory = ({ isVital = false } = {}) => {
  const dispatch = useAppDispatch();
  const history = useAppSelector(({ accountHistory }) => accountHistory.newOrderHistory);
  useClubRead("orders", () => dispatch(getOrderHistory()), {
    isWanted: !history?.length,
    isVital,
    asOf: useAppSelector(selectCurrentCycle)?.id,
  });
  return history;
};
