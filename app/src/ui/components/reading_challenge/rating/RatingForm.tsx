/*
 * Rates the active book and saves an optional review. RatingForm waits for the book's id and then
 * mounts Form, which shows the saved opinion until the member edits it. Edits live in changed;
 * submit validates them and setAside replaces them with "didn't read", and both save through send.
 * The keyboard's height moves the sheet and sets the space at the foot.
 */
import { type ComponentType, useEffect, useRef, useState } from "react";
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useKeyboardHeight } from "@/platform/keyboard";
import { useAccount } from "@/providers/AccountProvider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { analyticsService, logEvent } from "@/services/analytics/analyticsService";
import { findFeature, isFeatureOnForAccount } from "@/services/features/showAppFeature";
import { useAppSelector } from "@/store";
import { selectAppFeatures } from "@/store/slices/ui";
import type { BookRating, BookshelfReview } from "@/types";
import { RatingGrid } from "@/ui/components/rating/RatingGrid";
import { Button } from "@/ui/elements/form/Button";
import { DynamicInput } from "@/ui/elements/form/DynamicInput";
import { Link } from "@/ui/elements/navigation/Link";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { useKeepSheetOpen } from "@/ui/elements/shared/modals/keepSheetOpen";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { bookFacts } from "./bookFacts";
import { ReviewGuidelinesModal } from "./ReviewGuidelinesModal";
import { useSaveRating } from "./useSaveRating";
import { longestReview, validateComment } from "./validateComment";

export type RateBookProps = {
  /** Moves the sheet's content by `offset`, or back to its place when no reason is given. */
  keyboardCB: (offset: number, reason?: "forRate") => void;
};

type FormProps = RateBookProps & {
  submitLabel: string;
  /** Tells which badges the book counts for. */
  Status: ComponentType<{ custom?: StyleProp<ViewStyle> }>;
};

type Opinion = { rating?: BookRating | null; review?: string | null };

/** The form that rates the active book, with an optional review. */
export const RatingForm = (props: FormProps) => {
  const { activeBook } = useReadingChallenge2024();
  // An active book without a pdpId is still awaited and shows the spinner; no active book shows
  // nothing.
  if (!activeBook) return null;
  return (
    <ErrorBoundary forComponent>
      {activeBook.pdpId ? (
        <Form key={activeBook.pdpId} book={activeBook} {...props} />
      ) : (
        <Spinner size="large" top={40} />
      )}
    </ErrorBoundary>
  );
};

/**
 * The book's id is its key, so switching to another book mounts a new form and drops the draft and
 * error of the previous one.
 */
const Form = ({ book, keyboardCB, submitLabel, Status }: FormProps & { book: BookshelfReview }) => {
  const { account, canJoin } = useAccount();
  const { params, isLoading } = useReadingChallenge2024();
  const appFeatures = useAppSelector(selectAppFeatures);
  const save = useSaveRating(book);
  // A ref changes at once, without waiting for a render, so a second press during a save is
  // stopped by submit and setAside.
  const isSaving = useRef(false);
  const [error, setError] = useState<string | null>(null);
  const [showGuidelines, setShowGuidelines] = useState(false);
  // The saved rating and review may load after the form has opened. They show until the member changes something.
  const [changed, setChanged] = useState<Opinion>();
  // A rating that comes with params goes before the saved one; the review comes from the book
  // alone.
  const known: Opinion = { rating: params.rating ?? book.rating, review: book.review };
  // Once set, changed replaces both values, so each setChanged must pass the rating and the review
  // together. Choosing a rating without repeating the review would empty the text field.
  const { rating, review } = changed ?? known;
  // Asks for the sheet to stay open while there is review text that differs from the saved one. A
  // changed rating or an emptied review does not count.
  useKeepSheetOpen(Boolean(review && review !== known.review));
  const [isWriting, setIsWriting] = useState(false);

  // Also sets the padding below the status: 300 gives 260, and a closed keyboard gives 40.
  const keyboardHeight = useKeyboardHeight();
  useEffect(() => {
    if (!keyboardHeight) return;
    keyboardCB(-20, "forRate");
    // Runs when the keyboard closes, when its height changes and when the form goes away, so the
    // sheet does not stay shifted. After a mere change of height the effect moves it up again.
    return () => keyboardCB(0);
  }, [keyboardHeight, keyboardCB]);

  useEffect(() => {
    void analyticsService.trackScreenView("bookrate");
  }, []);

  const guidelines = findFeature(appFeatures, "Rate Guidelines");

  const showError = (next: string | null) => {
    // Logged when an error first appears, not again while one is already showing.
    if (next && !error) logEvent("Viewed_RC_RateModal_Review_Too_Short", bookFacts(book));
    setError(next);
  };
  // The ceiling follows the current text and not the saved one. Were longestReview 500 and the
  // saved review 620 characters, cutting it to 615 would make 615 the new ceiling, down to 500.
  const write = (text: string) => {
    // A saved review can be longer than today's limit. The member may shorten it, but not add to it.
    if (text.length > Math.max(longestReview, review?.length ?? 0)) return;
    setChanged({ rating, review: text });
    // Typing rechecks the text only while an error shows, so the first error waits for a submit.
    if (error) validateComment(text, showError);
  };

  const send = async (chosen: BookRating, text?: string | null) => {
    isSaving.current = true;
    const isSaved = await save(chosen, text);
    isSaving.current = false;
    return isSaved;
  };
  const submit = () => {
    if (isSaving.current || !rating) return;
    // The field shows its error only once the keyboard has gone.
    Keyboard.dismiss();
    // A review that fails the check is not sent. The draft stays in changed whatever the outcome
    // of the save.
    if (validateComment(review, showError)) void send(rating, review);
  };
  // Offered for a book with a ship date and no saved rating.
  const setAside = async () => {
    if (isSaving.current) return;
    logEvent("Clicked_RC_RateBook_I_Didnt_Read_This", bookFacts(book));
    Keyboard.dismiss();
    // The review is about to be dropped, so an error about its text no longer applies.
    showError(null);
    // The choice shows before it is saved, and the review is emptied with it.
    setChanged({ rating: "didn't read", review: "" });
    // Here changed is still the value from before the press, so a failed save brings back the
    // member's draft, or the known opinion if there was none.
    if (!(await send("didn't read"))) setChanged(changed);
  };

  return (
    <View>
      <View style={styles.fields}>
        <RatingGrid
          size="short"
          isHighlighted={false}
          activeButton={rating}
          action={(chosen) => setChanged({ rating: chosen, review })}
        />
        <DynamicInput
          accessibilityLabel="Text"
          placeholder="Write your thoughts here"
          label=""
          spellCheck
          autoCorrect
          multiline
          numberOfLines={4}
          returnKeyType="default"
          maxLength={longestReview}
          inputType={isWriting ? "multiLineLarge" : "singleLine"}
          showRemainingCharacters={isWriting}
          onFocus={() => setIsWriting(true)}
          onBlur={() => setIsWriting(false)}
          value={review}
          onChangeText={write}
          error={error}
          custom={styles.review}
        />
        {!canJoin && isFeatureOnForAccount(guidelines, account) && (
          <Link type="inline" size={14} top={8} onPress={() => setShowGuidelines(true)}>
            Review Guidelines
          </Link>
        )}
        <Button
          isFullWidth
          top={20}
          accessibilityLabel="Submit"
          isDisabled={!rating || rating === "didn't read"}
          isLoading={Boolean(isLoading)}
          onPress={submit}
        >
          {submitLabel}
        </Button>
        {book.shipDate && !book.rating && (
          <Link mod="p1" top={20} custom={styles.notRead} onPress={() => void setAside()}>
            I didn't read this
          </Link>
        )}
      </View>
      <Status custom={{ paddingBottom: keyboardHeight ? keyboardHeight - 40 : 40 }} />
      <ReviewGuidelinesModal
        showGuidelines={showGuidelines}
        toggleShowGuidelines={() => setShowGuidelines(false)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  fields: { paddingHorizontal: 20 },
  review: { marginTop: 20 },
  notRead: { textAlign: "center" },
});
