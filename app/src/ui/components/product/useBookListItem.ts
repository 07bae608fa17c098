/*
 * Works out how a book in a list is drawn and what a press on it does. The merchandising context
 * and the list's origin decide between the printed and the audiobook form. A press goes to the
 * caller's `action` if there is one; otherwise it may log an event, opens a product page and calls
 * `closeAction`.
 */
import { useContext } from "react";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import type { Badge, Pdp } from "@/types";

type BookListItemFacts = {
  thumbnail?: Pdp | null;
  origin?: string;
  isForSelections?: boolean;
  isFreeAudiobookCategory?: boolean;
  action?: (thumbnail: Pdp) => void;
  closeAction?: () => void;
  /** Whether the magazine opens its own page. */
  opensLitMag?: boolean;
};

/** Lists that show the printed book in the audiobook view too. */
const hardcoverOrigins = ["wishlist", "mmls", "yrvnFinalists"];

export const yrvnFinalistBadge: Badge = {
  displayName: "YRVN FINALIST",
  name: "yrvnFinalist",
  type: "yrvnFinalist",
  value: "yrvnFinalist",
  position: 1,
};

/** What a book of a catalogue list shows and does. */
export const useBookListItem = ({
  thumbnail,
  origin = "",
  isForSelections = false,
  isFreeAudiobookCategory = false,
  action,
  closeAction,
  opensLitMag = false,
}: BookListItemFacts) => {
  const { showAudioMerch, showExp118, merchType } = useContext(MerchExp118Context);
  const { navigate } = useAppNavigation();
  const hasAudiobook = Boolean(thumbnail?.audiobook);
  // Concerns the drawing only; `press` chooses the page by its own condition.
  const isAudioForm = showAudioMerch && !hardcoverOrigins.includes(origin);

  const press = () => {
    if (!thumbnail) return;
    // A given `action` takes over completely: no event, no navigation and no `closeAction`.
    if (action) {
      action(thumbnail);
      return;
    }
    // Comes after the check for `action`, so a book in this list can still be pressed if the
    // caller handles it.
    if (origin === "wishlistUpsell") return;
    const { pdpId, title } = thumbnail;
    const event = { pdpId, pdpTitle: title };
    // The wishlist carousel has its own event, which takes the place of the other one even while
    // `showExp118` is on.
    if (origin === "wishlistCarousel") logEvent("viewed_pdp_from_wishlist_carousel", event);
    else if (showExp118) logEvent(`viewed_${merchType}_detail`, event);
    // Of the lists in `hardcoverOrigins`, only "wishlist" is excluded here. In the audiobook view,
    // a book from "mmls" is drawn as a hardcover but opens its audiobook page if it has one.
    const bookPage = showAudioMerch && origin !== "wishlist" && hasAudiobook ? "audioPdp" : "pdp";
    navigate(opensLitMag && thumbnail.productType === "litMag" ? "litMagPdp" : bookPage, {
      itemId: pdpId,
      pageTitle: title,
      origin,
      isSelection: isForSelections,
      hideMessage: isFreeAudiobookCategory,
    });
    closeAction?.();
  };

  // The mark needs an actual audiobook, while `isAudioForm` can be true for a book without one.
  return { isAudioForm, hasAudioMark: isAudioForm && hasAudiobook && !isFreeAudiobookCategory, press };
};
