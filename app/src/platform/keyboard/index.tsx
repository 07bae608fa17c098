import type { ScrollView } from "react-native";
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from "react-native-keyboard-controller";
import type { KeyboardScrollViewProps } from "./types";

export { KeyboardProvider } from "react-native-keyboard-controller";
export { JUMP_MS } from "./types";
export { useKeyboardHeight } from "./useKeyboardHeight";

/** The room between the line being typed and the keyboard, for the rest of the field and a message under it. */
const ROOM_UNDER_LINE = 60;

/** Keeps the field that is written in above the keyboard. Whatever holds a field scrolls in one of these. */
export const KeyboardScrollView = ({ scrollEnabled = true, ref, ...props }: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView
    bottomOffset={ROOM_UNDER_LINE}
    // Otherwise the page would scroll back as the keyboard closes, away from a form's error that it has just scrolled
    // to.
    disableScrollOnKeyboardHide
    // Otherwise the first press on a button would only close the keyboard, also in an edit modal over the page.
    keyboardShouldPersistTaps="handled"
    {...props}
    ref={ref as React.Ref<KeyboardAwareScrollViewRef>}
    // With `scrollEnabled` off, no field would be scrolled above the keyboard. Without the bounce, a page that fits on
    // the screen doesn't react to swipes either.
    scrollEnabled
    alwaysBounceVertical={scrollEnabled}
  />
);

/** Brings the field back that a scroll has taken out of view. */
export const showFocusedField = (scrollView: ScrollView | null) =>
  (scrollView as KeyboardAwareScrollViewRef | null)?.assureFocusedInputVisible?.();
