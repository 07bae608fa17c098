import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from "react-native";
import type { CoverImage } from "@/types";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { AudiobookJacket } from "@/ui/elements/product/AudiobookJacket";
import { AudioMark } from "@/ui/elements/product/AudioMark";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { JacketSizes, jacketWidths } from "@/ui/elements/product/jacketSizes";

interface GridBook {
  pdpId: number | string;
  bookType?: string;
  images?: CoverImage[];
  /** Books that a badge has counted are named by this one, those of the shelf by the other. */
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
const sideMargins = 40;

/** Jackets, four to a row. */
export const BookImageGrid = <Book extends GridBook>({ pdpList, action, isLink = false }: Props<Book>) => {
  const { width } = useWindowDimensions();
  if (!pdpList) return null;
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
          <Jacket {...book} />
        </Touch>
      ))}
    </View>
  );
};

const Jacket = ({ bookType, images }: GridBook) =>
  bookType === "audiobook" ? (
    <>
      <AudiobookJacket img={images?.[0]?.img ?? ""} size={JacketSizes.Mini} hasShadow />
      <AudioMark size={10} />
    </>
  ) : (
    <BookJacket imgs={images} size={JacketSizes.Mini} hasShadow />
  );

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 16, marginTop: 16 },
  book: { width: jacketWidths.mini, alignItems: "center", gap: 12 },
});
