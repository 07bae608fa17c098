import { useEffect, useState } from "react";
import { device } from "@/platform/device";
import { endStart } from "@/platform/root";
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
    void fetchFonts();
    await atMost(5, initializeServices());
    return () => setHasEnded(true);
  }, []);
  useEffect(() => {
    if (hasEnded) endStart();
  }, [hasEnded]);
  return hasEnded ? <App {...props} version={device.appVersion} /> : null;
};
