import { act } from "@testing-library/react-native";
import { AppState, Platform } from "react-native";

type Listener = (event: { lowPowerMode: boolean }) => void;

let isSaving = false;
const listeners = new Set<Listener>();

/** Expo's battery module as the phones behave. */
export const isLowPowerModeEnabledAsync = async () => isSaving;
export const addLowPowerModeListener = (listener: Listener) => {
  listeners.add(listener);
  return { remove: () => void listeners.delete(listener) };
};

export const battery = {
  /** Android sends no event to an app in the background. */
  save: (isOn: boolean) =>
    act(async () => {
      isSaving = isOn;
      if (Platform.OS === "android" && AppState.currentState !== "active") return;
      for (const listener of [...listeners]) listener({ lowPowerMode: isOn });
    }),
};
