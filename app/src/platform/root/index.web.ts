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

/** The page shows the wordmark by itself until the app has drawn its own. */
const endStart = (root: Element) => {
  const observer = new MutationObserver(() => {
    if (!root.querySelector("svg")) return;
    observer.disconnect();
    document.getElementById("start")?.remove();
  });
  observer.observe(root, { childList: true, subtree: true });
};

/** A browser has no native part, so the root starts itself. */
export const registerRoot = (name: string, component: ComponentType) => {
  AppRegistry.registerComponent(name, () => component);
  dragToScroll();
  pressOncePerKey();
  pressOnSpace();
  const root = document.getElementById("root");
  if (root) endStart(root);
  AppRegistry.runApplication(name, { rootTag: root });
};
