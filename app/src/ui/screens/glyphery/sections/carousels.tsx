/*
 * Demonstrates five carousels: a category, the books of a series, the authors of the magazine,
 * pictures with text, and additional books. The first two share a checkbox for audiobooks, which
 * besides their own props also drives the filter in `MerchExp118Context`. The series is loaded by
 * the id of a product. The authors and the pictures have fixed cards and no controls, while the
 * last one passes a category id straight to its component.
 */
import { useContext, useEffect } from "react";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { useProductDetail } from "@/providers/recordLoaders";
import { settings } from "@/settings";
import { AdditionalBooksCarousel } from "@/ui/components/best_new_books/AdditionalBooksCarousel";
import { AuthorCarouselBlock } from "@/ui/components/carousels/authors/AuthorCarouselBlock";
import { ImageTextCardCarousel } from "@/ui/components/carousels/ImageTextCardCarousel";
import { BooksInSeries } from "@/ui/components/product/BooksInSeries";
import { CategoryCarousel, type CategoryCarouselProps } from "@/ui/components/product/CategoryCarousel";
import { P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { demo, flag, recordId, type Section, text } from "../demo";
import { longIssue } from "../samples/magazine";
import { jacketSize } from "./productControls";

/** The checkbox "For audiobooks" sets the catalogue's filter for the whole app, also after the demo has closed. */
const useBrowseFilter = (isForAudiobooks: boolean) => {
  // The filter is read as well as written, so that the effect can tell whether there is anything
  // to change.
  const { filteredByAudiobooks, updateFilteredBy } = useContext(MerchExp118Context);
  useEffect(() => {
    // Stops once the filter agrees with the checkbox; otherwise each update would lead to another.
    // As the effect also depends on the filter, a change made elsewhere while the demo is open is
    // set back to match the checkbox.
    if (isForAudiobooks === filteredByAudiobooks) return;
    // Replaces the whole set, so other filters are dropped too. Unchecking leaves an empty set.
    updateFilteredBy(new Set(isForAudiobooks ? ["Audiobooks"] : []));
  }, [isForAudiobooks, filteredByAudiobooks, updateFilteredBy]);
};

/**
 * The part of the props that both wrappers below take for the checkbox.
 */
type ForAudiobooks = { isForAudiobooks: boolean };

/**
 * The checkbox does two things here: it sets the filter and picks the category. `category` is left
 * out of the props because it is decided here and isn't a control.
 */
const FilteredCategory = ({
  isForAudiobooks,
  ...carousel
}: ForAudiobooks & Omit<CategoryCarouselProps, "category">) => {
  useBrowseFilter(isForAudiobooks);
  return (
    <CategoryCarousel {...carousel} category={isForAudiobooks ? "audio-spotlight" : "spotlight-titles"} />
  );
};

const SimpleCarousels = demo({
  value: "categoryCarousel",
  label: "Category Carousel",
  name: "CategoryCarousel",
  path: "components/product",
  about: "The carousel of every category.",
  rows: [
    { size: jacketSize },
    { showGenre: flag("Show genre"), showBadges: flag("Show badges") },
    { isForAudiobooks: flag("For audiobooks"), showViewAll: flag("Show view all") },
    { isPdpBookTray: flag("Is Pdp tray carousel") },
  ],
  Live: FilteredCategory,
});

/**
 * Both hooks run before the first return, as React needs them in the same order in each render.
 */
const FilteredSeries = ({ pdpId, isForAudiobooks }: ForAudiobooks & { pdpId: string }) => {
  useBrowseFilter(isForAudiobooks);
  const { data } = useProductDetail(pdpId);
  // Needs a loaded product with a `carousel`. Without data, or with a null `carousel` as in
  // `mockPdp`, the message below takes its place.
  if (data?.carousel)
    return <BooksInSeries pdp={data} format={isForAudiobooks ? "audiobook" : "hardcover"} />;
  return (
    <P1 left={20} custom={{ color: ColorPalette.error6 }}>
      Not a book in series.
    </P1>
  );
};

const BooksInSeriesCarousels = demo({
  value: "booksInSeriesCarousel",
  label: "Books in series Carousel",
  name: "BooksInSeries",
  path: "components/product",
  about: "The other books of a product’s series.",
  rows: [
    {
      pdpId: recordId(585, { placeholder: "Enter PDP ID of bookmin series" }),
      isForAudiobooks: flag("For audiobooks"),
    },
  ],
  Live: FilteredSeries,
});

/**
 * The base of the six cards in the next demo. `as const` keeps `type` as the literal "card" and
 * not any string.
 */
const issue = { ...longIssue, type: "card", pdpId: 2123, issueNumber: 2, url: "lit-mag" } as const;

/**
 * The cards repeat one issue, so each needs its own `key` to be told apart. The second also
 * overrides `authors`, which puts a list of two names next to lists of six. The overrides have to
 * follow the spread, or the base would win.
 */
const AuthorCarouselBlockGlyphery = demo({
  value: "authorCarouselBlock",
  label: "Author Carousel Block",
  name: "AuthorCarouselBlock",
  path: "elements/carousels",
  about: "The authors of all the magazine’s issues, in a carousel.",
  below: 100,
  fixed: {
    title: "Past awesomeness:",
    cards: [
      { ...issue, key: "card1", backgroundColor: ColorPalette.green },
      { ...issue, key: "card2", backgroundColor: ColorPalette.yellow, authors: ["author1", "author2"] },
      { ...issue, key: "card3", backgroundColor: ColorPalette.blue },
      { ...issue, key: "card4", backgroundColor: ColorPalette.red },
      { ...issue, key: "card5", backgroundColor: ColorPalette.pink },
      { ...issue, key: "card6", backgroundColor: ColorPalette.lilac },
    ],
  },
  Live: AuthorCarouselBlock,
});

/**
 * The same picture for three of the cards below, with its host taken from the settings when the
 * module loads.
 */
const placeholder = `${settings.placeholderImageHost}320/240`;

/**
 * The cards vary on purpose in content: the second has a longer text, and the third has no `img`,
 * so the carousel is also seen with a card of text alone.
 */
const ImageTextCardCarouselGlyphery = demo({
  value: "imageTextCardCarousel",
  label: "Image + Text Card Carousel",
  name: "ImageTextCardCarousel",
  path: "components/carousels",
  about: "Pictures with texts, one card after the other.",
  below: 100,
  fixed: {
    cards: [
      { hed: "Header one", dek: "Yadda yadda yadd.", img: placeholder },
      {
        hed: "Header two",
        dek: "Yadda yadda yadd yadda yadda yadd yadda yadda yadd.",
        img: placeholder,
      },
      { hed: "Header three", dek: "Yadda yadda yadd." },
      { hed: "Header four", dek: "Yadda yadda yadd.", img: placeholder },
    ],
  },
  Live: ImageTextCardCarousel,
});

const AdditionalBooksCarouselGlyphery = demo({
  value: "additionalBooksCarousel",
  label: "Additional Books Carousel",
  name: "AdditionalBooksCarousel",
  path: "components/best_new_books/",
  about: "What members have loved before, on the page of the best new books.",
  rows: [
    {
      categoryId: text("Category ID", "member-faves", {
        floats: true,
        keepsLabel: true,
        placeholder: "Enter category ID",
        // Typed ids are put into lower case, so "Member-Faves" gives the same category as
        // "member-faves".
        change: (typed) => typed.toLowerCase(),
      }),
    },
  ],
  Live: AdditionalBooksCarousel,
});

/**
 * `first` repeats the `value` of `AuthorCarouselBlockGlyphery`, the third in the list, so the two
 * strings have to change together.
 */
export const carousels: Section = {
  title: "Carousels",
  first: "authorCarouselBlock",
  demos: [
    SimpleCarousels,
    BooksInSeriesCarousels,
    AuthorCarouselBlockGlyphery,
    ImageTextCardCarouselGlyphery,
    AdditionalBooksCarouselGlyphery,
  ],
};
