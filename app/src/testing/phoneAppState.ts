import { act } from "@testing-library/react-native";
import { type AppStateStatus, Platform } from "react-native";

const listeners = new Set<(state: AppStateStatus) => void>();

/** React Native's `AppState`, whose phone the test covers and leaves. */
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
  /** A call, the notifications or a question of the system lie over the app. Android tells it no less than a leave. */
  cover: () => report(isIOS ? "inactive" : "background"),
  /** The member goes to another app, or locks the phone. */
  leave: () => (isIOS ? report("inactive", "background") : report("background")),
  comeBack: () => report("active"),
};
