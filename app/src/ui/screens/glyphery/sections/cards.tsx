/*
 * Demonstrates the cards for authors, for the perks of the tiers and for an additional book. The
 * card of authors gets its data from the sample issue, the tiers use the list below, and the book
 * is loaded by its id. Where the controls don't fit the props of a card, `Live` converts them
 * first.
 */
import { AuthorCard } from "@/ui/components/carousels/authors/AuthorCard";
import { TierComparisonCard } from "@/ui/components/loyalty/TierComparisonCard";
import { AdditionalBooksCard } from "@/ui/components/product/AdditionalBooksCard";
import { demo, recordId, type Section, text } from "../demo";
import { longIssue } from "../samples/magazine";
import { WithRecord } from "../WithRecord";

/**
 * The order matters, as the demo shows a number of rows from the top. The three "Friend" perks
 * come first, so 3 shows no "BFF" row, and 4 adds the tote bag.
 */
const tierComparisonDetailData = [
  { benefit: "Save $5 on add-ons", tier: "Friend" },
  { benefit: "Ship up to 5 books each month", tier: "Friend" },
  { benefit: "Cast your vote for Yearvane", tier: "Friend" },
  { benefit: "Get a free tote bag", tier: "BFF" },
  { benefit: "Enjoy a free birthday book credit", tier: "BFF" },
  { benefit: "Choose a free YRVN book each year", tier: "BFF" },
  { benefit: "Call the BFF hotline for priority service", tier: "BFF" },
] as const;

/**
 * The title can be edited, while the picture and the six authors are fixed.
 */
const AuthorCardGlyphery = demo({
  value: "authorCard",
  label: "Author Card",
  name: "AuthorCard",
  path: "elements/cards",
  about: "The authors of one issue of the literary magazine, Quillet.",
  inset: 20,
  rows: [{ title: text("Title", longIssue.title) }],
  fixed: { img: longIssue.img, authors: longIssue.authors },
  Live: AuthorCard,
});

const TierComparisonCardGlyphery = demo({
  value: "tierComparisonCard",
  label: "Tier Comparison Card",
  name: "TierComparisonCard",
  path: "elements/cards",
  about:
    "Rows with the text of a perk and the badges of the tiers that have it, as many as there are perks to point out, with a button at the end.",
  inset: 20,
  rows: [
    {
      cta: text("CTA Text", "CTA"),
      benefits: text(
        `Benefits to show / ${tierComparisonDetailData.length}`,
        String(tierComparisonDetailData.length),
      ),
    },
  ],
  // The number comes as text. "3" shows three rows, and anything above 7 shows all seven. Empty
  // text becomes 0 and letters become NaN, and `slice` returns no rows for either. A negative
  // number counts from the end: "-2" leaves out the last two.
  Live: ({ cta, benefits }) => (
    <TierComparisonCard
      tierComparisonDetailData={tierComparisonDetailData.slice(0, Number(benefits))}
      cta={{ text: cta, action: () => {} }}
    />
  ),
});

const AdditionalBooksCardGlyphery = demo({
  value: "additionalBooksCard",
  label: "Additional Books Card",
  name: "AdditionalBooksCard",
  path: "components/product",
  about: "A book on the page of the month’s selections that isn’t one of them.",
  inset: 20,
  rows: [{ pdpId: recordId(2329) }],
  // `WithRecord` calls the function with the loaded product, which the card takes as its
  // `thumbnail`.
  Live: ({ pdpId }) => (
    <WithRecord pdpId={pdpId}>{(pdp) => <AdditionalBooksCard thumbnail={pdp} />}</WithRecord>
  ),
});

export const cards: Section = {
  title: "Cards",
  demos: [AuthorCardGlyphery, TierComparisonCardGlyphery, AdditionalBooksCardGlyphery],
};
