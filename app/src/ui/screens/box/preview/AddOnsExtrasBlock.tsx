/*
 * Draws one titled group of box items as a grid of small jackets. The caller owns the removal
 * state: a press on a link passes the product's id up, and `removingItem` comes back down to mark
 * the product being taken out. The optional props decide whether jackets can be pressed and
 * whether the title carries a count.
 */
import { StyleSheet, View } from "react-native";
import type { BoxItem, BoxProduct } from "@/types";
import { BoxBlockHeader } from "@/ui/screens/box/BoxBlockHeader";
import { BoxItemRender } from "./BoxItemRender";
import { JacketGrid } from "./JacketGrid";

type AddOnsExtrasBlockProps = {
  addOnExtras?: BoxItem[];
  /**
   * The title also picks the look: jackets get a border under "The goods" and "Prizes", but not
   * under "Other".
   */
  title: "Other" | "The goods" | "Prizes";
  /** Only shown in the title: items above the limit are listed too. */
  limit?: number;
  removeItemFromBox: (productId: number) => void;
  removingItem: number;
  /**
   * Without it `onPress` stays undefined, and the jackets become plain images.
   */
  showPdp?: (product: BoxProduct, isSwag?: boolean) => void;
  isSwag?: boolean;
};

/** What the box holds besides books. */
export const AddOnsExtrasBlock = ({
  addOnExtras = [],
  title,
  limit,
  removeItemFromBox,
  removingItem,
  showPdp,
  isSwag = false,
}: AddOnsExtrasBlockProps) => (
  <View style={styles.block}>
    <BoxBlockHeader title={limit ? `${title} (${addOnExtras.length}/${limit})` : title} />
    <JacketGrid>
      {addOnExtras.map(({ product }) => (
        <BoxItemRender
          key={product.id}
          product={product}
          bordered={title !== "Other"}
          removingItem={removingItem}
          onPress={showPdp && (() => showPdp(product, isSwag))}
          onRemove={() => removeItemFromBox(product.id)}
        />
      ))}
    </JacketGrid>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 16 },
});
