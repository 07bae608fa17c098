/*
 * Collects the cover images of a product's variants, lets `useCover` settle on a name and shows
 * that picture at full width. The shelf buttons lie over its lower right corner.
 */
import { StyleSheet, View } from "react-native";
import { getProductImageArray } from "@/services/catalogue/getProductImageArray";
import { settings } from "@/settings";
import type { Pdp } from "@/types";
import { PDBookshelfActions } from "@/ui/components/product/actions/PDBookshelfActions";
import { useCover } from "@/ui/elements/product/useCover";
import { CachedImage } from "@/ui/elements/shared/CachedImage";

type FullBookJacketBlockProps = { pdp?: Pdp | null; showBookshelfButtons?: boolean };

/** A book's picture across the whole width, for one that has a picture of that size. */
export const FullBookJacketBlock = ({ pdp, showBookshelfButtons = true }: FullBookJacketBlockProps) => {
  // The fallback gives `useCover` an array even when there is no product yet.
  const covers = getProductImageArray(pdp?.products) ?? [];
  const { name } = useCover(covers);
  // Placed after the hook to keep the order of hooks stable, and before the address is built, so
  // no picture is requested without covers.
  if (covers.length === 0) return null;
  return (
    <View style={styles.block}>
      <CachedImage
        source={{ uri: `${settings.staticAssetHost}covers/list/${name}.jpg` }}
        style={styles.picture}
      />
      {showBookshelfButtons && (
        <View style={styles.actions}>
          <PDBookshelfActions pdp={pdp} />
        </View>
      )}
    </View>
  );
};

/**
 * The picture's height is fixed at 288 on every screen; only its width follows the device.
 */
const styles = StyleSheet.create({
  block: { position: "relative", flexGrow: 1, alignItems: "center" },
  picture: { width: "100%", height: 288 },
  actions: { position: "absolute", right: 10, bottom: 0 },
});
