/*
 * Draws each given book as a row with its cover, title, authors, rating and shortened review. A
 * press hands the book to the challenge provider together with the step to show: the finished
 * rating, or the form for adding thoughts. GridView takes the same props, so RatedBooks can swap
 * one view for the other.
 */
import { Pressable, StyleSheet, View } from "react-native";
import type { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { truncate } from "@/services/truncate";
import type { BookshelfReview } from "@/types";
import { RatingIcon } from "@/ui/components/rating/RatingIcon";
import { ShelfJacket } from "@/ui/components/reading_challenge/ShelfJacket";
import { Button, ButtonSize } from "@/ui/elements/form/Button";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { H5Alt, P2AltEm, P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { truncateAuthors } from "./truncateAuthors";

/**
 * The two setters take their types from the provider's hook, so a change of their signatures there
 * reaches both views without an edit here.
 */
export type RatedBooksViewProps = {
  bookList?: BookshelfReview[];
  /** 1 for the books that the member has added. */
  currentTab: number;
} & Pick<ReturnType<typeof useReadingChallenge2024>, "setRateStep" | "setActiveBook">;

/** Rated books with what the member has written of them. */
export const ListView = ({ bookList = [], setRateStep, setActiveBook, currentTab }: RatedBooksViewProps) =>
  bookList.map((book) => {
    // The default keeps the word "undefined" out of the spoken label when a book has no title. It
    // does not replace null.
    const { pdpId, pdpTitle = "", pdpAuthors, rating, review } = book;
    // Both ways into a book pass through here, so the step and the active book are set together
    // and cannot come from different rows.
    const open = (step: "rate" | "myRating") => {
      setRateStep(step);
      setActiveBook(book);
    };
    // The cover does the same as the button beside it, so it is hidden from screen readers and the
    // tab order; otherwise a book would be met twice. The button for adding thoughts needs a
    // missing review and a rating other than "didn't read": a liked book without a review has it,
    // a loved one with a review does not.
    return (
      <View key={pdpId} style={styles.row}>
        <Pressable aria-hidden tabIndex={-1} onPress={() => open("myRating")}>
          <ShelfJacket book={book} size={JacketSizes.Small} isAby={currentTab === 1} />
        </Pressable>
        <View style={styles.texts}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`${pdpTitle}, ${rating}`}
            onPress={() => open("myRating")}
          >
            <View style={styles.heading}>
              <View style={styles.title}>
                <H5Alt>{pdpTitle}</H5Alt>
                <P3 top={4} custom={{ color: ColorPalette.gray5 }}>
                  {truncateAuthors(pdpAuthors)}
                </P3>
              </View>
              <RatingIcon rating={rating} size={24} />
            </View>
            {review ? <P2AltEm top={12}>{truncate(review)}</P2AltEm> : null}
          </Pressable>
          {!review && rating !== "didn't read" && (
            <Button size={ButtonSize.Mini} top={16} onPress={() => open("rate")} custom={styles.add}>
              Add your thoughts
            </Button>
          )}
        </View>
      </View>
    );
  });

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    gap: 16,
    marginHorizontal: 20,
    paddingVertical: 20,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.gray2,
  },
  texts: { flex: 1 },
  heading: { flexDirection: "row", gap: 12 },
  title: { flex: 1 },
  add: { alignSelf: "flex-start" },
});
