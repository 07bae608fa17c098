import { RefusedValueError } from "@/api/encode";
import { promoApi } from "@/api/promoApi";
import { device } from "@/platform/device";
import { countChange } from "@/services/changesUnderWay";
import { logger } from "@/services/logger";
import type { AppThunk } from "@/store";
import { setGiftPromo, setGiftPromoError, setJoinPromoError, setPromo, setPromoError } from "@/store/actions";
import type { Promo } from "@/types";
import { getSubscriptionQuote } from "./quote";

const invalidCode = "That promo code is invalid. Please try again.";

export interface PromoToApply {
  code: string;
  type?: "enroll" | "gift";
  planId: number;
  overridePlanId?: number | null;
  trackId?: number;
  /** The account's country, by which the club charges. Visitors have only their device's. */
  countryCode?: string;
}

/** Applies a typed code to a plan. The quote with the promotion follows later. */
export const applyPromo =
  ({
    code,
    type = "enroll",
    planId,
    overridePlanId,
    trackId = 1,
    countryCode,
  }: PromoToApply): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const plan = overridePlanId || planId;
    const setError = type === "gift" ? setGiftPromoError : setJoinPromoError;
    try {
      const promo = await countChange(promoApi.getPromoToApply(code.toUpperCase(), plan, trackId));
      if (!promo?.id) {
        dispatch(setError(invalidCode));
        return;
      }
      if (type === "gift") dispatch(setGiftPromo(promo));
      dispatch(setPromo(promo));
      const country = countryCode || device.country();
      void dispatch(getSubscriptionQuote(plan, promo.id, undefined, undefined, country));
    } catch (error) {
      logger.error(`error ${code}`, error);
      dispatch(setError(error instanceof RefusedValueError ? invalidCode : (error as Error).message));
    }
  };

/** Makes the promotion of a code the current one and yields it; yields nothing when the read fails. */
export const getPromoByCode =
  (code: string): AppThunk<Promise<Promo | undefined>> =>
  async (dispatch) => {
    dispatch(setPromoError(null));
    try {
      const promo = await promoApi.getPromoByCode(code);
      dispatch(setPromo(promo));
      return promo;
    } catch (error) {
      logger.error(`error ${code}`, error);
      dispatch(setPromoError((error as Error).message));
    }
  };

export const setPromoForBanner =
  (promo: Promo): AppThunk =>
  (dispatch) => {
    dispatch(setPromo(promo));
  };
