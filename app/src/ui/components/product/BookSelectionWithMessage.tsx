/*
 * Adds the product message to a `BookSelection`, taking it from one of two hooks by product type.
 * Each hook has its own component because hooks may not be called conditionally; when the type
 * changes, React mounts the other component instead of meeting a different hook order.
 */
import { BookSelection, type BookSelectionProps } from "./BookSelection";
import { useAudiobookBookSelectionProductMessage, useBookSelectionProductMessage } from "./productMessages";

type BookSelectionWithMessageProps = Omit<BookSelectionProps, "message">;

const BookWithMessage = (props: BookSelectionWithMessageProps) => (
  <BookSelection {...props} message={useBookSelectionProductMessage(props.pdp).message} />
);

const AudiobookWithMessage = (props: BookSelectionWithMessageProps) => (
  <BookSelection {...props} message={useAudiobookBookSelectionProductMessage(props.pdp).message} />
);

export const BookSelectionWithMessage = (props: BookSelectionWithMessageProps) =>
  props.pdp.productType === "audiobook" ? (
    <AudiobookWithMessage {...props} />
  ) : (
    <BookWithMessage {...props} />
  );
