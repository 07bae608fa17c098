import { StyleSheet, useWindowDimensions, View } from "react-native";
import type { Pdp, RequestEntry } from "@/types";
import { ListBlock } from "@/ui/components/product/ListBlock";
import { ListBlockSkeleton } from "@/ui/components/product/ListBlockSkeleton";
import { JacketSizes, jacketWidths } from "@/ui/elements/product/jacketSizes";

const columns = 3;
const margin = 20;
/** The width of "CONTEMPORARY", the longest word of a genre. */
const longestWord = 104;

interface BookRowData {
  books: RequestEntry<Pdp>[];
  /** The place of the first book in its grid. */
  first: number;
}

export const rowsOf = (books: RequestEntry<Pdp>[]): BookRowData[] =>
  Array.from({ length: Math.ceil(books.length / columns) }, (_, row) => ({
    books: books.slice(row * columns, (row + 1) * columns),
    first: row * columns,
  }));

export type BookRowProps = BookRowData & {
  showGenre?: boolean;
  isAudiobook?: boolean;
  isFreeAudiobookCategory?: boolean;
};

/** Three books side by side. */
export const BookRow = ({ books, first, showGenre, isAudiobook, isFreeAudiobookCategory }: BookRowProps) => {
  const { width, fontScale } = useWindowDimensions();
  const gap = (width - 2 * margin - columns * jacketWidths.small) / (columns - 1);
  // Phones break a word that has no room. So a genre may be wider than its jacket, but not touch the next one.
  const wanted = (longestWord * fontScale - jacketWidths.small) / 2;
  const overhang = Math.max(0, Math.min(wanted, gap / 2 - 3, margin));
  const cell = { width: jacketWidths.small + 2 * overhang, marginHorizontal: -overhang };
  return (
    <View style={[styles.row, { gap }]}>
      {books.map(({ pending, data }, column) => (
        <View key={data?.pdpId ?? `place-${first + column}`} style={cell}>
          {pending ? (
            <ListBlockSkeleton stacked size={JacketSizes.Small} isAudiobook={isAudiobook} />
          ) : (
            <ListBlock
              thumbnail={data}
              size={JacketSizes.Small}
              stacked
              showGenre={showGenre}
              hideAudioIcon
              itemWidth="auto"
              index={first + column}
              isFreeAudiobookCategory={isFreeAudiobookCategory}
            />
          )}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", marginTop: 16, paddingHorizontal: margin },
});
