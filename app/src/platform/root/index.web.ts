import "expo";
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";

/** A browser has no native part, so the root starts itself. */
export const registerRoot = (name: string, component: ComponentType) => {
  AppRegistry.registerComponent(name, () => component);
  AppRegistry.runApplication(name, { rootTag: document.getElementById("root") });
};
