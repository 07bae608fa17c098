/*
 * Shows the components with which a member picks something: a rating, an answer in a poll or a
 * plan. Three of the demos hand their component straight to Live, so the names of their controls
 * and fixed entries must be the component's own prop names. The plan demo needs a function in
 * between, because two of its flags stand for props that aren't booleans.
 */
import { PollSelector } from "@/ui/components/dynamicHome/PollSelector";
import { OfferPlanSelector } from "@/ui/components/plans/OfferPlanSelector";
import { PriceValueTag } from "@/ui/components/plans/PriceValueTag";
import { RatingGrid } from "@/ui/components/rating/RatingGrid";
import { RatingSelector } from "@/ui/components/rating/RatingSelector";
import { choice, demo, flag, type Section, text } from "../demo";

const ratingPath = "ui/components/reading_challenge/rc2024";
const aboutRatings = "Narrows the member’s ratings and reviews down to one rating.";

const RatingGridGlyphery = demo({
  value: "ratingGrid",
  label: "RatingGrid",
  name: "RatingGrid",
  path: ratingPath,
  about: aboutRatings,
  inset: 16,
  fixed: { action: () => {} },
  Live: RatingGrid,
});

/**
 * The action does nothing, so pressing the selector changes no value here; its active look is set
 * with the "Is Active" flag.
 */
const RatingSelectorGlyphery = demo({
  value: "ratingSelector",
  label: "RatingSelector",
  name: "RatingSelector",
  path: ratingPath,
  about: aboutRatings,
  inset: 16,
  rows: [
    {
      size: choice("Size", ["short", "tall"], "short"),
      icon: choice("Icon", ["loved", "liked", "disliked"], "loved"),
    },
    { isActive: flag("Is Active") },
  ],
  fixed: { action: () => {} },
  Live: RatingSelector,
});

/**
 * Selection and results are separate flags, so all four combinations can be looked at, even those
 * a member would meet only in sequence. The empty selectResponse keeps a press from ticking "Is
 * Selected".
 */
const PollSelectors = demo({
  value: "pollSelectors",
  label: "Poll Selectors",
  name: "PollSelector",
  path: "components/dynamicHome",
  about:
    "An answer in a poll of the home page. The member picks one and submits it, and then sees the results.",
  inset: 20,
  rows: [
    { answer: text("Answer", "Answer") },
    { votePercentage: text("Vote Percentage", "33") },
    { isSelected: flag("Is Selected"), showResult: flag("Show Results") },
  ],
  fixed: { id: 1, selectResponse: () => {} },
  Live: PollSelector,
});

const disclaimer = ["Get your first month for $5 when you claim your offer today."];

const OfferPlanSelectorGlyphery = demo({
  value: "offerPlanSelector",
  label: "Offer Plan Selector",
  name: "OfferPlanSelector",
  path: "ui/components/shared",
  about:
    "A plan with its banner, its price and how often credits come. A renewal date, a tag beside the price, a disclaimer under a rule and a button are optional.",
  inset: 20,
  rows: [
    { topperHed: text("topperHed", "1st month plan") },
    { topperDek: text("topperDek", "Begins") },
    { renewalDate: text("renewalDate", "01/10/2024") },
    { crossedOutPrice: text("crossedOutPrice", "16.99") },
    { pricePerCreditLine: text("pricePerCreditLine", "$5/credit") },
    { planDesc: text("planDesc", "1 credit per month") },
    { cta: text("cta", "Claim offer") },
    { showBanner: flag("Should show banner") },
    { showButton: flag("Should show button") },
    { hasTag: flag("Should show tag", true) },
    { hasDisclaimer: flag("Should show disclaimer", true) },
  ],
  // Both flags are taken out of the spread, since they exist for this demo and not for
  // OfferPlanSelector. With the tag off, tag is false, which React draws as nothing; with the
  // disclaimer off, the prop is undefined. The remaining texts and flags pass through under their
  // own names.
  Live: ({ hasTag, hasDisclaimer, ...plan }) => (
    <OfferPlanSelector
      {...plan}
      bottom={0}
      tag={hasTag && <PriceValueTag title="renewal offer" />}
      disclaimer={hasDisclaimer ? disclaimer : undefined}
    />
  ),
});

export const selectors: Section = {
  title: "Selectors",
  demos: [RatingGridGlyphery, RatingSelectorGlyphery, PollSelectors, OfferPlanSelectorGlyphery],
};
