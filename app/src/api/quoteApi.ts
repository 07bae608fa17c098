/*
 * Asks the server for prices of subscriptions and boxes. Every request goes through one helper
 * that puts `quote/` before the path, so a quote of something past differs from a new one only by
 * its query.
 */
import { apiClient } from "@/api/apiClient";
import { queryValue, valueList } from "@/api/encode";
import type { Quote } from "@/types";

const get = (path: string) => apiClient.get<Quote>(`quote/${path}`);

export const quoteApi = {
  // Without a promo, `promoId` is still sent, with an empty string as its value.
  getSubscriptionQuote: (planId?: number, promoId?: number | null, countryCode = "US") =>
    get(
      `subscription?planId=${queryValue(planId)}&promoId=${queryValue(promoId ?? "")}&countryCode=${queryValue(countryCode)}`,
    ),
  getSubscriptionQuoteFromAccountHistory: (ids: number[]) =>
    get(`subscription?accountHistoryIds=${valueList(ids)}`),
  /** The member's next box. */
  getShipmentQuote: () => get("shipment"),
  /** A box already shipped. */
  getShipmentQuoteFromAccountHistory: (id: number) => get(`shipment?accountHistoryId=${queryValue(id)}`),
  getLitMagSubscriptionQuote: (planId: number) => get(`litMagSubscription?planId=${queryValue(planId)}`),
};
