import type { ScrollView } from "react-native";
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from "react-native-keyboard-controller";
import type { KeyboardScrollViewProps } from "./types";

export { KeyboardProvider } from "react-native-keyboard-controller";
export { JUMP_MS } from "./types";
export { useKeyboardHeight } from "./useKeyboardHeight";

/** What stays free between the line being written and the keyboard: the rest of its field, and a message under it. */
const ROOM_UNDER_LINE = 60;

/** Keeps the field that is written in above the keyboard. Whatever holds a field scrolls in one of these. */
export const KeyboardScrollView = ({ scrollEnabled = true, ref, ...props }: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView
    bottomOffset={ROOM_UNDER_LINE}
    // The page may have gone on meanwhile, such as to what a refused form says.
    disableScrollOnKeyboardHide
    // Else the first press only puts the keyboard away, also one on a button of an edit window that lies over the page.
    keyboardShouldPersistTaps="handled"
    {...props}
    ref={ref as React.Ref<KeyboardAwareScrollViewRef>}
    // In one that is off, no field is followed. Where everything fits, one that doesn't bounce takes no swipe either.
    scrollEnabled
    alwaysBounceVertical={scrollEnabled}
  />
);

/** Brings the field back that a scroll has taken out of view. */
export const showFocusedField = (scrollView: ScrollView | null) =>
  (scrollView as KeyboardAwareScrollViewRef | null)?.assureFocusedInputVisible?.();
