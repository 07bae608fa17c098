import "expo";
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";
import { dragToScroll } from "./dragToScroll";

/** A browser has no native part, so the root starts itself. */
export const registerRoot = (name: string, component: ComponentType) => {
  AppRegistry.registerComponent(name, () => component);
  dragToScroll();
  AppRegistry.runApplication(name, { rootTag: document.getElementById("root") });
};
