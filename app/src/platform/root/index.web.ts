import "expo";
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";
import { keepToColumn } from "./column";
import { dragToScroll } from "./dragToScroll";
import { pressOncePerKey } from "./pressOncePerKey";
import { pressOnSpace } from "./pressOnSpace";

// Runs before the app's modules are loaded, since some read the window's size as they load.
keepToColumn();

/** Browsers don't need the phones' gesture handler. */
export { View as RootView } from "react-native";

/** Removes the page's initial wordmark once the app has rendered its own. */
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
