import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { useAudiobooks } from "@/providers/AudiobooksProvider";
import { analyticsService } from "@/services/analytics/analyticsService";
import { isPreviouslyPurchased } from "@/services/audio/audiobookLists";
import { useLatest } from "@/services/useLatest";
import type { AudioPdpPurchaseStatus, Pdp } from "@/types";

const startOf = (isOwned: boolean): AudioPdpPurchaseStatus =>
  isOwned ? "previouslyPurchased" : "prePurchase";

/** Begins anew with each product, whenever the screen is in front again, and as the library learns of the book. */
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
      // The library learns of an order that has just gone through, whose celebration is still to come.
      const isOrdered = before.pdp === pdp && before.status === "purchaseCompleted" && isOwned;
      return isOrdered ? before : { pdp, status: startOf(isOwned) };
    });
    void analyticsService.trackScreenView("audioPdp", pdp.title, pdp.pdpId);
  }, [pdp, isOwned]);

  /** Says nothing of the next product, should the page have moved on to one. */
  const setPurchaseStatus = (status: AudioPdpPurchaseStatus) =>
    setHeld((before) => (before.pdp === pdp ? { pdp, status } : before));
  return { status: held.pdp === pdp ? held.status : startOf(isOwned), setPurchaseStatus };
};
