/*
 * Stacks a jacket and its title above a column of names, on a card of fixed width.
 */
import { StyleSheet, View } from "react-native";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { Label2, P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * Without `authors`, the lower part holds no names but keeps its padding. The names' keys include
 * their position, so a name that occurs twice still gets two distinct keys.
 */
type AuthorCardProps = { img?: string; title?: string; authors?: string[] | null };

/** An issue of the magazine, with everybody who wrote for it. */
export const AuthorCard = ({ img, title, authors }: AuthorCardProps) => (
  <View style={look.card}>
    <View style={look.issue}>
      <BookJacket img={img} size={JacketSizes.XSmall} />
      <P3 center>{title}</P3>
    </View>
    <View style={look.authors}>
      {authors?.map((author, index) => (
        <Label2 key={`${index}-${author}`} center>
          {author}
        </Label2>
      ))}
    </View>
  </View>
);

/**
 * The width is 16 less than `ITEM_SIZE`, the slot that the carousel centres this card in: 236 -
 * 220 leaves 8 on either side, so neighbours stand 16 apart.
 */
const look = StyleSheet.create({
  card: {
    width: 220,
    overflow: "hidden",
    borderWidth: 6,
    borderColor: ColorPalette.offWhite1,
    borderRadius: 16,
    backgroundColor: ColorPalette.offWhite1,
  },
  issue: {
    alignItems: "center",
    gap: 8,
    padding: 16,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: ColorPalette.offWhite2,
  },
  authors: { gap: 4, paddingVertical: 12, paddingHorizontal: 8 },
});
