import { useEffect, useState } from "react";
import { apiClient } from "@/api/apiClient";
import { device } from "@/platform/device";
import { endStart } from "@/platform/root";
import { readStartAhead } from "@/providers/dataLoader/readStartAhead";
import { App } from "@/root/App";
import { fetchFonts } from "@/root/FontsGate";
import { initializeServices } from "@/root/initializeServices";
import { atMost } from "@/services/atMost";
import { useAsyncEffect } from "@/services/useAsyncEffect";

/**
 * Draws nothing until the platform's services have been readied, or have failed to be. One that doesn't answer holds
 * the app up for a moment only.
 */
export const Initialize = (props: object) => {
  const [hasEnded, setHasEnded] = useState(false);
  useAsyncEffect(async () => {
    // All requests send it, so that the club can tell which members have to update.
    apiClient.setAppVersion(device.appVersion);
    readStartAhead().catch(() => {});
    void fetchFonts();
    await atMost(5, initializeServices());
    return () => setHasEnded(true);
  }, []);
  useEffect(() => {
    if (hasEnded) endStart();
  }, [hasEnded]);
  return hasEnded ? <App {...props} version={device.appVersion} /> : null;
};
