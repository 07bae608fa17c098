import { NavigationContext } from "@react-navigation/native";
import { type ReactNode, type Ref, use, useEffect, useRef, useState } from "react";
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type ScrollViewProps,
} from "react-native";
import { useScrollPosition } from "@/providers/ScrollPositionProvider";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { hexToRgba } from "./hexToRgba";

type ScrollViewWithAnimatedPositionProps = ScrollViewProps & {
  children?: ReactNode;
  customOnScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  showDividerOnScroll?: boolean;
  customRef?: Ref<ScrollView>;
};

/** A scroll view whose offset fades the app header while its screen is in front. */
export const ScrollViewWithAnimatedPosition = ({
  children,
  customOnScroll,
  scrollEventThrottle = 16,
  showDividerOnScroll = false,
  customRef,
  style,
  ...props
}: ScrollViewWithAnimatedPositionProps) => {
  const { scrollPositionY } = useScrollPosition();
  const screen = use(NavigationContext);
  const offset = useRef(0);
  const [dividerPosition] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const publish = () => scrollPositionY.setValue(offset.current);
    if (!screen || screen.isFocused()) publish();
    return screen?.addListener("focus", publish);
  }, [screen, scrollPositionY]);

  const handleScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    customOnScroll?.(event);
    offset.current = event.nativeEvent.contentOffset.y;
    dividerPosition.setValue(offset.current);
    if (!screen || screen.isFocused()) scrollPositionY.setValue(offset.current);
  };

  const divider = {
    borderTopWidth: 1,
    borderTopColor: dividerPosition.interpolate({
      inputRange: [0, 100],
      outputRange: [hexToRgba(ColorPalette.gray2, 0), hexToRgba(ColorPalette.gray2, 1)],
      extrapolate: "clamp",
    }),
  };
  return (
    <Animated.ScrollView
      {...props}
      ref={customRef}
      scrollEventThrottle={scrollEventThrottle}
      onScroll={handleScroll}
      style={[showDividerOnScroll && divider, style]}
    >
      {children}
    </Animated.ScrollView>
  );
};
