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

/** What the store holds of a member who has left is not for the next one to see. */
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
  // Their loyalty's way back, and its promotion. Other ways in are the device's.
  if (selectIsLoyaltyEntry(getState())) dispatch(setEntryPoint("default"));
  // Whoever signs in next may have typed an address already.
  const { email, tokenEmailAddress } = getState().tempData ?? {};
  dispatch(setTempData({ email, tokenEmailAddress }));
};
