import type { Monitoring } from "./types";

export type { Monitoring, MonitoringConfiguration } from "./types";

/** Members use the phone app; pages in a browser are not monitored. */
export const monitoring: Monitoring = {
  initialize: async () => {},
  trackView: () => {},
};
