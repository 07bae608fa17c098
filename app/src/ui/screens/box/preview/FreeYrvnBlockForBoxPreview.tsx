/*
 * Shows the member's free finalist, or an invitation to pick one when none is given. Both forms
 * lead to the finalist page: a picked one passes its product id, the invitation passes none.
 */
import { StyleSheet, View } from "react-native";
import { useYrvn } from "@/providers/YrvnProvider";
import type { BoxItem } from "@/types";
import { useBoxRemoval } from "@/ui/components/box/useBoxRemoval";
import { Link } from "@/ui/elements/navigation/Link";
import { P2Alt } from "@/ui/elements/text";
import { BoxBlockHeader } from "@/ui/screens/box/BoxBlockHeader";
import { FinalistTile } from "@/ui/screens/box/FinalistTile";
import { useFinalistPage } from "@/ui/screens/box/useFinalistPage";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BoxItemRender } from "./BoxItemRender";

/** The award finalist that a loyal member gets for free. */
export const FreeYrvnBlockForBoxPreview = ({ freeYrvn }: { freeYrvn?: BoxItem }) => {
  const { boxTeaser, boxTeaserIcon } = useYrvn().bffShipsFreeYrvnData;
  const openFinalist = useFinalistPage();
  // The list receives this block as a finished element and hands it no props, so it calls the
  // removal hook itself.
  const { removingItem, removeItemFromBox } = useBoxRemoval();

  // The hooks stand above this branch, so the block can change form after a removal without
  // changing their order.
  if (freeYrvn) {
    const { product } = freeYrvn;
    return (
      <View style={styles.block}>
        <BoxBlockHeader title="Free yrvn" />
        <View style={styles.item}>
          <BoxItemRender
            product={product}
            removingItem={removingItem}
            onPress={() => openFinalist(product.id)}
            onRemove={() => removeItemFromBox(product.id)}
          />
        </View>
      </View>
    );
  }
  // `openFinalist` is wrapped in a function, or the press event would arrive as its first
  // argument, where the other form passes an id.
  return (
    <View style={styles.block}>
      <BoxBlockHeader title="Free yrvn">
        <Link size={14} onPress={() => openFinalist()}>
          Pick a finalist
        </Link>
      </BoxBlockHeader>
      {boxTeaser ? <P2Alt custom={styles.teaser}>{boxTeaser}</P2Alt> : null}
      <FinalistTile icon={boxTeaserIcon} onPress={() => openFinalist()} />
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: 16 },
  item: { alignSelf: "flex-start" },
  teaser: { color: ColorPalette.gray5 },
});
