/*
 * Keeps the gift landing pages; the field is missing until a first list is set, which sets that
 * state apart from an empty list.
 */
import type { GiftLandingPage } from "@/types";

export interface GiftState {
  landingPages?: GiftLandingPage[];
}

export const SET_LANDING_PAGES = "SET_LANDING_PAGES";

export const setLandingPages = (landingPages: GiftLandingPage[]) =>
  ({ type: SET_LANDING_PAGES, landingPages }) as const;

export type GiftAction = ReturnType<typeof setLandingPages>;

const initialState: GiftState = {};

export const gift = (state = initialState, action: GiftAction): GiftState =>
  action.type === SET_LANDING_PAGES ? { ...state, landingPages: action.landingPages } : state;
