import { quoteApi } from "@/api/quoteApi";
import { sendCommand } from "@/services/outcome";
import type { AppThunk } from "@/store";
import { setShipmentQuote, setSubscriptionQuote } from "@/store/actions";
import { countQuoteRead } from "@/store/quoteReads";
import type { Quote } from "@/types";

// A slow response to an older request must not replace the newer total: only the load that was started last may store
// its quote.
const lastStarted = { shipment: 0, subscription: 0 };

const load =
  (kind: keyof typeof lastStarted, read: () => Promise<Quote>): AppThunk<Promise<Quote>> =>
  async (dispatch) => {
    const number = ++lastStarted[kind];
    const quote = await read();
    if (number === lastStarted[kind])
      dispatch(kind === "shipment" ? setShipmentQuote(quote) : setSubscriptionQuote(quote));
    return quote;
  };

/** The plan and the promotion of the last request for a plan's price, which `readQuoteAgain` repeats. */
let priced: { planId?: number; promoId?: number | null } = {};

/** Calls `onError` if the request fails, and never rejects. */
export const getSubscriptionQuote =
  (
    planId?: number,
    promoId?: number | null,
    onSuccess?: () => void,
    onError?: (message: string) => void,
    countryCode?: string,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    priced = { planId, promoId };
    const read = load("subscription", () => quoteApi.getSubscriptionQuote(planId, promoId, countryCode));
    await sendCommand(() => countQuoteRead(() => dispatch(read)), {
      onSuccess,
      onFailure: (message) => onError?.(message),
    });
  };

/**
 * Reads the price of a plan that is about to be bought. A failed read removes the stored price, which may be another
 * plan's, or lack the new address's tax.
 */
export const getPurchaseQuote =
  (planId: number | undefined, promoId: number | undefined, countryCode: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const forget = () => {
      if (number === lastStarted.subscription) dispatch(setSubscriptionQuote(null));
    };
    const read = dispatch(getSubscriptionQuote(planId, promoId, undefined, forget, countryCode));
    const number = lastStarted.subscription;
    await read;
  };

/** Reads the price of the plan on the page again, with the same promotion. Another plan is read without one. */
export const readQuoteAgain = (planId: number | undefined, countryCode: string) => {
  const promoId = planId === priced.planId ? priced.promoId : undefined;
  return load("subscription", () => quoteApi.getSubscriptionQuote(planId, promoId, countryCode));
};

export const getSubscriptionQuoteFromAccountHistory = (ids: number[]) =>
  load("subscription", () => quoteApi.getSubscriptionQuoteFromAccountHistory(ids));

export const getShipmentQuote = () => load("shipment", () => quoteApi.getShipmentQuote());

let refresh: Promise<void> | undefined;

/** Reads the price after a change of the box. A failed read removes the stored price, which is that of the old box. */
export const refreshQuote = (): AppThunk<Promise<void>> => (dispatch) => {
  const read = dispatch(getShipmentQuote());
  const number = lastStarted.shipment;
  const own = read
    .then(() => {})
    .catch(() => {
      if (number === lastStarted.shipment) dispatch(setShipmentQuote(null));
    })
    .finally(() => {
      if (refresh === own) refresh = undefined;
    });
  refresh = own;
  return own;
};

/**
 * For a page that still waits for the price. If a read is pending, waits for it: a new read would discard its response.
 */
export const retryQuote = (): AppThunk<Promise<void>> => (dispatch) => refresh ?? dispatch(refreshQuote());

/** Waits for a pending read of the price. Then requests the price if the box costs something and none is known. */
export const settleQuote = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  await refresh;
  const { box, quote } = getState();
  if ((box?.total ?? 0) > 0 && !quote.shipment) await dispatch(getShipmentQuote());
};

export const getShipmentQuoteFromAccountHistory = (id: number) =>
  load("shipment", () => quoteApi.getShipmentQuoteFromAccountHistory(id));

/** Removes both quotes, and ignores pending responses, which belong to the former member. */
export const clearQuotes = (): AppThunk => (dispatch) => {
  lastStarted.shipment++;
  lastStarted.subscription++;
  dispatch(setShipmentQuote(null));
  dispatch(setSubscriptionQuote(null));
};
