import type { ConnectionState, Network } from "./types";

export type { ConnectionState, Network } from "./types";

const read = (): ConnectionState => ({
  type: navigator.onLine ? "unknown" : "none",
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine,
  details: null,
});

export const network: Network = {
  fetch: async () => read(),
  subscribe: (listener) => {
    let active = true;
    const report = () => active && listener(read());
    queueMicrotask(report);
    window.addEventListener("online", report);
    window.addEventListener("offline", report);
    return () => {
      active = false;
      window.removeEventListener("online", report);
      window.removeEventListener("offline", report);
    };
  },
};
