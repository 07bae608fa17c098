import "expo";
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";
import { keepToColumn } from "./column";
import { dragToScroll } from "./dragToScroll";
import { pressOncePerKey } from "./pressOncePerKey";
import { pressOnSpace } from "./pressOnSpace";

// Before the app's modules are read: some take the window's size at once.
keepToColumn();

/** Nothing in a browser goes through the phones' gesture handler. */
export { View as RootView } from "react-native";

/** Takes the wordmark away with which the page began, once the app has drawn its own. */
export const endStart = () => {
  const root = document.getElementById("root");
  const look = () => {
    if (!root?.querySelector("svg")) return;
    observer.disconnect();
    document.getElementById("start")?.remove();
  };
  const observer = new MutationObserver(look);
  if (root) observer.observe(root, { childList: true, subtree: true });
  look();
};

/** A browser has no native part, so the root starts itself. */
export const registerRoot = (name: string, component: ComponentType) => {
  AppRegistry.registerComponent(name, () => component);
  dragToScroll();
  pressOncePerKey();
  pressOnSpace();
  AppRegistry.runApplication(name, { rootTag: document.getElementById("root") });
};
