import type { GestureResponderEvent, TextProps } from "react-native";

type KeyEvent = GestureResponderEvent & { key?: string };

/**
 * What makes a run of text pressable. A browser needs the keyboard part, as it only treats whole boxes as
 * controls; phones have no use for it.
 */
export const textPress = (press: ((event: GestureResponderEvent) => void) | undefined): TextProps => {
  if (!press) return {};
  const keyboard = {
    tabIndex: 0,
    onKeyDown: (event: KeyEvent) => {
      if (event.key !== "Enter") return;
      event.preventDefault();
      event.stopPropagation();
      press(event);
    },
  };
  return { onPress: press, ...keyboard } as TextProps;
};
