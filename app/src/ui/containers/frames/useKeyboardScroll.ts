import { NavigationContext } from "@react-navigation/native";
import { type RefObject, use, useEffect, useEffectEvent } from "react";
import { Keyboard, type ScrollView, TextInput, type View } from "react-native";
import { JUMP_MS, showFocusedField } from "@/platform/keyboard";
import { useHoldsFrame } from "@/providers/SheetTurnsProvider";
import { MARGIN, placeOf } from "./placeOf";

/** Scrolls to `y`, but not so far that the focused field would slide under the page's header. */
const jump = async (page: ScrollView | null, { y, animated }: { y: number; animated: boolean }) => {
  const field = TextInput.State.currentlyFocusedInput();
  if (!page || !field) return page?.scrollTo({ y, animated });
  const [content, { top }] = await Promise.all([placeOf(page.getInnerViewRef()), placeOf(field as View)]);
  page.scrollTo({ y: Math.max(0, Math.min(y, top - content.top - MARGIN)), animated });
};

/** Scrolls the page when the keyboard is about to cover its lower half. Only iOS announces that. */
export const useKeyboardScroll = (
  scrollView: RefObject<ScrollView | null>,
  options: { y: number; animated: boolean; isOff: boolean },
) => {
  const { y, animated, isOff } = options;
  const screen = use(NavigationContext);
  const holdsFrame = useHoldsFrame();
  const isBehind = useEffectEvent(() => holdsFrame() || screen?.isFocused() === false);
  useEffect(() => {
    if (isOff) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const scroll = () => {
      void jump(scrollView.current, { y, animated });
      timer = setTimeout(() => showFocusedField(scrollView.current), JUMP_MS);
    };
    const subscription = Keyboard.addListener("keyboardWillShow", () => {
      // A page behind another, or behind an edit modal, must not scroll: members would lose their place in it.
      if (isBehind()) return;
      clearTimeout(timer);
      timer = setTimeout(scroll, 100);
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [scrollView, y, animated, isOff]);
};
