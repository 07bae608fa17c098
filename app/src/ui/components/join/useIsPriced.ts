import { useAppSelector } from "@/store";
import { useIsQuoting } from "@/store/quoteReads";
import { selectSubscriptionQuote } from "@/store/slices/quote";

/** Whether the page shows the order's current price. Nothing may be bought before. */
export const useIsPriced = () => {
  const isQuoting = useIsQuoting();
  return Boolean(useAppSelector(selectSubscriptionQuote)?.lines) && !isQuoting;
};
