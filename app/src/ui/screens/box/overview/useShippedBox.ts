import { useEffect, useEffectEvent } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { useAppDispatch, useAppSelector } from "@/store";
import { readShippingStatus } from "@/store/operations/box";
import { selectCurrentCycleOrders, selectOrderHistory } from "@/store/slices/accountHistory";
import { selectShippingStatus } from "@/store/slices/shippingStatus";

/** This month's box as it left, read again when the device does not hold it. */
export const useShippedBox = (hasCycleResponse: boolean) => {
  const { refetchOrderHistory } = useAccount();
  const dispatch = useAppDispatch();
  const hasHistory = useAppSelector((state) => selectOrderHistory(state).length > 0);
  const currentBox = useAppSelector((state) => selectCurrentCycleOrders(state)?.box);
  const shippingStatus = useAppSelector(selectShippingStatus);

  const readWhatIsMissing = () => {
    // The box may have shipped on the website: a history without this month's box is out of date.
    if (hasCycleResponse ? !currentBox : !hasHistory) void refetchOrderHistory();
    if (!shippingStatus) void dispatch(readShippingStatus());
  };
  const read = useEffectEvent(readWhatIsMissing);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each answer to the month
  useEffect(() => read(), [hasCycleResponse]);

  return { currentBox, shippingStatus, readWhatIsMissing };
};
