type Listener = (state: object) => void;

let type = "wifi";
const listeners = new Set<Listener>();

const isConnected = () => type !== "none" && type !== "unknown";
const state = () => ({ type, isConnected: isConnected(), details: null });
const tell = () => {
  for (const listener of [...listeners]) listener(state());
};

/** The phone's connection, as netinfo's native module reports it. */
export const connection = {
  isConnected,
  /** "none" disconnects. Changing to another network disconnects for a moment first, as on phones. */
  change: (next: string) => {
    if (isConnected() && next !== "none") {
      type = "none";
      tell();
    }
    type = next;
    tell();
  },
  /** Settles once there is a connection. */
  isBack: () =>
    new Promise<void>((resolve) => {
      const listener = () => {
        if (!isConnected()) return;
        listeners.delete(listener);
        resolve();
      };
      listeners.add(listener);
      listener();
    }),
};

/** Netinfo's native half. */
export const nativeNetInfo = {
  configure: () => {},
  getCurrentState: async () => state(),
  eventEmitter: {
    addListener: (_event: string, listener: Listener) => {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
  },
};
