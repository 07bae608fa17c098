import type { Ref } from "react";
import type { ScrollView, ScrollViewProps } from "react-native";

export type KeyboardScrollViewProps = ScrollViewProps & { ref?: Ref<ScrollView> };

/** How long the keyboard, and the page that scrolls for it, take to come to rest. */
export const JUMP_MS = 400;
