import { type RefObject, useEffect } from "react";
import { Keyboard, type ScrollView } from "react-native";
import { showFocusedField } from "@/platform/keyboard";

/** By then the page and the keyboard stand still. */
const SETTLED_MS = 400;

/** Scrolls the page when the keyboard is about to cover its lower half. Only iOS announces that. */
export const useKeyboardScroll = (
  scrollView: RefObject<ScrollView | null>,
  options: { y: number; animated: boolean; isOff: boolean },
) => {
  const { y, animated, isOff } = options;
  useEffect(() => {
    if (isOff) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const scroll = () => {
      scrollView.current?.scrollTo({ y, animated });
      timer = setTimeout(() => showFocusedField(scrollView.current), SETTLED_MS);
    };
    const subscription = Keyboard.addListener("keyboardWillShow", () => {
      clearTimeout(timer);
      timer = setTimeout(scroll, 100);
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [scrollView, y, animated, isOff]);
};
