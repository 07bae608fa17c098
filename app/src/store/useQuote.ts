/*
 * Merges both stored quotes with the bound actions and the operations that request quotes.
 * Creators are spread last, so they win over a field of the same name.
 */
import { useAppSelector } from "@/store";
import { useBound } from "@/store/bound";
import {
  getShipmentQuote,
  getShipmentQuoteFromAccountHistory,
  getSubscriptionQuote,
  getSubscriptionQuoteFromAccountHistory,
} from "@/store/operations/quote";
import { quoteActions } from "@/store/slices/quote";

const creators = {
  ...quoteActions,
  getShipmentQuote,
  getShipmentQuoteFromAccountHistory,
  getSubscriptionQuote,
  getSubscriptionQuoteFromAccountHistory,
};

export const useQuote = () => ({ ...useAppSelector((state) => state.quote), ...useBound(creators) });
