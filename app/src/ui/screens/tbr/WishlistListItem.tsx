import { Pressable, StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { listAuthors } from "@/services/catalogue/listAuthors";
import type { Pdp } from "@/types";
import { PdActions } from "@/ui/components/product/actions/PdActions";
import { ListBlock } from "@/ui/components/product/ListBlock";
import { JacketSizes, jacketWidths } from "@/ui/elements/product/jacketSizes";
import { H5Alt, P2Alt } from "@/ui/elements/text";
import { hasText } from "@/ui/elements/text/hasText";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { ActionBox } from "./ActionBox";
import { SwipeRow } from "./SwipeRow";

const oneLine = { numberOfLines: 1 };
const twoLines = { numberOfLines: 2 };

export const WishlistListItem = ({ thumbnail, index }: { thumbnail: Pdp; index: number }) => {
  const { navigate } = useAppNavigation();
  const { pdpId, title, authors, abstract } = thumbnail;
  const open = () => navigate("pdp", { itemId: pdpId, pageTitle: title, origin: "wishlist" });
  return (
    <SwipeRow panel={<ActionBox thumbnail={thumbnail} />} panelWidth={170}>
      <View style={styles.face}>
        <ListBlock
          thumbnail={thumbnail}
          size={JacketSizes.Small}
          origin="wishlist"
          index={index}
          rowStyles={styles.jacket}
        />
        <View style={styles.details}>
          {/* Only around the texts: the jacket and the buttons beside them are pressed for themselves. */}
          <Pressable accessibilityRole="button" accessibilityLabel={`Wishlist Item, ${title}`} onPress={open}>
            <H5Alt truncationOptions={oneLine}>{title}</H5Alt>
            {authors?.length ? (
              <P2Alt
                custom={styles.authors}
                truncationOptions={oneLine}
              >{`by ${listAuthors(authors)}`}</P2Alt>
            ) : null}
            {hasText(abstract) && (
              <P2Alt top={4} truncationOptions={twoLines}>
                {abstract}
              </P2Alt>
            )}
          </Pressable>
          <PdActions pdp={thumbnail} origin="wishlistList" top={8} />
        </View>
      </View>
    </SwipeRow>
  );
};

const styles = StyleSheet.create({
  face: { flexDirection: "row", gap: 16, paddingVertical: 16, paddingHorizontal: 20 },
  // The jacket and the gap after it. Without a width phones lay it out as wide as the whole row: the texts
  // get no width, and the row becomes far too high.
  jacket: { width: jacketWidths.small + 16 },
  details: { flex: 1, minWidth: 0 },
  authors: { color: ColorPalette.gray5 },
});
