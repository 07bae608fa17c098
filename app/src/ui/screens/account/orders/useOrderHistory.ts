import { useEffect } from "react";
import { accountHistoryApi } from "@/api/accountHistoryApi";
import { signedInMember } from "@/services/account/signedInMember";
import { logger } from "@/services/logger";
import { useAppDispatch, useAppSelector } from "@/store";
import { setNewOrderHistory } from "@/store/actions";

/** The member's orders by month, none until they are read. A list that is there serves later visits. */
export const useOrderHistory = () => {
  const dispatch = useAppDispatch();
  const history = useAppSelector(({ accountHistory }) => accountHistory.newOrderHistory);
  const isEmpty = !history?.length;

  useEffect(() => {
    if (!isEmpty) return;
    const isSameMember = signedInMember.mark();
    accountHistoryApi
      .getOrderHistory()
      .then((orders) => isSameMember() && dispatch(setNewOrderHistory(orders)))
      .catch((error) => logger.error("The order history did not load", error));
  }, [dispatch, isEmpty]);

  return history;
};
