import { isLowPowerModeEnabledAsync } from "expo-battery";

export const powerSave = { isPowerSaveModeEnabled: () => isLowPowerModeEnabledAsync() };
