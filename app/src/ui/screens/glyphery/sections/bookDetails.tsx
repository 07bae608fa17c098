/*
 * Demonstrates the parts of a product page and the card for selecting a book. Two demos take the
 * id of a record and give `WithRecord` a function, which turns the loaded product into the part to
 * show. The third works without loading: it builds its product from the shared `mockPdp` and also
 * writes to it. The section lists the blurbs alone, while the other two demos are exported for use
 * elsewhere.
 */
import { useEffect } from "react";
import { settings } from "@/settings";
import type { Pdp } from "@/types";
import { BookSelection } from "@/ui/components/product/BookSelection";
import { Abstract } from "@/ui/components/product/details/Abstract";
import { AdpBookDetails } from "@/ui/components/product/details/AdpBookDetails";
import { BookPreview } from "@/ui/components/product/details/BookPreview";
import { Description } from "@/ui/components/product/details/Description";
import { Informers } from "@/ui/components/product/details/Informers";
import { PdpBookDetails } from "@/ui/components/product/details/PdpBookDetails";
import { Button } from "@/ui/elements/form/Button";
import { choice, demo, flag, recordId, type Section, text } from "../demo";
import { mockPdp } from "../samples/products";
import { WithRecord } from "../WithRecord";

/**
 * Maps the labels of the control to the keys of `blurbs`. `as const` keeps the values as literal
 * types, so the compiler can check the lookup by `type`.
 */
const DetailPageBlurbType = {
  Default: "default",
  "With link (collapsible link)": "link",
  "Why I love it": "whyIloveIt",
  "Good to know": "goodToKnow",
} as const;

/**
 * A new type in the control needs an entry here under the same key.
 */
const blurbs = {
  default: (pdp: Pdp) => <Abstract abstract={pdp.abstract} />,
  link: (pdp: Pdp) => <BookPreview pdp={pdp} />,
  // There is no page to scroll in the demo, so the callback does nothing.
  whyIloveIt: (pdp: Pdp) => <Description pdp={pdp} scrollToPosition={() => {}} />,
  goodToKnow: (pdp: Pdp) => <Informers informers={pdp.informers} />,
};

export const DetailPageBlurbs = demo({
  value: "detailPageBlurb",
  label: "Detail Page Blurb",
  name: "DetailPageBlurb",
  path: "Book Details/Details Page Blurb",
  about: "The sections of text on the pages of books and audiobooks.",
  rows: [{ pdpId: recordId(2114), type: choice("Type", DetailPageBlurbType, "default") }],
  // Passes the function and not an element, because the product isn't known until the record has
  // loaded.
  Live: ({ pdpId, type }) => <WithRecord pdpId={pdpId}>{blurbs[type]}</WithRecord>,
});

/**
 * Picks the details by `productType`. Anything other than a book or an audiobook gives null, so
 * nothing is drawn.
 */
const detailsOf = (pdp: Pdp) => {
  if (pdp.productType === "book") return <PdpBookDetails pdp={pdp} />;
  if (pdp.productType !== "audiobook") return null;
  return <AdpBookDetails pdp={pdp} updateIsPurchased={() => {}} isPurchaseConfirm={false} />;
};

export const BookDetailsGlyphery = demo({
  value: "bookDetails",
  label: "Book Details",
  name: "BookDetails",
  path: "Book Details/(PDP/ADP) BookDetails",
  about: "Where members make their selection on the pages of books, audiobooks and magazines.",
  rows: [{ pdpId: recordId(2145) }],
  Live: ({ pdpId }) => <WithRecord pdpId={pdpId}>{detailsOf}</WithRecord>,
});

type SelectionCardProps = { message: string; isFullImage: boolean; isAudiobook: boolean };

/**
 * `isAudiobook` is taken out because the card learns the kind from `pdp`; the other props go on to
 * `BookSelection` unchanged.
 */
const SelectionCard = ({ isAudiobook, ...card }: SelectionCardProps) => {
  // The recording is there for both kinds, and the checkbox changes just `productType`.
  const form = {
    productType: isAudiobook ? "audiobook" : "book",
    audiobook: { id: 437, coverImage: "HOUSETHATCOUNTED_AB.png" },
  } as const;
  // Gives the other demos that show `mockPdp` the same values.
  useEffect(() => {
    // Has no dependency list, so it runs after each render and follows the checkbox. It changes
    // the shared object in place and doesn't undo this when the demo closes. React isn't told of
    // the change, so a demo already on screen shows it at its next render.
    Object.assign(mockPdp, form);
  });
  // Spreads `form` over the sample during the render, so the card is right at once and doesn't
  // wait for the effect above.
  return (
    <BookSelection
      {...card}
      pdp={{ ...mockPdp, ...form }}
      onPress={() => {}}
      imgUri={`${settings.staticAssetHost}covers/list/HouseThatCounted_floater.jpg`}
    >
      <Button isFullWidth onPress={() => {}}>
        Action
      </Button>
    </BookSelection>
  );
};

export const BookSelections = demo({
  value: "bookSelections",
  label: "Book Selection",
  name: "BookSelection",
  path: "components/product",
  about: "The card of a book on the page of the best new books.",
  rows: [
    { message: text("Message") },
    { isFullImage: flag("Full Image"), isAudiobook: flag("Is Audiobook") },
  ],
  Live: SelectionCard,
});

export const bookDetails: Section = { title: "Book Details", demos: [DetailPageBlurbs] };
