/*
 * Shows one box product as a small jacket, with its removal control underneath. The two optional
 * callbacks decide the form: `onPress` makes the jacket a button, and `onRemove` adds the link.
 * While `removingItem` equals this product's id, a spinner takes the link's place, so that removal
 * cannot be pressed again.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import type { BoxProduct } from "@/types";
import { Link } from "@/ui/elements/navigation/Link";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { Spinner } from "@/ui/elements/shared/Spinner";

type BoxItemRenderProps = {
  product: BoxProduct;
  bordered?: boolean;
  removingItem?: number;
  onPress?: () => void;
  /** Absent when the member cannot take the product out. */
  onRemove?: () => void;
};

/** A product of the box as a small jacket, with the link that removes it. */
export const BoxItemRender = ({
  product,
  bordered = false,
  removingItem,
  onPress,
  onRemove,
}: BoxItemRenderProps) => {
  // Built before the branches, since the button and the plain image wrap the same jacket.
  const jacket = (
    <BookJacket img={product.img} size="mini" bordered={bordered} hasShadow={!product.isRCReward} />
  );
  // Both wrappers carry the title as their label, so a screen reader can name the product either
  // way.
  return (
    <View style={styles.item}>
      {onPress ? (
        <TouchableOpacity
          activeOpacity={0.98}
          accessibilityRole="button"
          accessibilityLabel={product.title}
          onPress={onPress}
        >
          {jacket}
        </TouchableOpacity>
      ) : (
        <View accessibilityRole="image" accessibilityLabel={product.title}>
          {jacket}
        </View>
      )}
      {removingItem === product.id ? (
        <Spinner size="mini" />
      ) : (
        onRemove && (
          <Link size={14} onPress={onRemove}>
            Remove
          </Link>
        )
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  item: { alignItems: "center", gap: 8 },
});
