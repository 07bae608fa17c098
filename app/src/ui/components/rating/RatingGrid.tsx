/*
 * Draws a row of three rating buttons, with the number of shelf books behind each rating passed
 * along as its count. The caller owns `activeButton`, so a press changes nothing here by itself:
 * it resets the rating in the challenge context and reports the choice through `action`.
 */
import { StyleSheet, View } from "react-native";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { countRatedBooksByFilter } from "@/services/challenge/ratedBooks";
import type { BookRating } from "@/types";
import { RatingSelector, type RatingSelectorProps } from "./RatingSelector";

type RatingGridProps = Pick<
  RatingSelectorProps,
  "size" | "copyType" | "isHighlighted" | "overrideButtonCopy"
> & {
  /** The pressed rating, or null when its button was the active one. */
  action: (rating: BookRating | null) => void;
  activeButton?: string | null;
};

const ratings = ["loved", "liked", "disliked"] as const;

export const RatingGrid = ({ action, activeButton, ...look }: RatingGridProps) => {
  const { bookshelf, setParams } = useReadingChallenge2024();
  return (
    <View style={styles.row}>
      {ratings.map((rating) => (
        <RatingSelector
          {...look}
          key={rating}
          icon={rating}
          count={countRatedBooksByFilter(bookshelf, rating)}
          isActive={activeButton === rating}
          action={() => {
            // The reset comes before the callback, so params that `action` sets are set after it
            // and not undone by it.
            setParams({ rating: null });
            action(activeButton === rating ? null : rating);
          }}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: "row" } });
