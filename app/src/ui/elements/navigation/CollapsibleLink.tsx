/*
 * Draws the control that opens and closes a block of content, with an arrow that shows its state.
 * The parent owns that state: a press just calls action, and the look changes when expanded comes
 * back with a new value. There are two forms, a centred "Show more" row under the content and a
 * label with an arrow, and both share the same press and accessibility settings.
 */
import type { ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { ArrowDropdown } from "@/ui/elements/icons/ArrowDropdown";
import { Label2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { Link, type LinkType } from "./Link";
import type { TextSize } from "./linkTextSizes";

type Props = {
  action: () => void;
  children?: ReactNode;
  expanded: boolean;
  /** For a control below the content that it opens: it reads "Show more" or "Show less". */
  forBottomExpander?: boolean;
  top?: number;
  right?: number;
  type?: LinkType;
  size?: TextSize;
  width?: "default" | "full";
  /** Draws the children as they are, not as a link. */
  overrideLink?: boolean;
  customIconColor?: string;
  customLabelColor?: string;
  /** Names the content that the control opens, for pages with several such controls. */
  accessibilityLabel?: string;
};

export const CollapsibleLink = ({
  action,
  children,
  expanded,
  forBottomExpander = false,
  top = 20,
  right = 8,
  type = "standalone",
  size,
  width = "default",
  overrideLink = false,
  customIconColor,
  customLabelColor,
  accessibilityLabel = "collapsible-link",
}: Props) => {
  // Only noColor gives black; the other link types give primary5. Label and arrow both fall back
  // to this colour, so they match unless one is customised.
  const typeColor = type === "noColor" ? ColorPalette.black : ColorPalette.primary5;
  // Spread into both forms so they cannot drift apart; "as const" keeps the role a literal that
  // the prop's type accepts.
  const control = {
    activeOpacity: 0.98,
    onPress: action,
    hitSlop: 10,
    accessibilityRole: "button",
    "aria-expanded": expanded,
  } as const;

  // This form has fixed words and colours, so children, type, size, width, the custom colours and
  // accessibilityLabel have no effect on it.
  if (forBottomExpander) {
    return (
      <TouchableOpacity
        {...control}
        accessibilityLabel="collapsible-link-for-bottom-expander"
        style={[look.bottomRow, { paddingTop: top }]}
      >
        <Label2 right={12} custom={look.showMore}>
          {expanded ? "Show less" : "Show more"}
        </Label2>
        <ArrowDropdown isExpanded={expanded} size={16} color={ColorPalette.primary5} />
      </TouchableOpacity>
    );
  }

  // The inner Link gets no onPress and the role "none", which leaves the press and the button role
  // to the touchable around it. A given size goes in as mod and wins over the 16.
  return (
    <TouchableOpacity
      {...control}
      accessibilityLabel={accessibilityLabel}
      style={[look.row, { paddingTop: top }, width === "full" ? look.full : look.hugging]}
    >
      {overrideLink ? (
        children
      ) : (
        <View style={look.label}>
          <Link
            size={16}
            mod={size}
            type={type}
            right={right}
            accessibilityRole="none"
            custom={{ color: customLabelColor ?? typeColor }}
          >
            {children}
          </Link>
        </View>
      )}
      <ArrowDropdown isExpanded={expanded} size={16} color={customIconColor ?? typeColor} />
    </TouchableOpacity>
  );
};

/**
 * The label may shrink, so a long text wraps instead of pushing the arrow out of the row.
 */
const look = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  full: { width: "100%" },
  hugging: { alignSelf: "flex-start", maxWidth: "100%" },
  label: { flexShrink: 1 },
  bottomRow: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    marginTop: 20,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.gray2,
  },
  showMore: { color: ColorPalette.primary5 },
});
