import "react-native-gesture-handler";
import "expo";
import * as SplashScreen from "expo-splash-screen";
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";

// Otherwise the phone would hide the splash screen for the first view, which is still empty.
void SplashScreen.preventAutoHideAsync();

/** The view around the whole app. Gestures only work inside it. */
export { GestureHandlerRootView as RootView } from "react-native-gesture-handler";

/** Registers the app's root under the name by which the phone's native part starts it. */
export const registerRoot = (name: string, component: ComponentType) => {
  AppRegistry.registerComponent(name, () => component);
};

/** Hides the splash screen, once the app has drawn its own wordmark. */
export const endStart = () => SplashScreen.hide();
