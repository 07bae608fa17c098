import { type RefObject, useEffect } from "react";
import { Keyboard, type ScrollView } from "react-native";

/** Scrolls the page when the keyboard is about to cover its lower half. Only iOS announces that. */
export const useKeyboardScroll = (
  scrollView: RefObject<ScrollView | null>,
  options: { y: number; animated: boolean; isOff: boolean },
) => {
  const { y, animated, isOff } = options;
  useEffect(() => {
    if (isOff) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const subscription = Keyboard.addListener("keyboardWillShow", () => {
      clearTimeout(timer);
      timer = setTimeout(() => scrollView.current?.scrollTo({ y, animated }), 100);
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [scrollView, y, animated, isOff]);
};
