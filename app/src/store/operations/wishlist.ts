/*
 * Thunks that read or change the member's wishlist on the server and store the list it answers
 * with, plus a notice or an error for a change. Those that call the server mark the signed-in
 * member first and store nothing if that member has changed by the time the answer comes. They
 * catch and log a failed request, so callers see no rejection.
 */
import { wishlistApi } from "@/api/wishlistApi";
import { signedInMember } from "@/services/account/signedInMember";
import { logger } from "@/services/logger";
import type { AppThunk } from "@/store";
import {
  setLinkCopied,
  setWishlist,
  setWishlistUpdateError,
  setWishlistUpdateSuccess,
} from "@/store/actions";

/** How long the notice of a change stays. */
const noticeTime = 3000;

export const getWishlist = (): AppThunk<Promise<void>> => async (dispatch) => {
  const isSameMember = signedInMember.mark();
  try {
    const ids = await wishlistApi.getWishlist();
    // An empty list is truthy and is stored; only a missing answer leaves the old list.
    if (ids && isSameMember()) dispatch(setWishlist(ids));
  } catch (error) {
    logger.error("Error getting wishlist: ", error);
  }
};

export const addToWishlist =
  (id: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Must come before the `await`: a mark taken afterwards would already be that of the new
    // member.
    const isSameMember = signedInMember.mark();
    try {
      const ids = await wishlistApi.addWishlistItem(id);
      if (!ids || !isSameMember()) return;
      dispatch(setWishlist(ids));
      dispatch(setWishlistUpdateSuccess({ type: "add", id }));
      dispatch(setWishlistUpdateError(null));
      setTimeout(() => {
        dispatch(setWishlistUpdateSuccess(null));
        dispatch(setWishlistUpdateError(null));
      }, noticeTime);
    } catch (error) {
      logger.error("Error adding to wishlist: ", error);
      // The list was not touched before the answer, so there is nothing to roll back.
      if (isSameMember()) dispatch(setWishlistUpdateError({ type: "add", id }));
    }
  };

/** A removal from the origin "tbr" follows a rating; its notice waits until the rating flow has closed. */
export const removeFromWishlist =
  (id: number, origin?: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isSameMember = signedInMember.mark();
    try {
      const ids = await wishlistApi.deleteWishlistItem(id);
      if (!ids || !isSameMember()) return;
      dispatch(setWishlist(ids));
      if (origin === "tbr") {
        // No timer starts here, so the notice stays until another action replaces it.
        dispatch(setWishlistUpdateSuccess({ type: "ratedDelete", id }));
      } else {
        dispatch(setWishlistUpdateSuccess({ type: "delete", id }));
        setTimeout(() => dispatch(setWishlistUpdateSuccess(null)), noticeTime);
      }
      dispatch(setWishlistUpdateError(null));
    } catch (error) {
      logger.error("Error removing from wishlist: ", error);
      if (isSameMember()) dispatch(setWishlistUpdateError({ type: "delete", id }));
    }
  };

export const showLinkCopied =
  (isShown: boolean): AppThunk =>
  (dispatch) => {
    dispatch(setLinkCopied(isShown));
  };
