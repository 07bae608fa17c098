import { useEffect, useEffectEvent } from "react";
import { useAppDispatch, useAppSelector } from "@/store";
import { readOrderHistory } from "@/store/operations/orderHistory";

/** The member's orders by month, none until they are read. A list that is there serves later visits. */
export const useOrderHistory = () => {
  const dispatch = useAppDispatch();
  const history = useAppSelector(({ accountHistory }) => accountHistory.newOrderHistory);
  const isEmpty = !history?.length;

  const read = () => void dispatch(readOrderHistory());
  const readFirst = useEffectEvent(read);
  useEffect(() => {
    if (isEmpty) readFirst();
  }, [isEmpty]);

  return { history, readAgain: read };
};
