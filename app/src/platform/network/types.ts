export interface ConnectionState {
  /** The kind of network: "wifi", "cellular", ..., "none" without one. */
  type: string;
  /** null while the system has not determined it. */
  isConnected: boolean | null;
  /** Always false on phones, where the check is off. */
  isInternetReachable: boolean | null;
  details: unknown;
}

export interface Network {
  /** Asks for the current state. */
  fetch: () => Promise<ConnectionState>;
  /** Reports the present state soon and then every change. Returns the unsubscribe function. */
  subscribe: (listener: (state: ConnectionState) => void) => () => void;
  /**
   * Reports every loss and return of the connection at once, also those too short for `subscribe`: a response can get
   * lost in them all the same. Returns the unsubscribe function.
   */
  followSignal: (listener: (isConnected: boolean) => void) => () => void;
}
