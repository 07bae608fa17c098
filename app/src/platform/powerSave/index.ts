import { addLowPowerModeListener, isLowPowerModeEnabledAsync } from "expo-battery";
import { lifecycle } from "@/platform/lifecycle";

export const powerSave = {
  isPowerSaveModeEnabled: () => isLowPowerModeEnabledAsync(),
  /** Calls back whenever the mode may have changed. Returns the unsubscribe function. */
  subscribe: (listener: () => void) => {
    const subscription = addLowPowerModeListener(listener);
    // Android sends no event to an app in the background, where it is while the member changes the phone's settings.
    const unsubscribe = lifecycle.subscribe(listener);
    return () => {
      subscription.remove();
      unsubscribe();
    };
  },
};
