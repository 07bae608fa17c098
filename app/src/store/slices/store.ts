/*
 * Keeps the club's settings and cycles in one record, null until the first action. The single
 * setters copy the record with one field replaced, while `setStore` swaps the whole of it. The
 * getter thunks take a field's presence, not its value, as the sign that it was loaded, so the
 * reducer must add the field even for `undefined`. The tranche has its creator in another slice
 * but is stored here.
 */
import type { RootState } from "@/store";
import type { Cycle, DefaultMonthlyPrices, RafPromo, Theme, Tranche } from "@/types";
import { SET_TRANCHE, setTranche } from "./tranche";

/** The club's settings and cycles. A field is missing until an action sets it, even if only to `undefined`. */
export interface StoreRecord {
  isPickingPeriodOpen?: boolean;
  currentCycle?: Cycle;
  nextCycle?: Cycle;
  previousCycle?: Cycle;
  defaultMonthlyLeadPrices?: DefaultMonthlyPrices;
  isInMaintenanceMode?: boolean;
  flexPercent?: number;
  isInEmergencyMode?: boolean;
  theme?: Theme;
  /**
   * May be null as well as missing: null is a value that was set.
   */
  tranche?: Tranche | null;
  litMagPdpId?: number;
  rafPromo?: RafPromo;
  rafPromoCA?: RafPromo;
}
/**
 * Null counts as a record without fields: to the getter thunks every setting is then unknown.
 */
export type StoreState = StoreRecord | null;

export const SET_STORE = "SET_STORE";
export const SET_PICKING_PERIOD = "SET_PICKING_PERIOD";
export const SET_CURRENT_CYCLE = "SET_CURRENT_CYCLE";
export const SET_NEXT_CYCLE = "SET_NEXT_CYCLE";
export const SET_PREVIOUS_CYCLE = "SET_PREVIOUS_CYCLE";
export const SET_DEFAULT_MONTHLY_PRICES = "SET_DEFAULT_MONTHLY_PRICES";
export const SET_MAINTENANCE_MODE = "SET_MAINTENANCE_MODE";
export const SET_FLEX_PERCENT = "SET_FLEX_PERCENT";
export const SET_EMERGENCY_MODE = "SET_EMMERGENCY_MODE";
export const SET_THEME = "SET_THEME";
export const SET_LIT_MAG_PDP_ID = "SET_LIT_MAG_PDP_ID";
export const SET_RAF_PROMO = "SET_RAF_PROMO";
export const SET_RAF_PROMO_CA = "SET_RAF_PROMO_CA";

export const setStore = (payload: StoreState) => ({ type: SET_STORE, payload }) as const;
/**
 * The payload is optional, but dispatching without one still marks the field as known, and
 * `getIsPickingPeriodOpen` then no longer asks the server.
 */
export const setPickingPeriod = (payload?: boolean) => ({ type: SET_PICKING_PERIOD, payload }) as const;
export const setCurrentCycle = (payload?: Cycle) => ({ type: SET_CURRENT_CYCLE, payload }) as const;
export const setNextCycle = (payload?: Cycle) => ({ type: SET_NEXT_CYCLE, payload }) as const;
export const setPreviousCycle = (payload?: Cycle) => ({ type: SET_PREVIOUS_CYCLE, payload }) as const;
export const setDefaultMonthlyLeadPrices = (payload?: DefaultMonthlyPrices) =>
  ({ type: SET_DEFAULT_MONTHLY_PRICES, payload }) as const;
export const setMaintenanceMode = (payload?: boolean) => ({ type: SET_MAINTENANCE_MODE, payload }) as const;
export const setFlexPercent = (payload?: number) => ({ type: SET_FLEX_PERCENT, payload }) as const;
export const setEmergencyMode = (payload?: boolean) => ({ type: SET_EMERGENCY_MODE, payload }) as const;
export const setTheme = (payload?: Theme) => ({ type: SET_THEME, payload }) as const;
export const setLitMagPdpId = (payload?: number) => ({ type: SET_LIT_MAG_PDP_ID, payload }) as const;
export const setRafPromo = (payload?: RafPromo) => ({ type: SET_RAF_PROMO, payload }) as const;
export const setRafPromoCA = (payload?: RafPromo) => ({ type: SET_RAF_PROMO_CA, payload }) as const;

/** The creators that `useStoreState` binds. */
export const storeActions = {
  setStore,
  setPickingPeriod,
  setCurrentCycle,
  setNextCycle,
  setPreviousCycle,
  setDefaultMonthlyLeadPrices,
  setMaintenanceMode,
  setFlexPercent,
  setEmergencyMode,
  setTheme,
  setTranche,
  setLitMagPdpId,
  setRafPromo,
  setRafPromoCA,
};

/**
 * Derived from `storeActions`, so a creator added there is accepted by the reducer's type at once,
 * and one left out is not.
 */
export type StoreAction = ReturnType<(typeof storeActions)[keyof typeof storeActions]>;

export const store = (state: StoreState = null, action: StoreAction): StoreState => {
  switch (action.type) {
    case SET_STORE:
      // No merge: a field that the new record lacks becomes unknown again, and its getter will
      // fetch it on the next call.
      return action.payload;
    case SET_PICKING_PERIOD:
      // A plain spread on purpose: `withField` would find a missing field equal to `undefined` and
      // return the old state without adding the key, so the getter would ask again each time. The
      // same holds for the cases below.
      return { ...state, isPickingPeriodOpen: action.payload };
    case SET_CURRENT_CYCLE:
      // Leaves the next and previous cycles alone; whoever sets another current cycle has to set
      // them as well.
      return { ...state, currentCycle: action.payload };
    case SET_NEXT_CYCLE:
      return { ...state, nextCycle: action.payload };
    case SET_PREVIOUS_CYCLE:
      return { ...state, previousCycle: action.payload };
    case SET_DEFAULT_MONTHLY_PRICES:
      return { ...state, defaultMonthlyLeadPrices: action.payload };
    case SET_MAINTENANCE_MODE:
      return { ...state, isInMaintenanceMode: action.payload };
    case SET_FLEX_PERCENT:
      return { ...state, flexPercent: action.payload };
    case SET_EMERGENCY_MODE:
      return { ...state, isInEmergencyMode: action.payload };
    case SET_THEME:
      return { ...state, theme: action.payload };
    case SET_TRANCHE:
      return { ...state, tranche: action.payload };
    case SET_LIT_MAG_PDP_ID:
      return { ...state, litMagPdpId: action.payload };
    case SET_RAF_PROMO:
      return { ...state, rafPromo: action.payload };
    case SET_RAF_PROMO_CA:
      return { ...state, rafPromoCA: action.payload };
    default:
      return state;
  }
};

/**
 * `undefined` can mean that the record is null, that the field was never set, or that it was set
 * to `undefined`. Code that must tell these apart has to test for the key, as the getter thunks
 * do.
 */
export const selectCurrentCycle = (state: RootState) => state.store?.currentCycle;
export const selectNextCycle = (state: RootState) => state.store?.nextCycle;
export const selectIsPickingPeriodOpen = (state: RootState) => state.store?.isPickingPeriodOpen;
