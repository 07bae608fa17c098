/*
 * Reads the connection afresh from `navigator` for every answer and keeps no state between calls;
 * `followSignal` narrows the reports of `subscribe` to a boolean.
 */
import type { ConnectionState, Network } from "./types";

export type { ConnectionState, Network } from "./types";

interface Connection {
  type?: string;
}

/** Few browsers tell the type of the network, and only a metered one matters here. */
const connectionType = () => {
  const { connection } = navigator as { connection?: Connection };
  return connection?.type === "cellular" ? "cellular" : "wifi";
};

const read = (): ConnectionState => ({
  type: navigator.onLine ? connectionType() : "none",
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine,
  details: null,
});

export const network: Network = {
  followSignal: (listener) => network.subscribe(({ isConnected }) => listener(isConnected !== false)),
  fetch: async () => read(),
  subscribe: (listener) => {
    let active = true;
    const report = () => active && listener(read());
    // The first report comes only after `subscribe` has returned, so the listener can already use
    // the unsubscribe function. A queued microtask can't be cancelled, hence the `active` flag.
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
