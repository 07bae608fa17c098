import type { Ref } from "react";
import type { ScrollView, ScrollViewProps } from "react-native";

export type KeyboardScrollViewProps = ScrollViewProps & { ref?: Ref<ScrollView> };

/** By then a page that jumps for the keyboard, and the keyboard itself, stand still. */
export const JUMP_MS = 400;
