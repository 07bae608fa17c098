import { useState } from "react";
import { device } from "@/platform/device";
import { App } from "@/root/App";
import { initializeServices } from "@/root/initializeServices";
import { useAsyncEffect } from "@/services/useAsyncEffect";

/** Draws nothing until the platform's services have been readied, or have failed to be. */
export const Initialize = (props: object) => {
  const [hasEnded, setHasEnded] = useState(false);
  useAsyncEffect(async () => {
    await initializeServices();
    return () => setHasEnded(true);
  }, []);
  return hasEnded ? <App {...props} version={device.appVersion} /> : null;
};
