/*
 * Shows a carousel with the other books of the product's series, or nothing when none remain after
 * filtering. The current book is taken out first, then a licence check depends on the format and
 * the reader's country. The same `format` decides which kind of jacket each entry draws and which
 * page it opens.
 */
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import type { Pdp } from "@/types";
import { GenericCarousel } from "@/ui/components/carousels/GenericCarousel";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { H4 } from "@/ui/elements/text";
import { BooksInSeriesCarouselImage } from "./BooksInSeriesCarouselImage";

type BooksInSeriesProps = { pdp: Pdp; format: "hardcover" | "audiobook" };

/** The other books of the series. Outside the United States, hardcovers need the Canadian licence. */
export const BooksInSeries = ({ pdp: { pdpId, carousel }, format }: BooksInSeriesProps) => {
  // The account's country wins; the region's is used when it is missing or empty.
  const accountCountry = useAccount()?.account?.countryCode;
  const { countryHeader } = useRegion();
  const isAudiobook = format === "audiobook";
  const isUnrestricted = isAudiobook || (accountCountry || countryHeader) === "US";
  // The licence must be exactly true, so an undefined one counts as none. A hardcover reader in
  // "CA" sees only licensed books, while an audiobook listener there sees them all.
  const books = carousel?.pdps?.filter(
    (book) => book.pdpId !== pdpId && (isUnrestricted || book.hasCALicense === true),
  );
  // Covers a missing carousel as well as a list that the filter has emptied, so the heading never
  // stands alone.
  if (!books?.length) return null;
  return (
    <PageSection border="top" top={32} bottom={12} left={0} right={0}>
      <H4 headingLevel={2} left={20} right={20}>
        {carousel?.name}
      </H4>
      <GenericCarousel
        carouselType="book"
        data={books.map((book) => (
          <BooksInSeriesCarouselImage
            key={book.pdpId}
            pdpCarouselThumbnail={book}
            isAudiobook={isAudiobook}
          />
        ))}
      />
    </PageSection>
  );
};
