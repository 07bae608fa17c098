import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

/**
 * Shows the tray for the product whose page is in front. `Navigator` hides it when the member leaves the product pages,
 * so a page must show it again when the member comes back.
 */
export const useMiniTrayMarker = (pdpId: number | undefined, setShowMiniTray: (pdpId: number) => void) => {
  const inFront = useIsFocused() ? pdpId : undefined;
  const mark = useEffectEvent(setShowMiniTray);
  useEffect(() => {
    if (inFront) mark(inFront);
  }, [inFront]);
};
