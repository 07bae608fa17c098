import type { AppStore } from "@/store";
import {
  resetGiftPurchase,
  resetShippingStatus,
  setBox,
  setBoxStatus,
  setNewOrderHistory,
  setOrderHistoryDetail,
  setPromo,
  setTempData,
  setTranche,
  setWishlist,
} from "@/store/actions";
import { clearQuotes } from "@/store/operations/quote";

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
  // Whoever signs in next may have typed an address already.
  const { email, tokenEmailAddress } = getState().tempData ?? {};
  dispatch(setTempData({ email, tokenEmailAddress }));
};
