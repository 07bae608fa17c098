import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import type { KeyboardScrollViewProps } from "./types";

export { JUMP_MS } from "./types";

export const KeyboardProvider = ({ children }: { children: ReactNode }) => children;

/** Marks these scroll views for the walks. A field outside of them could be covered by a phone's keyboard. */
const mark = { dataSet: { keyboardScroll: "" } };

/** Browsers bring the field that is written in into view by themselves. */
export const KeyboardScrollView = (props: KeyboardScrollViewProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} {...mark} />
);

/** Always 0: browsers shrink or scroll the window for the keyboard themselves. */
export const useKeyboardHeight = () => 0;

export const showFocusedField = (_scrollView: ScrollView | null) => {};
