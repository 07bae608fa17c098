import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import type { CoverImage } from "@/types";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { AbyTag } from "./AbyTag";
import { BorderStyles, bordredStyleSheet, jacketStyleSheet, shadowStyleSheet } from "./bookJacketStyles";
import { type JacketSize, JacketSizes, jacketWidths, ShadowStyles, shadowStepOf } from "./jacketSizes";
import { OutOfStockTag } from "./OutOfStockTag";
import { useCover } from "./useCover";

type BookJacketProps = {
  img?: string;
  /** The covers of a product's variants; they win over `img`. */
  imgs?: CoverImage[] | null;
  size?: JacketSize;
  /** Counts only for a cover given as `img`. */
  outOfStock?: boolean;
  flagOutOfStock?: boolean;
  isAby?: boolean;
  hasShadow?: boolean;
  activebordered?: boolean;
  bordered?: boolean;
  isUpsell?: boolean;
  /** Empty space below the jacket. */
  bottom?: number;
  fileType?: string;
  /** Has no effect: the whole cover is always shown. */
  progressive?: boolean;
};

// The flags share the top edge; on a narrower jacket the second goes under the first.
const BOTH_FLAGS_WIDTH = 150;
const OUT_OF_STOCK_HEIGHT = 21;

export const BookJacket = ({
  img,
  imgs,
  size = JacketSizes.Large,
  outOfStock = false,
  flagOutOfStock = false,
  isAby = false,
  hasShadow = false,
  activebordered = false,
  bordered = false,
  isUpsell = false,
  bottom = 0,
  fileType = "jpg",
}: BookJacketProps) => {
  const { name, isInStock } = useCover(imgs?.length ? imgs : [{ img, isInStock: !outOfStock }]);
  if (!img && !imgs?.length) return null;

  const isFlagged = flagOutOfStock && isInStock !== true;
  const border = activebordered ? BorderStyles.Active : bordered ? BorderStyles.Thin : BorderStyles.Inactive;

  return (
    <View
      style={[
        jacketStyleSheet[size],
        shadowStyleSheet[hasShadow ? shadowStepOf(size) : ShadowStyles.None],
        { marginBottom: bottom },
      ]}
    >
      {isFlagged && <OutOfStockTag />}
      {isAby && <AbyTag top={isFlagged && jacketWidths[size] < BOTH_FLAGS_WIDTH ? OUT_OF_STOCK_HEIGHT : 0} />}
      {name ? (
        <CachedImage
          source={{
            uri: `${settings.staticAssetHost}covers/list/${isUpsell ? "Vert_" : ""}${name}.${fileType}`,
          }}
          style={jacketStyleSheet[size]}
        />
      ) : null}
      <View pointerEvents="none" style={[StyleSheet.absoluteFill, bordredStyleSheet[border]]} />
    </View>
  );
};
