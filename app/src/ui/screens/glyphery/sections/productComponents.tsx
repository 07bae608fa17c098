/*
 * Builds the product section of the glyphery: jackets, placeholders, a list item, a tray and a
 * preview, each wrapped in a demo. A demo feeds its component either from controls in rows, whose
 * current values reach Live as props, or from a fixed sample record. Where a product type can be
 * picked, Live takes type out of the values, uses it to choose a component or a prop, and passes
 * the rest on. The exported section joins these demos with three borrowed from the book details.
 */
import { BookListItem } from "@/ui/components/product/BookListItem";
import { AudiobookJacketBlock } from "@/ui/components/product/details/AudiobookJacketBlock";
import { BookJacketBlock } from "@/ui/components/product/details/BookJacketBlock";
import { BookPreview } from "@/ui/components/product/details/BookPreview";
import { FullBookJacketBlock } from "@/ui/components/product/details/FullBookJacketBlock";
import { PdpMiniTray } from "@/ui/components/product/PdpMiniTray";
import { AudiobookJacket } from "@/ui/elements/product/AudiobookJacket";
import { AudiobookPlaceholder } from "@/ui/elements/product/AudiobookPlaceholder";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { HardcoverPlaceholder } from "@/ui/elements/product/HardcoverPlaceholder";
import { IconTypes } from "@/ui/elements/product/placeholderIconTypes";
import { choice, demo, flag, recordId, type Section } from "../demo";
import { mockPdp, mockPdpWithAudiobook, mockPdpWithFullSizeImage } from "../samples/products";
import { audiobookThumbnail, thumbnail } from "../samples/thumbnails";
import { WithRecord } from "../WithRecord";
import { BookDetailsGlyphery, BookSelections, DetailPageBlurbs } from "./bookDetails";
import { jacketSize, productType } from "./productControls";

const aboutJackets = "A book’s jacket, in its sizes and states.";

const BookListItems = demo({
  value: "bookListItem",
  label: "Book List Item",
  name: ({ type }) => (type === "hardcover" ? "BookListItem" : "AudiobookJacket"),
  path: "components/product",
  about: "A book’s jacket in a list, with its genre and its tags if you like.",
  inset: 20,
  rows: [
    { type: productType, size: jacketSize },
    { showGenre: flag("Show genre"), showBadges: flag("Show book tags") },
  ],
  // BookListItem has no type prop here, so type is turned into a matching pair: the sample
  // thumbnail and isAudiobook. Both use the same test and must keep doing so, or an audiobook
  // would be drawn with a hardcover's picture. Size, showGenre and showBadges arrive through the
  // spread.
  Live: ({ type, ...item }) => (
    <BookListItem
      {...item}
      stacked
      thumbnail={type === "hardcover" ? thumbnail : audiobookThumbnail}
      isAudiobook={type !== "hardcover"}
    />
  ),
});

const BookJackets = demo({
  value: "bookJackets",
  label: "Book Jackets",
  name: ({ type }) => (type === "hardcover" ? "HardcoverJacket" : "AudiobookJacket"),
  path: "elements/product",
  about: aboutJackets,
  inset: 20,
  rows: [
    { type: productType, size: jacketSize },
    { isSoldOut: flag("Sold out", false, { if: ({ type }) => type === "hardcover" }), isAby: flag("Is Aby") },
    { hasShadow: flag("Has shadow"), activebordered: flag("Is active") },
  ],
  // One tick of "Sold out" sets both outOfStock and flagOutOfStock, so the two can't differ in
  // this demo. The control is tied to hardcovers, and isSoldOut is taken out of the spread so that
  // it doesn't reach AudiobookJacket as a stray prop. The size, shadow, active and Aby values go
  // to either jacket.
  Live: ({ type, isSoldOut, ...jacket }) =>
    type === "hardcover" ? (
      <BookJacket
        {...jacket}
        img="HouseThatCounted_200x300"
        outOfStock={isSoldOut}
        flagOutOfStock={isSoldOut}
      />
    ) : (
      <AudiobookJacket {...jacket} img="HouseThatCounted_AB.png" />
    ),
});

const ProductPlaceholders = demo({
  value: "bookJacketPlacholders",
  label: "Book Jacket Placeholders",
  name: ({ type, iconType }) => {
    if (type !== "hardcover") return "AudiobookJacket";
    // Reached for hardcovers alone. The "yrvn" style has a name of its own; the starting style
    // "blank", like the others, gives HardcoverPlaceholder.
    return iconType === "yrvn" ? "YrvnPlaceholder" : "HardcoverPlaceholder";
  },
  path: "elements/product",
  about: "The empty jacket of a book, in its sizes and with its icons.",
  inset: 20,
  rows: [{ type: productType, size: jacketSize }, { iconType: choice("Style", IconTypes, "blank") }],
  // The type picks the component and goes no further, while size and iconType are handed to both.
  Live: ({ type, ...placeholder }) =>
    type === "hardcover" ? (
      <HardcoverPlaceholder {...placeholder} />
    ) : (
      <AudiobookPlaceholder {...placeholder} />
    ),
});

const PdpMiniTrays = demo({
  value: "pdpMiniTray",
  label: "Pdp Mini Tray",
  name: "PdpMiniTray",
  path: "components/product",
  about:
    "The carousel at the foot of some product pages. Here the shadow of its jackets is cut off at the bottom, which it isn’t there.",
  rows: [{ type: productType }, { showViewAll: flag("Show view all") }],
  // The tray wants a boolean instead of a type: "audioBook" gives true and "hardcover" gives
  // false. The string has to match the value in ProductTypes exactly, capital B included.
  Live: ({ type, showViewAll }) => (
    <PdpMiniTray
      currentPdpId={24}
      isAudioSelectionCategory={type === "audioBook"}
      showViewAll={showViewAll}
    />
  ),
});

const BookJacketBlockGlyphery = demo({
  value: "bookJacketBlock",
  label: "Book Jacket Block",
  name: "Book Jacket Block",
  path: "elements/product",
  about: aboutJackets,
  fixed: { pdp: mockPdp },
  Live: BookJacketBlock,
});

const BookPreviewGlyphery = demo({
  value: "bookPreview",
  label: "Book Preview",
  name: "BookPreview",
  path: "elements/product",
  about: "The preview of a book.",
  rows: [{ pdpId: recordId(585) }],
  // The control holds an id, but BookPreview needs a whole record. WithRecord stands between them
  // and hands the record to the function given as its child, so the preview is drawn from there.
  Live: ({ pdpId }) => <WithRecord pdpId={pdpId}>{(pdp) => <BookPreview pdp={pdp} />}</WithRecord>,
});

const FullBookJacketBlockGlyphery = demo({
  value: "fullBookJacketBlock",
  label: "Full Book Jacket Block",
  name: "Full Book Jacket Block",
  path: "elements/product",
  about: aboutJackets,
  fixed: { pdp: mockPdpWithFullSizeImage },
  Live: FullBookJacketBlock,
});

const AudiobookJacketBlockGlyphery = demo({
  value: "audiobookJacketBlock",
  label: "Audiobook Jacket Block",
  name: "Audiobook Jacket Block",
  path: "elements/product",
  about: "An audiobook’s jacket, in its sizes and states.",
  fixed: { pdp: mockPdpWithAudiobook },
  Live: AudiobookJacketBlock,
});

/**
 * The entry in first is a demo's value, not its label or position: "bookJackets" is second in the
 * list. Change both together when renaming that demo.
 */
export const productComponents: Section = {
  title: "Product Components",
  first: "bookJackets",
  demos: [
    BookListItems,
    BookJackets,
    ProductPlaceholders,
    PdpMiniTrays,
    BookJacketBlockGlyphery,
    DetailPageBlurbs,
    BookPreviewGlyphery,
    FullBookJacketBlockGlyphery,
    AudiobookJacketBlockGlyphery,
    BookSelections,
    BookDetailsGlyphery,
  ],
};
