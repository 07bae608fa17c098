import type { AppStore } from "@/store";
import {
  resetGiftPurchase,
  resetShippingStatus,
  setBox,
  setBoxStatus,
  setEntryPoint,
  setNewOrderHistory,
  setOrderHistoryDetail,
  setPromo,
  setTempData,
  setTranche,
  setWishlist,
} from "@/store/actions";
import { clearQuotes } from "@/store/operations/quote";
import { selectIsLoyaltyEntry } from "@/store/slices/entryPoint";

/** Clears a member's data from the store at the sign-out. Otherwise the next member would see it. */
export const forgetMember = ({ dispatch, getState }: Pick<AppStore, "dispatch" | "getState">) => {
  dispatch(resetGiftPurchase());
  dispatch(resetShippingStatus());
  dispatch(setBox(null));
  dispatch(setTranche(null));
  dispatch(setBoxStatus(null));
  dispatch(setNewOrderHistory(null));
  dispatch(setOrderHistoryDetail(null));
  dispatch(clearQuotes());
  dispatch(setPromo(null));
  dispatch(setWishlist([]));
  // An entry through a link for loyal members, and its promotion, end with the sign-out. Other entry points stay.
  if (selectIsLoyaltyEntry(getState())) dispatch(setEntryPoint("default"));
  // Keeps the e-mail address: the next member may have typed it already.
  const { email, tokenEmailAddress } = getState().tempData ?? {};
  dispatch(setTempData({ email, tokenEmailAddress }));
};
