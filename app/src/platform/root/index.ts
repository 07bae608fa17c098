import "expo";
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";

/** Registers the app's root under the name by which the phone's native part starts it. */
export const registerRoot = (name: string, component: ComponentType) => {
  AppRegistry.registerComponent(name, () => component);
};
