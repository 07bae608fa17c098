import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

/**
 * Calls up the tray for the product whose page is in front. Leaving the product pages puts it away, also for a page that
 * the member comes back to.
 */
export const useMiniTrayMarker = (pdpId: number | undefined, setShowMiniTray: (pdpId: number) => void) => {
  const inFront = useIsFocused() ? pdpId : undefined;
  const mark = useEffectEvent(setShowMiniTray);
  useEffect(() => {
    if (inFront) mark(inFront);
  }, [inFront]);
};
