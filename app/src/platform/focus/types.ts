import type { RefObject } from "react";
import type { View } from "react-native";

/** Where the keyboard's focus goes when the page changes under it. Phones see to that themselves. */
export interface Focus {
  /** After a change of screen: the new one's heading takes the focus, unless something in front holds it. */
  toScreen: () => void;
  /** Moves the focus into an overlay. The returned function gives it back. */
  into: (cover: RefObject<View | null>) => () => void;
}
