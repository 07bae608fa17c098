/*
 * Describes the phone and the installed app. The plain values are read once, at import; the ids,
 * language and country are read at each call, so that later changes show.
 */
import * as Application from "expo-application";
import * as ExpoDevice from "expo-device";
import { getLocales } from "expo-localization";
import { Platform } from "react-native";
import type { Device } from "./types";

export type { Device } from "./types";

const isIos = Platform.OS === "ios";

export const device: Device = {
  platform: isIos ? "ios" : "android",
  model: ExpoDevice.modelId ?? ExpoDevice.modelName ?? "",
  brand: ExpoDevice.brand ?? "",
  manufacturer: ExpoDevice.manufacturer ?? "",
  osName: ExpoDevice.osName ?? "",
  osVersion: ExpoDevice.osVersion ?? "",
  appVersion: Application.nativeApplicationVersion ?? "",
  appBuild: Application.nativeBuildVersion ?? "",
  // Empty when the system gives no id, so an empty id doesn't identify an installation.
  installId: async () =>
    (isIos ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()) ?? "",
  osBuildId: async () => ExpoDevice.osBuildId ?? "",
  locale: () => getLocales()[0].languageTag,
  country: () => getLocales()[0].regionCode ?? "US",
};
