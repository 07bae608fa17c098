import { network } from "@/platform/network";

/** Whether a download may go on that comes by Wi-Fi alone. Calls back each time that it may not. */
export const watchWiFi = (isNeeded: boolean | undefined, onLoss: () => void) => {
  let isHere = true;
  const stop = network.subscribe(({ type, isConnected }) => {
    isHere = !isNeeded || !isConnected || type === "wifi";
    if (!isHere) onLoss();
  });
  return { isHere: () => isHere, stop };
};
