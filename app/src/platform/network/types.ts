export interface ConnectionState {
  /** The kind of network: "wifi", "cellular", ..., "none" without one. */
  type: string;
  /** null while the system has not determined it. */
  isConnected: boolean | null;
  /** Says no where nobody finds it out. */
  isInternetReachable: boolean | null;
  details: unknown;
}

export interface Network {
  /** Asks for the current state. */
  fetch: () => Promise<ConnectionState>;
  /** Reports the present state soon and then every change; yields the call that ends it. */
  subscribe: (listener: (state: ConnectionState) => void) => () => void;
  /**
   * Tells of every loss and return at once, also of those too short for `subscribe`, in which an answer can get lost all
   * the same. Yields the call that ends it.
   */
  followSignal: (listener: (isConnected: boolean) => void) => () => void;
}
