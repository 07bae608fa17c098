/*
 * Previews the free award book in the box. A chosen book is drawn with its own press and remove
 * actions, while an empty place gets a teaser, a link and a tile that lead to a finalist. Both
 * cases open pages through `goToPdp`, which falls back on the provider's finalists when it is
 * given no id. The finalists are requested on mount if the provider has none.
 */
import { useEffect } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useYrvn } from "@/providers/YrvnProvider";
import { settings } from "@/settings";
import type { BoxItem } from "@/types";
import { Link } from "@/ui/elements/navigation/Link";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";
import { BoxBlockHeader } from "./BoxBlockHeader";
import { BoxItemRender } from "./BoxItemRender";
import { useBoxRemoval } from "./useBoxRemoval";

/** The award finalist that a loyal member gets for free. */
export const FreeYrvnBlockForBoxPreview = ({ freeYrvn }: { freeYrvn?: BoxItem }) => {
  const { navigate } = useAppNavigation();
  const { winnerSortedFinalists, getYrvnFinalists, bffShipsFreeYrvnData } = useYrvn();
  const { removingItem, removeItemFromBox } = useBoxRemoval();

  // biome-ignore lint/correctness/useExhaustiveDependencies: read once per display
  useEffect(() => {
    if (!winnerSortedFinalists.length) void getYrvnFinalists(2024);
  }, []);

  // The default applies when the argument is undefined, and picks the first finalist. The handlers
  // below wrap the call in an arrow function, because a press event passed straight in would be
  // taken for the product id.
  const goToPdp = (productId = winnerSortedFinalists[0]?.pdp?.id) => {
    // There is no id while the finalists are still loading, so a tap then leaves the member where
    // they are.
    if (!productId) return;
    navigate("pdp", { itemId: productId, pageTitle: productId, origin: "yrvnFinalists", isSelection: false });
  };

  if (freeYrvn) {
    const { product } = freeYrvn;
    return (
      <View style={styles.block}>
        <BoxBlockHeader title="Free yrvn" />
        <View style={styles.item}>
          <BoxItemRender
            product={product}
            removingItem={removingItem}
            onPress={() => goToPdp(product.id)}
            onRemove={() => removeItemFromBox(product.id)}
          />
        </View>
      </View>
    );
  }
  // Both the teaser text and its icon may be absent. The text is then left out, and the tile
  // stays. Leading slashes are cut from the icon's path before it joins the host: "/yrvn/a.svg"
  // becomes "yrvn/a.svg".
  const { boxTeaser, boxTeaserIcon } = bffShipsFreeYrvnData;
  return (
    <View style={styles.block}>
      <BoxBlockHeader title="Free yrvn">
        <Link size={14} onPress={() => goToPdp()}>
          Pick a finalist
        </Link>
      </BoxBlockHeader>
      {boxTeaser ? <P2Alt custom={styles.teaser}>{boxTeaser}</P2Alt> : null}
      <TouchableOpacity
        activeOpacity={0.98}
        accessibilityRole="button"
        accessibilityLabel="Pick a free finalist"
        onPress={() => goToPdp()}
        style={styles.tile}
      >
        <SVGImage
          uri={boxTeaserIcon && settings.staticAssetHost + boxTeaserIcon.replace(/^\/+/, "")}
          width="42"
          height="42"
        />
      </TouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: 16 },
  item: { alignSelf: "flex-start" },
  teaser: { color: ColorPalette.gray5 },
  tile: {
    width: 56,
    height: 84,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 2,
    borderColor: ColorPalette.YRVNPrimary,
    backgroundColor: ColorPalette.yrvnPrimary1,
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 8, opacity: 0.2 }),
  },
});
