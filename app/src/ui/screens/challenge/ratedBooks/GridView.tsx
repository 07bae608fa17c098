/*
 * Lays out books as covers with the rating icon below, and a press on a cover opens the member's
 * rating of that book through the two setters. RatedBooks passes one row of books at a time, so a
 * place in bookList is also a column.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { RatingIcon } from "@/ui/components/rating/RatingIcon";
import { ShelfJacket } from "@/ui/components/reading_challenge/ShelfJacket";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import type { RatedBooksViewProps } from "./ListView";

/**
 * RatedBooks cuts its rows to this length too. It has to agree with the column width of 33.33% and
 * with the three entries of columns.
 */
export const columnCount = 3;

/** The covers of rated books, the outer ones at the page's margins. */
export const GridView = ({ bookList = [], setRateStep, setActiveBook, currentTab }: RatedBooksViewProps) => (
  <View style={styles.grid}>
    {bookList.map((book, place) => (
      <View key={book.pdpId ?? place} style={[styles.column, columns[place % columnCount]]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${book.pdpTitle}, ${book.rating}`}
          onPress={() => {
            setRateStep("myRating");
            setActiveBook(book);
          }}
          style={styles.cell}
        >
          <ShelfJacket book={book} size={JacketSizes.Small} isAby={currentTab === 1} />
          <RatingIcon rating={book.rating} size={24} />
        </Pressable>
      </View>
    ))}
  </View>
);

/**
 * Picked by place modulo columnCount: places 0, 1 and 2 go left, centre and right, and place 3
 * would start at the left again.
 */
const columns = [{ alignItems: "flex-start" }, { alignItems: "center" }, { alignItems: "flex-end" }] as const;

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", paddingTop: 20, paddingHorizontal: 20 },
  column: { width: "33.33%" },
  cell: { alignItems: "center", gap: 12 },
});
