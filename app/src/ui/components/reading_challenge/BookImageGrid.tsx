/*
 * Lays out book jackets in wrapping rows and spreads the free width between the columns. It works
 * for any book type that has the few fields of `GridBook`, and hands the whole pressed book back
 * to the caller in its own type.
 */
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from "react-native";
import type { CoverImage } from "@/types";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { AudioMark } from "@/ui/elements/product/AudioMark";
import { JacketSizes, jacketWidths } from "@/ui/elements/product/jacketSizes";
import { ShelfJacket } from "./ShelfJacket";

interface GridBook {
  /**
   * Serves as the React key, so it must be unique within the list.
   */
  pdpId: number | string;
  bookType?: string;
  images?: CoverImage[];
  /** Books that a badge has counted carry `title`, books of the shelf `pdpTitle`. */
  title?: string;
  pdpTitle?: string;
}

interface Props<Book> {
  pdpList?: Book[];
  action: (book: Book) => void;
  /** A press opens another page. */
  isLink?: boolean;
}

const columns = 4;
/**
 * Both sides together. The grid adds no side padding itself, so its container has to leave this
 * room.
 */
const sideMargins = 40;

/** Jackets, four to a row. */
export const BookImageGrid = <Book extends GridBook>({ pdpList, action, isLink = false }: Props<Book>) => {
  const { width } = useWindowDimensions();
  // An undefined list draws nothing; an empty one still leaves the grid's top margin.
  if (!pdpList) return null;
  // Four jackets have three gaps. If a jacket were 60 wide, a window of 390 would leave 390 - 40 -
  // 240 = 110, so gaps of 36. Rounding up to 37 would need 111 and push the fourth jacket to the
  // next row.
  const room = width - sideMargins - columns * jacketWidths.mini;
  const Touch = isLink ? PressableLink : TouchableOpacity;
  return (
    <View style={[styles.grid, { columnGap: Math.floor(room / (columns - 1)) }]}>
      {pdpList.map((book) => (
        <Touch
          key={book.pdpId}
          accessibilityRole={isLink ? undefined : "button"}
          accessibilityLabel={book.title ?? book.pdpTitle}
          onPress={() => action(book)}
          style={styles.book}
        >
          <ShelfJacket book={book} size={JacketSizes.Mini} />
          {book.bookType === "audiobook" && <AudioMark size={10} />}
        </Touch>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 16, marginTop: 16 },
  book: { width: jacketWidths.mini, alignItems: "center", gap: 12 },
});
