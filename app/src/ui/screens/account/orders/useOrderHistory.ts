import { useEffect, useEffectEvent } from "react";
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

  const read = () => {
    const isSameMember = signedInMember.mark();
    accountHistoryApi
      .getOrderHistory()
      .then((orders) => isSameMember() && dispatch(setNewOrderHistory(orders)))
      .catch((error) => logger.error("The order history did not load", error));
  };
  const readFirst = useEffectEvent(read);
  useEffect(() => {
    if (isEmpty) readFirst();
  }, [isEmpty]);

  return { history, readAgain: read };
};
