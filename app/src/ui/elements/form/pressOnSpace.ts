import type { PressableProps } from "react-native";

type KeyEvent = { key?: string; preventDefault: () => void };

/** For checkboxes and radio buttons: in a browser only buttons answer the space bar by themselves. */
export const pressOnSpace = (press: () => void) =>
  ({
    onKeyDown: (event: KeyEvent) => {
      if (event.key !== " ") return;
      // The page would scroll.
      event.preventDefault();
      press();
    },
  }) as PressableProps;
