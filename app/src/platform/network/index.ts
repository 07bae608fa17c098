import NetInfo from "@react-native-community/netinfo";
import type { Network } from "./types";

export type { ConnectionState, Network } from "./types";

export const network: Network = {
  fetch: () => NetInfo.fetch(),
  subscribe: (listener) => NetInfo.addEventListener(listener),
};
