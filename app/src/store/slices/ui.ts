/*
 * Keeps the interface's shared state in one slice: scroll offset, banners, app features, audio
 * player and mini tray. A creator wraps a value in an action, `ui` hands it to `withField` for the
 * one field that the action type stands for, and the selectors read it back. `uiActions` is also
 * the source of the `UiAction` union, so a creator left out of it has no type that the reducer
 * could match.
 */
import { findFeature, isFeatureStatusOn } from "@/services/features/showAppFeature";
import type { RootState } from "@/store";
import type { AppFeature, AudioPlayerState } from "@/types";
import { withField } from "./helpers";

/**
 * `useStoreState` spreads these fields last, over the store record and the bound creators, so a
 * field that shares a name with one of those replaces it there.
 */
export interface UiState {
  scrollPosition: { scrollPosition: number };
  showSiteWideBanner: boolean;
  appFeatures: AppFeature[];
  seenIt: string[] | null;
  showPromoBanner: boolean;
  hasPromoBanner: boolean;
  hideNavigationTabBar: boolean;
  showAudioPlayer: AudioPlayerState | null;
  /** The product whose mini tray is open. */
  showMiniTray: number | string | false;
}

export const SET_SCROLL_POSITION = "SET_SCROLL_POSITION";
export const SET_SHOW_SITEWIDE_BANNER = "SET_SHOW_SITEWIDE_BANNER";
export const SET_APP_FEATURES = "SET_APP_FEATURES";
export const SET_SEEN_IT = "SET_SEEN_IT";
export const SET_SHOW_PROMO_BANNER = "SET_SHOW_PROMO_BANNER";
export const SET_HAS_PROMO_BANNER = "SET_HAS_PROMO_BANNER";
export const SET_HIDE_NAVIGATION_TAB_BAR = "SET_HIDE_NAVIGATION_TAB_BAR";
export const SET_SHOW_AUDIO_PLAYER = "SET_SHOW_AUDIO_PLAYER";
export const SET_SHOW_MINI_TRAY = "SET_SHOW_MINI_TRAY";

export const setScrollPosition = (payload: number) => ({ type: SET_SCROLL_POSITION, payload }) as const;
export const setShowSitewideBanner = (payload: boolean) =>
  ({ type: SET_SHOW_SITEWIDE_BANNER, payload }) as const;
export const setAppFeatures = (features: AppFeature[]) => ({ type: SET_APP_FEATURES, features }) as const;
/**
 * The list is replaced, not extended: "a" and then "b" leaves ["b"]. Only the type is narrowed by
 * a cast, because `as const` on the whole object would make the payload a readonly tuple, which
 * doesn't fit `string[]`.
 */
export const setSeenIt = (key: string) => ({ type: SET_SEEN_IT as typeof SET_SEEN_IT, payload: [key] });
export const setShowPromoBanner = (payload: boolean) => ({ type: SET_SHOW_PROMO_BANNER, payload }) as const;
export const setHasPromoBanner = (payload: boolean) => ({ type: SET_HAS_PROMO_BANNER, payload }) as const;
export const setHideNavigationTabBar = (payload: boolean) =>
  ({ type: SET_HIDE_NAVIGATION_TAB_BAR, payload }) as const;
/**
 * Omitted or undefined arguments become empty records and a collapsed player, so the payload is a
 * complete record and never null. Null in the slice is just the state before the first call.
 */
export const setShowAudioPlayer = (
  data: AudioPlayerState["data"] = {},
  audioBook: AudioPlayerState["audioBook"] = {},
  isExpanded = false,
) => ({ type: SET_SHOW_AUDIO_PLAYER, payload: { data, audioBook, isExpanded } }) as const;
export const setShowMiniTray = (payload: UiState["showMiniTray"]) =>
  ({ type: SET_SHOW_MINI_TRAY, payload }) as const;

/** The creators that `useUi` binds. */
export const uiActions = {
  setScrollPosition,
  setShowSitewideBanner,
  setAppFeatures,
  setSeenIt,
  setShowPromoBanner,
  setHasPromoBanner,
  setHideNavigationTabBar,
  setShowAudioPlayer,
  setShowMiniTray,
};

export type UiAction = ReturnType<(typeof uiActions)[keyof typeof uiActions]>;

const initialState: UiState = {
  scrollPosition: { scrollPosition: 0 },
  showSiteWideBanner: true,
  appFeatures: [],
  seenIt: null,
  showPromoBanner: true,
  hasPromoBanner: false,
  hideNavigationTabBar: false,
  showAudioPlayer: null,
  showMiniTray: false,
};

export const ui = (state = initialState, action: UiAction): UiState => {
  switch (action.type) {
    case SET_SCROLL_POSITION:
      // The offset sits one level down, so the inner call builds the inner record and the outer
      // one puts it in the slice: 120 gives { scrollPosition: { scrollPosition: 120 } }.
      return withField(
        state,
        "scrollPosition",
        withField(state.scrollPosition, "scrollPosition", action.payload),
      );
    case SET_SHOW_SITEWIDE_BANNER:
      return withField(state, "showSiteWideBanner", action.payload);
    case SET_APP_FEATURES:
      return withField(state, "appFeatures", action.features);
    case SET_SEEN_IT:
      return withField(state, "seenIt", action.payload);
    case SET_SHOW_PROMO_BANNER:
      return withField(state, "showPromoBanner", action.payload);
    case SET_HAS_PROMO_BANNER:
      return withField(state, "hasPromoBanner", action.payload);
    case SET_HIDE_NAVIGATION_TAB_BAR:
      return withField(state, "hideNavigationTabBar", action.payload);
    case SET_SHOW_AUDIO_PLAYER:
      return withField(state, "showAudioPlayer", action.payload);
    case SET_SHOW_MINI_TRAY:
      return withField(state, "showMiniTray", action.payload);
    default:
      // Actions of other slices arrive here too. Returning the same object keeps the root state's
      // identity when nothing has changed.
      return state;
  }
};

export const selectUi = (state: RootState) => state.ui;
export const selectAppFeatures = (state: RootState) => state.ui.appFeatures;
/** Whether the club has loyalty tiers yet. Before them there were only BFFs. */
export const selectHasTiers = (state: RootState) =>
  isFeatureStatusOn(findFeature(selectAppFeatures(state), "Loyalty Tier"));
