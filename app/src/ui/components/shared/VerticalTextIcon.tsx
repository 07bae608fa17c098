/*
 * Stacks a picture over a heading block in one centred column. The picture is chosen in order: a
 * given `icon` wins, then a book jacket when `isBookJacket` is set, and otherwise an image whose
 * address is the static asset host followed by `imgPath`. Only null or undefined counts as having
 * no `icon`.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { HeaderAndSubheader, type HeaderSize } from "@/ui/elements/text/Headers";

type VerticalTextIconProps = {
  /** Stands in place of the picture. */
  icon?: ReactNode;
  /** The picture is a book's cover. */
  isBookJacket?: boolean;
  /** The path on the club's picture host. */
  imgPath?: string;
  /**
   * Matters only for the plain image: "small" gives a 32-point square, while "large" or no size
   * gives 80. A jacket has its own fixed size.
   */
  imgSize?: "small" | "large";
  hed?: string;
  dek?: string;
  size?: HeaderSize;
};

/** A picture above a heading and its text. */
export const VerticalTextIcon = ({
  icon,
  isBookJacket = false,
  imgPath = "",
  imgSize,
  hed,
  dek,
  size,
}: VerticalTextIconProps) => (
  <View style={look.column}>
    {icon ??
      (isBookJacket ? (
        <BookJacket img={imgPath} size={JacketSizes.XSmall} progressive />
      ) : (
        <CachedImage
          source={{ uri: `${settings.staticAssetHost}${imgPath}` }}
          contentFit="contain"
          style={imgSize === "small" ? look.small : look.large}
        />
      ))}
    <HeaderAndSubheader hed={hed} dek={dek} size={size} top={12} />
  </View>
);

const look = StyleSheet.create({
  column: { width: "100%", alignItems: "center" },
  small: { width: 32, height: 32 },
  large: { width: 80, height: 80 },
});
