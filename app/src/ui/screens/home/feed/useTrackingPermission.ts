import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef } from "react";
import { FBAnalyticsBridge } from "@/platform/nativeBridges";
import { logger } from "@/services/logger";
import { store } from "@/store";
import type { TempData } from "@/types";

/** Asks for the app-tracking permission once a member has answered the month. */
export const useTrackingPermission = (
  hasContent: boolean,
  tempData: TempData | null | undefined,
  setTempData: ((tempData: TempData) => void) | undefined,
) => {
  const isFocused = useIsFocused();
  const isAsking = useRef(false);
  const ask = useEffectEvent(async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    try {
      await FBAnalyticsBridge?.requestTrackingPermission();
    } catch (error) {
      logger.warn("The tracking permission could not be asked for", error);
    }
    isAsking.current = false;
    // Reads the store again: other flows may have set flags while the prompt was open.
    setTempData?.({ ...store.getState().tempData, justTookCycleAction: false });
  });
  const isDue = isFocused && hasContent && Boolean(tempData?.justTookCycleAction);
  useEffect(() => {
    if (isDue) void ask();
  }, [isDue]);
};
