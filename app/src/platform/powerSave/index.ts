import { addLowPowerModeListener, isLowPowerModeEnabledAsync } from "expo-battery";
import { lifecycle } from "@/platform/lifecycle";

export const powerSave = {
  isPowerSaveModeEnabled: () => isLowPowerModeEnabledAsync(),
  /** Calls back whenever the answer may have changed; yields the call that ends it. */
  subscribe: (listener: () => void) => {
    const subscription = addLowPowerModeListener(listener);
    // An Android app hears nothing while it is hidden, as it is behind the phone's settings.
    const unsubscribe = lifecycle.subscribe(listener);
    return () => {
      subscription.remove();
      unsubscribe();
    };
  },
};
