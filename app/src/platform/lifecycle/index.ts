import { AppState, type AppStateStatus, Linking } from "react-native";

/** A hidden browser tab counts as "background". */
export type AppLifecycleState = AppStateStatus;

export const lifecycle = {
  current: (): AppLifecycleState => AppState.currentState,
  /** Reports every change of the app state. Returns the unsubscribe function. */
  subscribe: (listener: (state: AppLifecycleState) => void): (() => void) => {
    const subscription = AppState.addEventListener("change", listener);
    return () => subscription.remove();
  },
  /** The address that started the app, if one did. */
  initialUrl: (): Promise<string | null> => Linking.getInitialURL(),
  /** Reports every address handed to the running app. Returns the unsubscribe function. */
  subscribeToUrls: (listener: (url: string) => void): (() => void) => {
    const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
