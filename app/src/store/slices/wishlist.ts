/*
 * Stores the ids on the wishlist, the outcome of the last update and the notice about a copied
 * link. Each action replaces one field and leaves the others, so a new success doesn't clear an
 * earlier error: a caller clears either one by passing null.
 */
import type { RootState } from "@/store";
import type { WishlistUpdate } from "@/types";
import { withField } from "./helpers";

export interface WishlistState {
  wishlistItems: number[];
  wishlistUpdateSuccess: WishlistUpdate | null;
  wishlistUpdateError: WishlistUpdate | null;
  /**
   * False only until the first `setLinkCopied`. After that it is an object, which is truthy even
   * when it holds false, so readers have to check `copyLinkVisible`.
   */
  showLinkCopied: false | { copyLinkVisible: boolean };
}

export const SET_WISHLIST = "SET_WISHLIST";
/**
 * The string says ADD where the constant says UPDATE, and so does the error's. The store's test
 * pins both strings.
 */
export const SET_WISHLIST_UPDATE_SUCCESS = "SET_WISHLIST_ADD_SUCCESS";
export const SET_WISHLIST_UPDATE_ERROR = "SET_WISHLIST_ADD_ERROR";
export const SHOW_LINK_COPIED = "SHOW_LINK_COPIED";

export const setWishlist = (payload: number[]) => ({ type: SET_WISHLIST, payload }) as const;
export const setWishlistUpdateSuccess = (payload: WishlistUpdate | null) =>
  ({ type: SET_WISHLIST_UPDATE_SUCCESS, payload }) as const;
export const setWishlistUpdateError = (payload: WishlistUpdate | null) =>
  ({ type: SET_WISHLIST_UPDATE_ERROR, payload }) as const;
export const setLinkCopied = (payload: boolean) => ({ type: SHOW_LINK_COPIED, payload }) as const;

export type WishlistAction = ReturnType<
  typeof setWishlist | typeof setWishlistUpdateSuccess | typeof setWishlistUpdateError | typeof setLinkCopied
>;

const initialState: WishlistState = {
  wishlistItems: [],
  wishlistUpdateSuccess: null,
  wishlistUpdateError: null,
  showLinkCopied: false,
};

export const wishlist = (state = initialState, action: WishlistAction): WishlistState => {
  switch (action.type) {
    case SET_WISHLIST:
      return withField(state, "wishlistItems", action.payload);
    case SET_WISHLIST_UPDATE_SUCCESS:
      return withField(state, "wishlistUpdateSuccess", action.payload);
    case SET_WISHLIST_UPDATE_ERROR:
      return withField(state, "wishlistUpdateError", action.payload);
    case SHOW_LINK_COPIED:
      return withField(state, "showLinkCopied", { copyLinkVisible: action.payload });
    default:
      return state;
  }
};

/**
 * One shared array, so that the selector returns the same reference on each call. A new `[]` each
 * time would look like a changed selection.
 */
const noItems: number[] = [];
export const selectWishlist = (state: RootState) => state.wishlist;
export const selectWishlistItems = (state: RootState) => state.wishlist.wishlistItems ?? noItems;
