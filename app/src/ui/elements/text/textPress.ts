import type { GestureResponderEvent, TextProps } from "react-native";

type Press = (event: GestureResponderEvent) => void;
type KeyEvent = GestureResponderEvent & { key?: string };

/**
 * On Enter browsers only press their own links and buttons. The app's links are other elements, which need this
 * handler.
 */
export const atEnter = (press: Press) => (event: KeyEvent) => {
  if (event.key !== "Enter") return;
  event.preventDefault();
  event.stopPropagation();
  press(event);
};

/**
 * What makes a run of text pressable. A browser needs the keyboard part, as it only treats whole boxes as
 * controls; phones have no use for it.
 */
export const textPress = (press: Press | undefined): TextProps =>
  press ? ({ onPress: press, tabIndex: 0, onKeyDown: atEnter(press) } as TextProps) : {};
