/*
 * Toggles the visibility of its children with a link. The open state from `useExpander` picks the
 * link's text, the shadow line and the container's style. The children stay mounted while closed,
 * so their own state survives, and the container is instead shrunk to no height and hidden from
 * assistive technology.
 */
import type { ReactNode } from "react";
import { Platform, StyleSheet, View, type ViewStyle } from "react-native";
import { CollapsibleLink } from "@/ui/elements/navigation/CollapsibleLink";
import type { TextSize } from "@/ui/elements/navigation/linkTextSizes";
import { useExpander } from "@/ui/elements/shared/useExpander";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";

type CollapsibleBlockProps = {
  ctaExpanded: string;
  ctaClosed: string;
  children?: ReactNode;
  size?: TextSize;
  /**
   * A name from the palette, not a colour value. It is applied only while the block is open.
   */
  backgroundColor?: keyof typeof ColorPalette;
  startExpanded?: boolean;
};

/** Content that opens and closes under a link. */
export const CollapsibleBlock = ({
  ctaExpanded,
  ctaClosed,
  children,
  size = "p1",
  backgroundColor,
  startExpanded = false,
}: CollapsibleBlockProps) => {
  const { isOpen: isExpanded, toggle } = useExpander(startExpanded);

  return (
    <View>
      <View style={styles.link}>
        <CollapsibleLink action={toggle} top={0} right={8} size={size} expanded={isExpanded}>
          {isExpanded ? ctaExpanded : ctaClosed}
        </CollapsibleLink>
      </View>
      {isExpanded && <View style={styles.shadowLine} />}
      <View
        aria-hidden={!isExpanded}
        style={
          isExpanded
            ? [styles.open, backgroundColor && { backgroundColor: ColorPalette[backgroundColor] }]
            : styles.closed
        }
      >
        {children}
      </View>
    </View>
  );
};

/**
 * The closed style needs its hidden overflow as well as the zero height, or the children would be
 * drawn outside the empty box. The shadow line is centred at 110%, so it reaches 5% past the block
 * on either side.
 */
const styles = StyleSheet.create({
  link: { alignSelf: "center" },
  shadowLine: {
    alignSelf: "center",
    width: "110%",
    height: 3,
    backgroundColor: ColorPalette.white,
    ...dropShadow(ColorPalette.pureBlack, { y: 2, blur: 3, opacity: 0.12 }),
  },
  open: { overflow: "hidden", paddingTop: 16 },
  // In a browser, Tab would otherwise reach links in the collapsed content.
  closed: {
    overflow: "hidden",
    height: 0,
    ...(Platform.select({ web: { visibility: "hidden" } }) as ViewStyle),
  },
});
