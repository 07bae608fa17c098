/*
 * Shows content that a press on a link opens and closes, with the open state held by
 * `useExpander`. The link stands either above the content and carries the title, or below it in
 * the `bottomExpander` layout. Both layouts share the same press handler and content box. Closed
 * content is hidden but stays mounted, so it keeps its state until it is opened again.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { CollapsibleLink } from "@/ui/elements/navigation/CollapsibleLink";
import { H6Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { useExpander } from "./useExpander";

type Props = {
  /**
   * Only a plain string also becomes the link's accessibility label; for other nodes no label is
   * passed.
   */
  title?: ReactNode;
  content?: ReactNode;
  startExpanded?: boolean;
  /** The control sits under the content, with `topContent` always shown above; the title is not drawn. */
  bottomExpander?: boolean;
  /**
   * Has no effect without `bottomExpander`.
   */
  topContent?: ReactNode;
  border?: "none" | "top" | "bottom" | "both";
  customStyle?: StyleProp<ViewStyle>;
  customLabelColor?: string;
  customIconColor?: string;
  /** The events' name without its ending "_expand" or "_collapse". */
  logClickData?: string;
};

export const ExpanderBlock = ({
  title,
  content,
  startExpanded = false,
  bottomExpander = false,
  topContent,
  border = "none",
  customStyle,
  customLabelColor = ColorPalette.black,
  customIconColor = ColorPalette.black,
  logClickData,
}: Props) => {
  const { isOpen, toggle } = useExpander(startExpanded);

  // `isOpen` still holds the state before the press, so the event names what the press does: with
  // "faq" a closed block logs "faq_expand" and then opens. Without `logClickData` nothing is
  // logged.
  const press = () => {
    if (logClickData) logEvent(`${logClickData}_${isOpen ? "collapse" : "expand"}`);
    toggle();
  };

  // Out of sight the content must not take the keyboard's focus either, so it leaves the layout.
  const box = (top: number) => (
    <View style={[look.content, { marginTop: isOpen ? top : 0 }]}>
      <View style={!isOpen && look.shut}>{content}</View>
    </View>
  );

  // This layout leaves out `border`, `customStyle` and both custom colours as well as the title.
  if (bottomExpander) {
    return (
      <View>
        {topContent}
        {box(0)}
        <CollapsibleLink forBottomExpander action={press} expanded={isOpen} top={20} />
      </View>
    );
  }

  // With "both" each side gets its line; with "none" neither side matches.
  const isRuled = (side: "top" | "bottom") => border === side || border === "both";
  return (
    <View style={[isRuled("top") && look.ruleAbove, isRuled("bottom") && look.ruleBelow, customStyle]}>
      <CollapsibleLink
        overrideLink
        action={press}
        expanded={isOpen}
        top={0}
        type="noColor"
        customIconColor={customIconColor}
        accessibilityLabel={typeof title === "string" ? title : undefined}
      >
        <H6Alt right={8} custom={[look.title, { color: customLabelColor }]}>
          {title}
        </H6Alt>
      </CollapsibleLink>
      {box(12)}
    </View>
  );
};

/**
 * Each rule brings 16 of padding on its own side, so a block without a border also has no extra
 * room there.
 */
const look = StyleSheet.create({
  content: { width: "100%", overflow: "hidden" },
  shut: { display: "none" },
  title: { flexShrink: 1 },
  ruleAbove: { borderTopWidth: 1, borderTopColor: ColorPalette.gray2, paddingTop: 16 },
  ruleBelow: { borderBottomWidth: 1, borderBottomColor: ColorPalette.gray2, paddingBottom: 16 },
});
