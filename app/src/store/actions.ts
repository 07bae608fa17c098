/** Every action creator and action type. */
export {
  SET_NEW_ORDER_HISTORY,
  SET_ORDER_DETAIL,
  setNewOrderHistory,
  setOrderHistoryDetail,
} from "./slices/accountHistory";
export { SET_BOX, SET_BOX_ERROR, setBox, setBoxError } from "./slices/box";
export { SET_CATEGORIES } from "./slices/category";
export { SET_CYCLES, setCycles } from "./slices/cycle";
export { SET_ENTRY_POINT, setEntryPoint } from "./slices/entryPoint";
export { SET_GENRES } from "./slices/genre";
export { SET_LANDING_PAGES, setLandingPages } from "./slices/gift";
export {
  RESET_GIFT_PROMO,
  RESET_GIFT_PURCHASE,
  resetGiftPromo,
  resetGiftPurchase,
  SET_CURRENCY_CODE,
  SET_GIFT_DELIVERY_METHOD,
  SET_GIFT_DETAILS,
  SET_GIFT_ERROR,
  SET_GIFT_PLAN,
  SET_GIFT_PROMO_CODE,
  SET_GIFT_PROMO_ERROR,
  SET_GIFT_PROMO_OBJ,
  setCurrencyCode,
  setGiftDeliveryMethod,
  setGiftDetails,
  setGiftError,
  setGiftPlan,
  setGiftPromo,
  setGiftPromoCode,
  setGiftPromoError,
} from "./slices/giftPurchase";
export {
  SET_JOIN_GIFT_CODE,
  SET_JOIN_PATH,
  SET_JOIN_PLAN,
  SET_JOIN_PROMO_ERROR,
  setJoinGiftCode,
  setJoinPath,
  setJoinPlan,
  setJoinPromoError,
} from "./slices/join";
export { SET_ACCOUNT_STATUS, SET_BOX_STATUS, setAccountStatus, setBoxStatus } from "./slices/message";
export { SET_PLANS, setPlans } from "./slices/plan";
export { SET_BANNERS, SET_PROMO, SET_PROMO_ERROR, setBanners, setPromo, setPromoError } from "./slices/promo";
export {
  SET_SHIPMENT_QUOTE,
  SET_SUBSCRIPTION_QUOTE,
  setShipmentQuote,
  setSubscriptionQuote,
} from "./slices/quote";
export {
  CLEAR_SEARCH_RESULTS,
  clearSearchResults,
  SET_SEARCH_RESULTS,
  SET_SEARCH_TERM,
  setSearchResults,
  setSearchTerm,
} from "./slices/search";
export {
  RESET_SHIPPING_STATUS,
  resetShippingStatus,
  SET_SHIPPING_STATUS,
  setShippingStatus,
} from "./slices/shippingStatus";
export {
  SET_CURRENT_CYCLE,
  SET_DEFAULT_MONTHLY_PRICES,
  SET_EMERGENCY_MODE,
  SET_FLEX_PERCENT,
  SET_LIT_MAG_PDP_ID,
  SET_MAINTENANCE_MODE,
  SET_NEXT_CYCLE,
  SET_PICKING_PERIOD,
  SET_PREVIOUS_CYCLE,
  SET_RAF_PROMO,
  SET_RAF_PROMO_CA,
  SET_STORE,
  SET_THEME,
  setCurrentCycle,
  setDefaultMonthlyLeadPrices,
  setEmergencyMode,
  setFlexPercent,
  setLitMagPdpId,
  setMaintenanceMode,
  setNextCycle,
  setPickingPeriod,
  setPreviousCycle,
  setRafPromo,
  setRafPromoCA,
  setStore,
  setTheme,
} from "./slices/store";
export { SET_TEMP_DATA, setTempData } from "./slices/tempData";
export { SET_TRACK } from "./slices/track";
export { SET_TRANCHE, setTranche } from "./slices/tranche";
export {
  SET_APP_FEATURES,
  SET_HAS_PROMO_BANNER,
  SET_HIDE_NAVIGATION_TAB_BAR,
  SET_SCROLL_POSITION,
  SET_SEEN_IT,
  SET_SHOW_AUDIO_PLAYER,
  SET_SHOW_MINI_TRAY,
  SET_SHOW_PROMO_BANNER,
  SET_SHOW_SITEWIDE_BANNER,
  setAppFeatures,
  setHasPromoBanner,
  setHideNavigationTabBar,
  setScrollPosition,
  setSeenIt,
  setShowAudioPlayer,
  setShowMiniTray,
  setShowPromoBanner,
  setShowSitewideBanner,
} from "./slices/ui";
export {
  SET_WISHLIST,
  SET_WISHLIST_UPDATE_ERROR,
  SET_WISHLIST_UPDATE_SUCCESS,
  SHOW_LINK_COPIED,
  setLinkCopied,
  setWishlist,
  setWishlistUpdateError,
  setWishlistUpdateSuccess,
} from "./slices/wishlist";
