/*
 * Keeps the applied promotion and the list of banners, which are set independently. A promotion's
 * error lives inside the promotion, so setting or clearing the promotion replaces the error as
 * well.
 */
import type { RootState } from "@/store";
import type { BannerDefinition, Promo } from "@/types";
import { orNull, withField } from "./helpers";

export interface PromoState {
  /** The promotion applied to a join or renewal. */
  promo: Promo | null;
  /** The whole `setBanners` action, which holds the list. Without a list before the first one. */
  banners: { banners?: BannerDefinition[] };
}

export const SET_BANNERS = "SET_BANNERS";
export const SET_PROMO = "SET_PROMO";
export const SET_PROMO_ERROR = "SET_PROMO_ERROR";

export const setBanners = (banners: BannerDefinition[]) => ({ type: SET_BANNERS, banners }) as const;
export const setPromo = (payload?: Promo | null) => ({ type: SET_PROMO, payload }) as const;
export const setPromoError = (error: string | null) => ({ type: SET_PROMO_ERROR, error }) as const;

/** The creators that `usePromo` binds. */
export const promoActions = { setBanners, setPromo, setPromoError };

export type PromoAction = ReturnType<typeof setBanners | typeof setPromo | typeof setPromoError>;

/**
 * An empty array has no `banners` field, so `selectBanners` falls back to `noBanners` until a list
 * is set.
 */
const initialState: PromoState = { promo: null, banners: [] as PromoState["banners"] };

export const promo = (state = initialState, action: PromoAction): PromoState => {
  switch (action.type) {
    case SET_BANNERS:
      // Stores the action itself, which is why `selectBanners` reads `banners` twice.
      return withField(state, "banners", action);
    case SET_PROMO:
      return withField(state, "promo", orNull(action.payload));
    case SET_PROMO_ERROR:
      // With no promotion yet, this makes a record that holds only `error`, and `selectPromo` is
      // no longer null.
      return withField(state, "promo", { ...state.promo, error: action.error });
    default:
      return state;
  }
};

/**
 * One shared array: a literal inside the selector would be new at each call and look like a change
 * to subscribers.
 */
const noBanners: BannerDefinition[] = [];
export const selectPromo = (state: RootState) => state.promo.promo;
export const selectBanners = (state: RootState) => state.promo.banners.banners ?? noBanners;
