import "react-native-gesture-handler";
import "expo";
import * as SplashScreen from "expo-splash-screen";
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";

// By itself the phone takes its picture of the start away for the first view, which is still empty.
void SplashScreen.preventAutoHideAsync();

/** What the whole app stands in. */
export { GestureHandlerRootView as RootView } from "react-native-gesture-handler";

/** Registers the app's root under the name by which the phone's native part starts it. */
export const registerRoot = (name: string, component: ComponentType) => {
  AppRegistry.registerComponent(name, () => component);
};

/** Takes the wordmark away with which the start began: the app has drawn its own. */
export const endStart = () => SplashScreen.hide();
