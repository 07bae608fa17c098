/*
 * Keeps a page's own scroll offset in a ref and copies it to the shared `scrollPositionY` while
 * the page's screen is focused, or when there is no screen around it. When the screen gets the
 * focus, the stored offset is published, so the header matches this page and not the one that was
 * in front before.
 */
import { NavigationContext } from "@react-navigation/native";
import { use, useEffect, useRef, useState } from "react";
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from "react-native";
import { useScrollPosition } from "@/providers/ScrollPositionProvider";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { hexToRgba } from "./hexToRgba";
import { isPageHidden } from "./isPageHidden";

export type AnimatedPositionProps = {
  customOnScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** A rule at the top that fades in as the page scrolls. */
  showDividerOnScroll?: boolean;
};

/** Fades the app header with a page's offset while its screen is in front. */
export const useAnimatedPosition = ({
  customOnScroll,
  showDividerOnScroll = false,
}: AnimatedPositionProps) => {
  const { scrollPositionY } = useScrollPosition();
  const screen = use(NavigationContext);
  const offset = useRef(0);
  const [dividerPosition] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const publish = () => scrollPositionY.setValue(offset.current);
    if (!screen || screen.isFocused()) publish();
    return screen?.addListener("focus", publish);
  }, [screen, scrollPositionY]);

  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Has to come before the offset is stored: a false 0 would otherwise be published at the next
    // focus, and the header would look as if the page were at its top.
    if (isPageHidden(event)) return;
    customOnScroll?.(event);
    offset.current = event.nativeEvent.contentOffset.y;
    // Set without asking for the focus, because the divider belongs to this page alone.
    dividerPosition.setValue(offset.current);
    if (!screen || screen.isFocused()) scrollPositionY.setValue(offset.current);
  };

  // The border keeps its width of 1 and changes only in colour, so the content doesn't shift as it
  // appears. An offset of 50 gives an alpha of 0.5, and from 100 on it stays at 1.
  const divider = {
    borderTopWidth: 1,
    borderTopColor: dividerPosition.interpolate({
      inputRange: [0, 100],
      outputRange: [hexToRgba(ColorPalette.gray2, 0), hexToRgba(ColorPalette.gray2, 1)],
      extrapolate: "clamp",
    }),
  };
  return { onScroll, divider: showDividerOnScroll && divider };
};
