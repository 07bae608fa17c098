/*
 * Renders an animated scroll view whose scroll events pass through `useAnimatedPosition`, which
 * moves the shared header offset and, on request, colours a rule at the top. One inner ref serves
 * both the caller's `customRef` and `useShowMessage`, so that a message inside the page can scroll
 * it into view. `FootRoom` follows the children as the last item of the content.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from "react";
import type { ScrollView, ScrollViewProps } from "react-native";
import { ShowMessageContext } from "@/ui/elements/form/showMessage";
import { AnimatedScrollView } from "./AnimatedScrollView";
import { FootRoom } from "./FootRoom";
import { type AnimatedPositionProps, useAnimatedPosition } from "./useAnimatedPosition";
import { useShowMessage } from "./useShowMessage";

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
  // A plain `onScroll` among the props is overridden below, so callers listen through
  // `customOnScroll`.
  const { onScroll, divider } = useAnimatedPosition({ customOnScroll, showDividerOnScroll });
  const page = useRef<ScrollView>(null);
  // Gives the caller the same instance that `useShowMessage` scrolls. Without a dependency list
  // the handle is set again after each render.
  useImperativeHandle(customRef, () => page.current as ScrollView);
  return (
    // Wraps the scroll view, not its children: `stickyHeaderIndices` counts the direct children.
    <ShowMessageContext value={useShowMessage(page)}>
      <AnimatedScrollView
        {...props}
        ref={page}
        scrollEventThrottle={scrollEventThrottle}
        onScroll={onScroll}
        style={[divider, style]}
      >
        {children}
        <FootRoom />
      </AnimatedScrollView>
    </ShowMessageContext>
  );
};
