/*
 * Shows the member's unrated books as a strip of cards under a heading, or a hint on how to get
 * books when there are none. The shelf comes from the challenge context, and `getBooksToRate`
 * picks and orders the books. Those who can still join see nothing.
 */
import { StyleSheet, View } from "react-native";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { useIsCanadian } from "@/providers/RegionProvider";
import { getBooksToRate } from "@/services/challenge/booksToRate";
import { getLatestReadingChallengeYear } from "@/services/challenge/readingChallengeRules";
import { P1 } from "@/ui/elements/text";
import { SectionMiniHeader } from "@/ui/elements/text/Headers";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BookRatingCards } from "./BookRatingCards";
import { RatingIcons } from "./RatingIcons";

/** The strip of books that the member has not rated. */
export const BooksToRate = ({ canJoin }: { canJoin?: boolean }) => {
  const { bookshelf } = useReadingChallenge2024();
  if (canJoin) return null;
  const books = getBooksToRate(bookshelf);
  // An empty list counts as able to earn, so the hint gets the heading about badges. Otherwise one
  // book with a non-empty `rcEligible` is enough; undefined and an empty array both count as no.
  const canEarn = books.length === 0 || books.some(({ rcEligible }) => rcEligible?.length);
  return (
    <View style={styles.band}>
      <SectionMiniHeader noBorder left={20} right={20}>
        {canEarn ? "Rate books to earn badges" : "Rate past books"}
      </SectionMiniHeader>
      {books.length === 0 ? <NothingToRate /> : <BookRatingCards books={books} />}
    </View>
  );
};

const NothingToRate = () => {
  const { readingChallenge } = useReadingChallenge2024();
  const isCanadian = useIsCanadian();
  // With no challenge year the fallback 0 fails the comparison, so the text speaks of boxes only.
  // Canadians get that text whatever the year.
  const countsAudiobooks = !isCanadian && (getLatestReadingChallengeYear(readingChallenge) ?? 0) >= 2025;
  const next = countsAudiobooks ? "Ship your next box or purchase an audiobook" : "Ship your next box";
  return (
    <View style={styles.empty}>
      <P1>{`The books you can rate will go here. ${next} to rate.`}</P1>
      <RatingIcons />
    </View>
  );
};

const styles = StyleSheet.create({
  band: { width: "100%", backgroundColor: ColorPalette.gray1 },
  empty: { gap: 16, paddingHorizontal: 20, paddingBottom: 20 },
});
