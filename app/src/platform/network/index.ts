import NetInfo, { type NetInfoState } from "@react-native-community/netinfo";
import { countInView } from "@/platform/lifecycle/countInView";
import type { ConnectionState, Network } from "./types";

export type { ConnectionState, Network } from "./types";

/**
 * A shorter loss of the connection, in a lift or between two networks, isn't reported, so that no page is replaced for
 * it.
 */
const LOSS_SECONDS = 10;

const listeners = new Set<(state: ConnectionState) => void>();
let counted: ConnectionState | undefined;
let latest: ConnectionState;
let wait: ReturnType<typeof countInView> | undefined;
let tellFirst = (_state: ConnectionState) => {};
const first = new Promise<ConnectionState>((resolve) => {
  tellFirst = resolve;
});

const count = () => {
  wait?.stop();
  wait = undefined;
  counted = latest;
  tellFirst(counted);
  for (const listener of [...listeners]) listener(counted);
};

const countLater = () => {
  wait ??= countInView((seconds) => {
    if (seconds === LOSS_SECONDS) count();
  });
};

const follow = (state: NetInfoState) => {
  latest = state;
  const mayPass = state.type === "unknown" || (!state.isConnected && counted?.isConnected);
  if (mayPass) countLater();
  else count();
};

// Otherwise iPhones would send a request to a third party's server every minute, to check for internet access.
NetInfo.configure({ reachabilityShouldRun: () => false });
NetInfo.addEventListener(follow);

export const network: Network = {
  followSignal: (listener) => NetInfo.addEventListener(({ isConnected }) => listener(isConnected !== false)),
  fetch: async () => counted ?? first,
  subscribe: (listener) => {
    listeners.add(listener);
    if (counted) listener(counted);
    return () => void listeners.delete(listener);
  },
};
