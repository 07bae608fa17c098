import type { CoverImage } from "@/types";
import { AudiobookJacket } from "@/ui/elements/product/AudiobookJacket";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import type { JacketSize } from "@/ui/elements/product/jacketSizes";

type Props = {
  book: { bookType?: string; images?: CoverImage[] };
  size: JacketSize;
  /** Marks a book that the member has added. */
  isAby?: boolean;
  hasShadow?: boolean;
};

/** The cover of a book from the member's shelf. */
export const ShelfJacket = ({ book: { bookType, images }, size, isAby, hasShadow = true }: Props) =>
  bookType === "audiobook" ? (
    <AudiobookJacket img={images?.[0]?.img} size={size} isAby={isAby} hasShadow={hasShadow} />
  ) : (
    <BookJacket imgs={images} size={size} isAby={isAby} hasShadow={hasShadow} />
  );
