/*
 * Passes the active book's rating and trimmed review to the shared component for written answers,
 * with the rating's icon beside them.
 */
import { StyleSheet } from "react-native";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { textTransformRating } from "@/services/challenge/ratedBooks";
import { OpenTextResponse as WrittenText } from "@/ui/components/dynamicHome/OpenTextResponse";
import { RatingIcon } from "@/ui/components/rating/RatingIcon";

/** The member's review of the active book, or its rating in a word. */
export const OpenTextResponse = ({ showIcon = true }: { showIcon?: boolean }) => {
  // Without an active book both values are undefined, and a missing review is passed on as
  // undefined because trim is skipped.
  const { rating, review } = useReadingChallenge2024().activeBook ?? {};
  return (
    <WrittenText
      isBold
      text={textTransformRating("review", rating)}
      responseText={review?.trim()}
      icon={<RatingIcon rating={rating} size={24} hide={!showIcon} customWrapperStyles={styles.icon} />}
    />
  );
};

const styles = StyleSheet.create({ icon: { marginRight: 4 } });
