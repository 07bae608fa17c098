/*
 * Keeps the last app state it was handed, undefined before the first, and closes the keyboard on
 * any state but "active".
 */
import { Keyboard } from "react-native";
import type { AppLifecycleState } from "@/platform/lifecycle";

let latest: AppLifecycleState | undefined;

export const appStateTracker = {
  getAppState: () => latest,
  _handleAppStateChange: (state: AppLifecycleState) => {
    latest = state;
    if (state !== "active") Keyboard.dismiss();
  },
};
