import { useState } from "react";
import { device } from "@/platform/device";
import { App } from "@/root/App";
import { initializeServices } from "@/root/initializeServices";
import { atMost } from "@/services/atMost";
import { useAsyncEffect } from "@/services/useAsyncEffect";

/**
 * Draws nothing until the platform's services have been readied, or have failed to be. One that doesn't answer, such
 * as a font lost on its way, holds the app up for a moment only.
 */
export const Initialize = (props: object) => {
  const [hasEnded, setHasEnded] = useState(false);
  useAsyncEffect(async () => {
    await atMost(5, initializeServices());
    return () => setHasEnded(true);
  }, []);
  return hasEnded ? <App {...props} version={device.appVersion} /> : null;
};
