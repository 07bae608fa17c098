import "react-native-gesture-handler";
import "expo";
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";

/** What the whole app stands in. */
export { GestureHandlerRootView as RootView } from "react-native-gesture-handler";

/** Registers the app's root under the name by which the phone's native part starts it. */
export const registerRoot = (name: string, component: ComponentType) => {
  AppRegistry.registerComponent(name, () => component);
};
