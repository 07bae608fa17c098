/*
 * Keeps the latest shipment quote and subscription quote side by side, so that storing one never
 * replaces the other. Both start as null, and a creator called without an argument returns its
 * quote to null.
 */
import type { RootState } from "@/store";
import type { Quote } from "@/types";
import { orNull, withField } from "./helpers";

export interface QuoteState {
  /** The member's next box, or a shipped one. */
  shipment: Quote | null;
  /** A plan with a promotion. */
  subscription: Quote | null;
}

export const SET_SHIPMENT_QUOTE = "SET_SHIPMENT_QUOTE";
export const SET_SUBSCRIPTION_QUOTE = "SET_SUBSCRIPTION_QUOTE";

export const setShipmentQuote = (payload?: Quote | null) => ({ type: SET_SHIPMENT_QUOTE, payload }) as const;
export const setSubscriptionQuote = (payload?: Quote | null) =>
  ({ type: SET_SUBSCRIPTION_QUOTE, payload }) as const;

/** The creators that `useQuote` binds. */
export const quoteActions = { setShipmentQuote, setSubscriptionQuote };

export type QuoteAction = ReturnType<typeof setShipmentQuote | typeof setSubscriptionQuote>;

const initialState: QuoteState = { shipment: null, subscription: null };

export const quote = (state = initialState, action: QuoteAction): QuoteState => {
  switch (action.type) {
    case SET_SHIPMENT_QUOTE:
      // `withField` compares by identity: a fresh quote with the same amounts still gives a new
      // state, while clearing an already empty quote returns the old one.
      return withField(state, "shipment", orNull(action.payload));
    case SET_SUBSCRIPTION_QUOTE:
      return withField(state, "subscription", orNull(action.payload));
    default:
      return state;
  }
};

export const selectSubscriptionQuote = (state: RootState) => state.quote.subscription;
