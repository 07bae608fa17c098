import { act } from "@testing-library/react-native";
import { type AppStateStatus, Platform } from "react-native";

const listeners = new Set<(state: AppStateStatus) => void>();

/** React Native's `AppState`, which tests change through `phone`. */
const AppState = {
  currentState: "active" as AppStateStatus,
  addEventListener: (event: string, listener: (state: AppStateStatus) => void) => {
    if (event === "change") listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  },
};
export default AppState;

const report = (...states: AppStateStatus[]) =>
  act(() => {
    for (const state of states) {
      if (state === AppState.currentState) continue;
      AppState.currentState = state;
      for (const listener of [...listeners]) listener(state);
    }
  });

const isIOS = Platform.OS === "ios";

export const phone = {
  /** A call, the notifications or a system dialog covers the app. On Android this looks the same as leaving the app. */
  cover: () => report(isIOS ? "inactive" : "background"),
  /** The member goes to another app, or locks the phone. */
  leave: () => (isIOS ? report("inactive", "background") : report("background")),
  comeBack: () => report("active"),
};
