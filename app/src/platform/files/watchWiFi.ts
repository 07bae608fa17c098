import { network } from "@/platform/network";

/**
 * `isHere` is false while a Wi-Fi-only download has to pause, because the phone uses another network. `onLoss` is
 * called each time that this is reported.
 */
export const watchWiFi = (isNeeded: boolean | undefined, onLoss: () => void) => {
  let isHere = true;
  const stop = network.subscribe(({ type, isConnected }) => {
    isHere = !isNeeded || !isConnected || type === "wifi";
    if (!isHere) onLoss();
  });
  return { isHere: () => isHere, stop };
};
