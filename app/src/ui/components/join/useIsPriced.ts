import { useAppSelector } from "@/store";
import { useIsQuoting } from "@/store/quoteReads";
import { selectSubscriptionQuote } from "@/store/slices/quote";

/** Whether the price of what is being bought is on the page, and about to stay: nothing is bought before. */
export const useIsPriced = () => {
  const isQuoting = useIsQuoting();
  return Boolean(useAppSelector(selectSubscriptionQuote)?.lines) && !isQuoting;
};
