/*
 * Shows the saved rating and review of the active book, or the caller's block when there is no
 * real rating. Both the Edit link and the button in NotReadNotice lead back to the form by setting
 * the step to "rate"; neither changes the active book, so the form opens on the same one. The
 * caller supplies the parts that can differ, as ready nodes.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { H5Alt, Label2, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { bookFacts } from "./bookFacts";
import { OpenTextResponse } from "./OpenTextResponse";

/**
 * Just one of the two nodes is shown at a time: status belongs to a rated book and notReadBlock to
 * any other case.
 */
type OwnRatingProps = {
  /** Stands in place of the rating of a book that was not read. */
  notReadBlock: ReactNode;
  /** Tells which badges the book counts for. */
  status: ReactNode;
  editSize: number;
};

/** What the member has saved for the active book. */
export const OwnRating = ({ notReadBlock, status, editSize }: OwnRatingProps) => {
  const { activeBook, setRateStep } = useReadingChallenge2024();
  // "didn't read" is saved as a rating and is truthy, so it has to be excluded by name. A null
  // rating or a missing active book also leads to notReadBlock.
  const isRated = activeBook?.rating && activeBook.rating !== "didn't read";
  // The event needs the book's facts and is skipped without a book, but the step changes either
  // way.
  const edit = () => {
    if (activeBook) logEvent("Clicked_RC_RateModal_Edit_My_Review", bookFacts(activeBook));
    setRateStep("rate");
  };
  return (
    <ErrorBoundary forComponent>
      {isRated ? (
        <View style={styles.whole}>
          <View style={styles.rating}>
            <View style={styles.header}>
              <Label2 custom={styles.label}>Your rating</Label2>
              <Link size={editSize} onPress={edit}>
                Edit
              </Link>
            </View>
            <OpenTextResponse />
          </View>
          {status}
        </View>
      ) : (
        notReadBlock
      )}
    </ErrorBoundary>
  );
};

/** Offers to rate the book after all. */
export const NotReadNotice = ({ title, children }: { title: string; children: string }) => {
  const { setRateStep } = useReadingChallenge2024();
  return (
    <View style={styles.notRead}>
      <H5Alt headingLevel={3} bottom={8}>
        {title}
      </H5Alt>
      <P2Alt>{children}</P2Alt>
      <Button isFullWidth top={40} onPress={() => setRateStep("rate")}>
        Rate this book
      </Button>
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { paddingBottom: 40 },
  rating: { paddingHorizontal: 20, marginBottom: 20 },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", marginBottom: 12 },
  label: { color: ColorPalette.gray5 },
  notRead: { paddingHorizontal: 20, paddingBottom: 40 },
});
