/*
 * Shows a text whole or cut to its first lines, with a link to switch between the two. Unless it
 * starts expanded, the text is first laid out whole, and its measured height decides whether it is
 * cut. A text that fits stays in `onMount` and gets no link. Closing the text also reports a
 * scroll position to the parent.
 */
import { useState } from "react";
import { type StyleProp, type TextProps, View, type ViewStyle } from "react-native";
import type { StyledText } from "@/types";
import { CollapsibleLink } from "@/ui/elements/navigation/CollapsibleLink";
import type { TextSize } from "@/ui/elements/navigation/linkTextSizes";
import { P1 } from "@/ui/elements/text";
import { hasText } from "@/ui/elements/text/hasText";
import { styles as textStyles } from "@/ui/theme/textStyles";

export type TruncateWrapperProps = {
  text?: StyledText;
  /** The text style whose lines are counted. */
  fontSize?: "p1" | "p2" | "p3";
  expandText?: string;
  collapseText?: string;
  expanderTextSize?: TextSize;
  maxLines?: number;
  /**
   * Replaces the default options instead of being merged with them, so `maxLines` then affects the
   * measuring only.
   */
  truncationOptions?: TextProps;
  /** Called with `scrollPosition` when the text closes. */
  scrollToPosition?: (position?: number) => void;
  scrollPosition?: number;
  custom?: StyleProp<ViewStyle>;
  /** Starts whole with the link to close it; otherwise the text is measured first. */
  defaultExpanded?: boolean;
};

/**
 * `onMount` means not yet found too long; once left, it is not entered again.
 */
type State = "onMount" | "expanded" | "collapsed";

/** A text that can be cut to its first lines. */
export const TruncateWrapper = ({
  text,
  fontSize = "p1",
  expandText = "Read more",
  collapseText = "Read less",
  expanderTextSize = "p1",
  maxLines = 3,
  truncationOptions,
  scrollToPosition,
  scrollPosition = 0,
  custom,
  defaultExpanded = false,
}: TruncateWrapperProps) => {
  const [state, setState] = useState<State>(defaultExpanded ? "expanded" : "onMount");
  if (!hasText(text)) return null;

  const limit = textStyles[fontSize].lineHeight * maxLines;
  const isCut = state === "collapsed";

  // `isCut` still holds the value from before the press, so the scroll happens on closing and not
  // on opening.
  const toggle = () => {
    setState(isCut ? "expanded" : "collapsed");
    if (!isCut) scrollToPosition?.(scrollPosition);
  };

  return (
    <View style={custom}>
      <P1
        truncationOptions={
          isCut ? (truncationOptions ?? { numberOfLines: maxLines, ellipsizeMode: "tail" }) : undefined
        }
        onLayout={({ nativeEvent }) => {
          // Without the `onMount` check, the layout after "Read more" would cut the text again at
          // once. Rounding down forgives fractions: with a limit of 66, a height of 66.9 stays
          // whole and 67 is cut.
          if (state === "onMount" && Math.floor(nativeEvent.layout.height) > limit) setState("collapsed");
        }}
      >
        {text}
      </P1>
      {state !== "onMount" && (
        <CollapsibleLink action={toggle} expanded={!isCut} size={expanderTextSize} top={16}>
          {isCut ? expandText : collapseText}
        </CollapsibleLink>
      )}
    </View>
  );
};
