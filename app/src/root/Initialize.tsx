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

/** Renders nothing until the platform's services are initialized or have failed, which takes 5 seconds at most. */
export const Initialize = (props: object) => {
  const [hasEnded, setHasEnded] = useState(false);
  useAsyncEffect(async () => {
    // All requests send the app's version, so that the club can tell which members have to update.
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
