/*
 * Lays out a titled row of covers that scrolls sideways. A loaded book becomes a button that
 * passes itself to action, while one still loading is drawn as an empty box as wide as an extra
 * small jacket, so that the covers beside it need not move when it arrives.
 */
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { getProductImageArray } from "@/services/catalogue/getProductImageArray";
import type { Pdp } from "@/types";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { JacketSizes, jacketWidths } from "@/ui/elements/product/jacketSizes";
import { Label2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type Props = {
  /**
   * Also rendered as a level 2 heading.
   */
  title: string;
  /** A book that is still loading keeps its place in the row. */
  books: { id: number | string; book?: Pdp | null }[];
  /**
   * Receives loaded books only, since a placeholder cannot be pressed.
   */
  action: (book: Pdp) => void;
  hasRule?: boolean;
};

/** Books to choose from, by their covers. */
export const JacketRow = ({ title, books, action, hasRule = false }: Props) => (
  <View style={[styles.block, hasRule && styles.rule]}>
    <Label2 headingLevel={2} left={20} bottom={12}>
      {title}
    </Label2>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
    >
      {books.map(({ id, book }) =>
        book ? (
          <Pressable
            key={id}
            accessibilityRole="button"
            accessibilityLabel={book.title}
            onPress={() => action(book)}
          >
            <BookJacket imgs={getProductImageArray(book.products)} size={JacketSizes.XSmall} hasShadow />
          </Pressable>
        ) : (
          <View key={id} style={styles.empty} />
        ),
      )}
    </ScrollView>
  </View>
);

/**
 * The placeholder sets a width alone; its height comes from the row, which stretches its children.
 */
const styles = StyleSheet.create({
  block: { paddingVertical: 20 },
  rule: { borderTopWidth: 1, borderTopColor: ColorPalette.gray2 },
  row: { gap: 12, paddingHorizontal: 20, paddingBottom: 8 },
  empty: { width: jacketWidths.xsmall },
});
