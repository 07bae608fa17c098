/*
 * Gathers what a gift purchase consists of: plan, delivery method, sender, recipient, promotion,
 * currency and the order placed for it. Most actions replace one part and leave the rest. Choosing
 * a delivery method also empties the recipient, so the method has to be set before the details.
 * `beginGift` clears only the last order, while `resetGiftPurchase` returns everything to the
 * start.
 */
import { pick } from "es-toolkit/object/pick";
import type { RootState } from "@/store";
import type { GiftDetails, GiftOrderState, GiftPurchase, Plan, Promo } from "@/types";

export const SET_GIFT_PLAN = "SET_GIFT_PLAN";
export const SET_GIFT_DELIVERY_METHOD = "SET_GIFT_DELIVERY_METHOD";
export const SET_GIFT_DETAILS = "SET_GIFT_DETAILS";
export const SET_GIFT_PROMO_CODE = "SET_GIFT_PROMO_CODE";
export const SET_GIFT_PROMO_ERROR = "SET_GIFT_PROMO_ERROR";
export const SET_GIFT_PROMO_OBJ = "SET_GIFT_PROMO_OBJ";
export const SET_GIFT_ERROR = "SET_GIFT_ERROR";
export const RESET_GIFT_PROMO = "RESET_GIFT_PROMO";
export const RESET_GIFT_PURCHASE = "RESET_GIFT_PURCHASE";
export const SET_CURRENCY_CODE = "SET_CURRENCY_CODE";
export const SET_GIFT_ORDER = "SET_GIFT_ORDER";
export const BEGIN_GIFT = "BEGIN_GIFT";

export const setGiftPlan = (plan: Plan | null) => ({ type: SET_GIFT_PLAN, plan }) as const;
export const setGiftDeliveryMethod = (method: string | null) =>
  ({ type: SET_GIFT_DELIVERY_METHOD, method }) as const;
export const setGiftDetails = (details: GiftDetails) => ({ type: SET_GIFT_DETAILS, details }) as const;
export const setGiftPromoCode = (code: string) => ({ type: SET_GIFT_PROMO_CODE, code }) as const;
export const setGiftPromoError = (error: string | null) => ({ type: SET_GIFT_PROMO_ERROR, error }) as const;
export const setGiftPromo = (promoObj: Promo) => ({ type: SET_GIFT_PROMO_OBJ, promoObj }) as const;
export const setGiftError = (error: string | null) => ({ type: SET_GIFT_ERROR, error }) as const;
export const resetGiftPromo = () => ({ type: RESET_GIFT_PROMO }) as const;
export const resetGiftPurchase = () => ({ type: RESET_GIFT_PURCHASE }) as const;
export const setCurrencyCode = (payload: string | null) => ({ type: SET_CURRENCY_CODE, payload }) as const;
export const setGiftOrder = (order: GiftOrderState | null) => ({ type: SET_GIFT_ORDER, order }) as const;
/** Dispatched for every new gift. Removes the last gift's order, which would block this one, unless it is under way. */
export const beginGift = () => ({ type: BEGIN_GIFT }) as const;

/**
 * `as const` keeps each `type` a literal, which lets the reducer's switch tell the payloads apart.
 * A new creator has to be listed here before the reducer can handle its action.
 */
export type GiftPurchaseAction = ReturnType<
  | typeof setGiftPlan
  | typeof setGiftDeliveryMethod
  | typeof setGiftDetails
  | typeof setGiftPromoCode
  | typeof setGiftPromoError
  | typeof setGiftPromo
  | typeof setGiftError
  | typeof resetGiftPromo
  | typeof resetGiftPurchase
  | typeof setCurrencyCode
  | typeof setGiftOrder
  | typeof beginGift
>;

/**
 * Shared by the initial state and `RESET_GIFT_PROMO`. The reducer copies the promotion before
 * changing a field, so this object stays empty.
 */
const emptyPromo: Promo = { code: "", error: null };

const initialState: GiftPurchase = {
  sender: { name: null, email: null, accountId: null },
  recipient: { shippingAddress: {}, name: null, email: null, message: null, deliveryDate: null },
  method: null,
  plan: null,
  promo: emptyPromo,
  error: null,
  currencyCode: null,
  order: null,
};

/**
 * Copies only the listed fields, so anything else the sender or address carries stays out of the
 * state. The recipient is built anew, not merged: a message left out of the new details does not
 * survive from the earlier ones.
 */
const withDetails = (state: GiftPurchase, details: GiftDetails): GiftPurchase => ({
  ...state,
  sender: pick(details.sender, ["name", "email", "accountId"]),
  recipient: {
    name: details.recipientName,
    email: details.recipientEmail,
    message: details.message,
    deliveryDate: details.deliveryDate,
    shippingAddress: pick(details.shippingAddress, [
      "firstName",
      "lastName",
      "street1",
      "street2",
      "city",
      "state",
      "zip",
      "countryCode",
    ]),
  },
});

export const giftPurchase = (state = initialState, action: GiftPurchaseAction): GiftPurchase => {
  switch (action.type) {
    case SET_GIFT_PLAN:
      return { ...state, plan: action.plan };
    case SET_GIFT_DELIVERY_METHOD:
      // Each method asks for other details of the receiver.
      return { ...state, method: action.method, recipient: { shippingAddress: {}, email: null } };
    case SET_GIFT_DETAILS:
      return withDetails(state, action.details);
    case SET_GIFT_PROMO_CODE:
      // Keeps the error of the previous code; `SET_GIFT_PROMO_OBJ` and `RESET_GIFT_PROMO` replace
      // code and error together.
      return { ...state, promo: { ...state.promo, code: action.code } };
    case SET_GIFT_PROMO_ERROR:
      return { ...state, promo: { ...state.promo, error: action.error } };
    case SET_GIFT_PROMO_OBJ:
      return { ...state, promo: action.promoObj };
    case RESET_GIFT_PROMO:
      return { ...state, promo: emptyPromo };
    case SET_GIFT_ERROR:
      // The error of the purchase as a whole, kept apart from `promo.error`, so resetting the
      // promotion does not clear it.
      return { ...state, error: action.error };
    case RESET_GIFT_PURCHASE:
      // Drops the order whatever its stage, unlike `BEGIN_GIFT`.
      return initialState;
    case SET_CURRENCY_CODE:
      return { ...state, currencyCode: action.payload };
    case SET_GIFT_ORDER:
      return { ...state, order: action.order };
    case BEGIN_GIFT:
      // With an order at stage "underWay" the same state is returned and nothing changes. An order
      // at another stage is removed, but the plan, details and promotion stay.
      return state.order?.stage === "underWay" ? state : { ...state, order: null };
    default:
      return state;
  }
};

export const selectGiftPurchase = (state: RootState) => state.giftPurchase;
