import { type ComponentProps, isValidElement, type ReactNode, type Ref, useEffect } from "react";
import { AccessibilityInfo, Animated, Platform, type View } from "react-native";

/** The words of a text in the order in which they stand. */
const wordsIn = (content: ReactNode): string => {
  if (Array.isArray(content)) return content.map(wordsIn).filter(Boolean).join(" ");
  if (isValidElement<{ children?: ReactNode }>(content)) return wordsIn(content.props.children);
  return typeof content === "string" || typeof content === "number" ? String(content) : "";
};

type LiveRegionProps = Omit<ComponentProps<typeof Animated.View>, "children"> & {
  children?: ReactNode;
  /** What to read out, where the children keep their words in other properties or don't show them yet. */
  says?: ReactNode;
  ref?: Ref<View>;
};

/** Reads its words out when they appear or change. */
export const LiveRegion = ({ children, says = children, ...props }: LiveRegionProps) => {
  const words = wordsIn(says).replace(/\s+/g, " ");
  useEffect(() => {
    // iOS has no live regions. What it is reading at the moment, such as the button just pressed, comes first.
    if (Platform.OS === "ios" && words) {
      AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
    }
  }, [words]);
  return (
    <Animated.View accessibilityLiveRegion="polite" {...props}>
      {children}
    </Animated.View>
  );
};
