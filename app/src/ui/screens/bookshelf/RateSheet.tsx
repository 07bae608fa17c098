import { type ReactNode, useState } from "react";
import { useKeyboardHeight } from "@/platform/keyboard";
import {
  ReadingChallenge2024Context,
  useReadingChallenge2024,
} from "@/providers/ReadingChallenge2024Provider";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";

/** The rating sheet. Any screen opens it by setting `rateStep`. */
export const RateSheet = ({ children }: { children: ReactNode }) => {
  const challenge = useReadingChallenge2024();
  const { rateStep, activeBook, isLoading, setRateStep, setActiveBook } = challenge;
  const isOpen = rateStep === "rateBookSearch" || Boolean(rateStep && activeBook);
  const hasKeyboard = useKeyboardHeight() > 0;
  // While the sheet slides out, its content stays what it was.
  const [shown, setShown] = useState(challenge);
  if (isOpen && shown !== challenge) setShown(challenge);

  const close = () => {
    setRateStep(undefined);
    setActiveBook(undefined);
  };
  const isSearch = shown.rateStep === "rateBookSearch";
  return (
    <SlideModal
      visible={isOpen}
      closeAction={close}
      isLocked={Boolean(isLoading)}
      closeByTouchOutside={!isLoading}
      // Otherwise the search results would move away from the finger as the field loses the focus.
      lockHeight={hasKeyboard || isSearch}
      scrollableContent={isSearch}
      // Only for screen readers: the content, which shows a title of its own, may still be loading.
      title={(!isSearch && shown.activeBook?.pdpTitle) || "Find a book to rate"}
      noHeader
      left={0}
      right={0}
      top={0}
      bottom={0}
      borderWidth={0}
    >
      <ReadingChallenge2024Context value={shown}>{children}</ReadingChallenge2024Context>
    </SlideModal>
  );
};
