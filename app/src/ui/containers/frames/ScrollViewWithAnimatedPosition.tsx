import type { ReactNode, Ref } from "react";
import { Animated, type ScrollView, type ScrollViewProps } from "react-native";
import { FootRoom } from "./FootRoom";
import { type AnimatedPositionProps, useAnimatedPosition } from "./useAnimatedPosition";

type ScrollViewWithAnimatedPositionProps = ScrollViewProps &
  AnimatedPositionProps & {
    children?: ReactNode;
    customRef?: Ref<ScrollView>;
  };

/** A scroll view whose offset fades the app header while its screen is in front. */
export const ScrollViewWithAnimatedPosition = ({
  children,
  customOnScroll,
  scrollEventThrottle = 16,
  showDividerOnScroll,
  customRef,
  style,
  ...props
}: ScrollViewWithAnimatedPositionProps) => {
  const { onScroll, divider } = useAnimatedPosition({ customOnScroll, showDividerOnScroll });
  return (
    <Animated.ScrollView
      {...props}
      ref={customRef}
      scrollEventThrottle={scrollEventThrottle}
      onScroll={onScroll}
      style={[divider, style]}
    >
      {children}
      <FootRoom />
    </Animated.ScrollView>
  );
};
