/*
 * Lays out a row with an optional icon at the left and, at the right, the caller's children above
 * an optional link. The other items in this folder that take `IconItemProps` pass them on to it
 * and supply only the children.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Link } from "@/ui/elements/navigation/Link";
import { SVGImage } from "@/ui/elements/shared/SVGImage";

export type IconItemProps = {
  iconComponent?: ReactNode;
  /** A remote drawing, for an item without an icon of its own. */
  iconS3?: { uri: string; size?: number; style?: StyleProp<ViewStyle> };
  cta?: string;
  /**
   * A press handler, not a route; the link shows only when `cta` is there as well.
   */
  ctaPath?: () => void;
};

/** An icon with a description and a link. */
export const IconItem = ({
  iconComponent,
  iconS3,
  cta,
  ctaPath,
  children,
}: IconItemProps & { children?: ReactNode }) => {
  // The item's own icon wins, and the remote drawing is tried only when that is null or undefined.
  // Passing `false` therefore shows no icon at all, even with a `uri`.
  const icon =
    iconComponent ??
    (iconS3?.uri && (
      <SVGImage uri={iconS3.uri} width={iconS3.size} height={iconS3.size} style={iconS3.style} />
    ));
  // Without an icon its box is left out too, so the row's gap does not indent the text.
  return (
    <View style={look.row}>
      {icon ? <View style={look.icon}>{icon}</View> : null}
      <View style={look.column}>
        {children}
        {cta && ctaPath ? (
          <Link mod="p2" accessibilityLabel={`iconS3UriText-${cta}`} onPress={ctaPath} custom={look.link}>
            {cta}
          </Link>
        ) : null}
      </View>
    </View>
  );
};

const look = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, width: "100%" },
  icon: { minWidth: 24, height: 24, alignItems: "center", justifyContent: "center" },
  column: { flex: 1, alignItems: "flex-start" },
  link: { paddingVertical: 12 },
});
