export interface MonitoringConfiguration {
  clientToken: string;
  environment: string;
  applicationId: string;
  trackInteractions: boolean;
  trackResources: boolean;
  trackErrors: boolean;
  site: string;
  nativeCrashReportEnabled: boolean;
  /** Per cent of the sessions that are recorded. */
  sessionSamplingRate: number;
  firstPartyHosts: string[];
}

export interface Monitoring {
  initialize: (configuration: MonitoringConfiguration) => Promise<void>;
  /** Reports which screen is in front, by its route name only: parameters can hold secrets. */
  trackView: (routeName: string) => void;
}
