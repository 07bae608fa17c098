import { requireOptionalNativeModule } from "expo";
import type { Monitoring } from "./types";

export type { Monitoring, MonitoringConfiguration } from "./types";

/** Served by the native module of this name when a build includes one; silent otherwise. */
const sdk = requireOptionalNativeModule<Monitoring>("Monitoring");

export const monitoring: Monitoring = {
  initialize: async (configuration) => {
    await sdk?.initialize(configuration);
  },
  trackView: (routeName) => sdk?.trackView(routeName),
};
