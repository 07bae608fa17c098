/*
 * Shows a square picture and, when the page has both words and a target, its link underneath. The
 * measured height of the link goes to the parent, which makes its pager high enough for the page
 * in front.
 */
import { useWindowDimensions, View } from "react-native";
import { settings } from "@/settings";
import type { CarouselPage } from "@/types";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { CardLink } from "./CardLink";

type CarouselBlockProps = Pick<CarouselPage, "img" | "cta" | "ctaAction"> & {
  /** Called with the height of the link's row. */
  onLinkHeight?: (height: number) => void;
};

/** One page of a carousel. */
export const CarouselBlock = ({ img, cta, ctaAction, onLinkHeight }: CarouselBlockProps) => {
  // A window 390 wide gives an edge of 358. CarouselPages subtracts the same 32 for the pager's
  // width, so both must change together.
  const edge = useWindowDimensions().width - 32;
  return (
    <View>
      <CachedImage
        source={{ uri: settings.staticAssetHost + img }}
        contentFit="cover"
        style={{ width: edge, height: edge }}
      />
      {cta && ctaAction ? (
        <View
          onLayout={({ nativeEvent }) => onLinkHeight?.(nativeEvent.layout.height)}
          style={{ marginBottom: 30 }}
        >
          <CardLink cta={cta} ctaAction={ctaAction} />
        </View>
      ) : null}
    </View>
  );
};
