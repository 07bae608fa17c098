import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { useAudiobooks } from "@/providers/AudiobooksProvider";
import { analyticsService } from "@/services/analytics/analyticsService";
import { isPreviouslyPurchased } from "@/services/audio/audiobookLists";
import { useLatest } from "@/services/useLatest";
import type { AudioPdpPurchaseStatus, Pdp } from "@/types";

const startOf = (isOwned: boolean): AudioPdpPurchaseStatus =>
  isOwned ? "previouslyPurchased" : "prePurchase";

/** The step of a purchase. Starts again for another product, on focus, and when the book enters the library. */
export const usePurchaseStatus = (pdp: Pdp) => {
  const { library } = useAudiobooks();
  const isOwned = Boolean(pdp.audiobook && isPreviouslyPurchased(library, pdp.audiobook.id));
  const [held, setHeld] = useState({ pdp, status: startOf(isOwned) });
  const latest = useLatest({ pdp, isOwned });

  useFocusEffect(
    useCallback(() => {
      const now = latest.current;
      setHeld({ pdp: now.pdp, status: startOf(now.isOwned) });
    }, [latest]),
  );

  useEffect(() => {
    setHeld((before) => {
      // A successful order adds the book to the library before its celebration. The status must not be reset then.
      const isOrdered = before.pdp === pdp && before.status === "purchaseCompleted" && isOwned;
      return isOrdered ? before : { pdp, status: startOf(isOwned) };
    });
    void analyticsService.trackScreenView("audioPdp", pdp.title, pdp.pdpId);
  }, [pdp, isOwned]);

  /** Ignored if the page shows another product by now. */
  const setPurchaseStatus = (status: AudioPdpPurchaseStatus) =>
    setHeld((before) => (before.pdp === pdp ? { pdp, status } : before));
  return { status: held.pdp === pdp ? held.status : startOf(isOwned), setPurchaseStatus };
};
