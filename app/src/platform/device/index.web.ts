/*
 * Describes a browser to the rest of the app as a device.
 */
import Constants from "expo-constants";
import type { Device } from "./types";

export type { Device } from "./types";

const installIdKey = "install_id";
const version = Constants.expoConfig?.version ?? "";

export const device: Device = {
  platform: "android",
  model: "",
  brand: "",
  manufacturer: "",
  osName: "web",
  osVersion: "",
  appVersion: version,
  appBuild: version,
  installId: async () => {
    // The id is written back at each call, so one made at the first call is found again by later
    // ones until the browser's storage is cleared.
    const id = localStorage.getItem(installIdKey) ?? Math.random().toString(36).slice(2);
    localStorage.setItem(installIdKey, id);
    return id;
  },
  osBuildId: async () => "",
  locale: () => navigator.language,
  country: () => new Intl.Locale(navigator.language).region ?? "US",
};
