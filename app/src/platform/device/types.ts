export interface Device {
  /** The platform as requests report it to the club: "android" in browsers too. */
  platform: "ios" | "android";
  /** The texts below are empty when the system does not tell them. */
  model: string;
  brand: string;
  manufacturer: string;
  osName: string;
  osVersion: string;
  appVersion: string;
  appBuild: string;
  /** The same for as long as the app stays installed. */
  installId: () => Promise<string>;
  osBuildId: () => Promise<string>;
  /** Such as "en-US". */
  locale: () => string;
  /** The two-letter country code of the device's region, "US" when it has none. */
  country: () => string;
}
