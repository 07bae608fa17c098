/*
 * Builds the "Loyalty" section: a status bar set by a number of boxes, and a status card set by a
 * tier. The bar takes the number as a prop, while the card reads the account from context, so its
 * demo wraps it in a provider with a sample member. Both rely on the account service for the
 * tiers.
 */
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { boxesTo, hasReached } from "@/services/account/tiers";
import { RelationshipStatusBar } from "@/ui/components/loyalty/RelationshipStatusBar";
import { StatusCard } from "@/ui/components/loyalty/StatusCard";
import { choice, demo, type Section } from "../demo";

/**
 * Asks for BFF before Friend, because the first tier reached is the one returned.
 */
const tierOf = (boxes: number) => {
  if (hasReached("BFF", boxes)) return "BFF";
  return hasReached("Friend", boxes) ? "Friend" : "New Member";
};
/**
 * Gives the counts 0 to 12 as pairs of label and value, so the bar gets the number and not the
 * label.
 */
const boxCounts = Array.from({ length: 13 }, (_, boxes) => [`${boxes} - ${tierOf(boxes)}`, boxes] as const);

const RelationshipStatusBarGlyphery = demo({
  value: "relationshipStatusBar",
  label: "Relationship Status Bar",
  name: "RelationshipStatusBar",
  path: "/loyalty",
  about: "How far a member’s relationship with the club has come. The status card holds this bar.",
  inset: 20,
  rows: [{ boxesShipped: choice("Boxes Shipped - Loyalty Tier", boxCounts, 0) }],
  Live: RelationshipStatusBar,
});

/**
 * Pairs each tier with a box count, so that the sample member's tier and boxes agree; a New Member
 * has 0.
 */
const boxesOf = { "New Member": 0, ...boxesTo };
type Tier = keyof typeof boxesOf;

/** As much of an account as the status card reads. */
const memberOf = (loyaltyTier: Tier) =>
  ({
    account: {
      loyaltyStats: { loyaltyTier, boxes: boxesOf[loyaltyTier] },
      enrollCycle: { startDate: "2022-01-01T05:00:00.000Z" },
    },
  }) as AccountContextValue;

const RelationshipStatusCardGlyphery = demo({
  value: "relationshipStatusCard",
  label: "Relationship Status Card",
  name: "StatusCard",
  path: "/loyalty",
  about:
    "The level of a member’s relationship with the club: a header, the relationship status bar, and the year in which the member enrolled.",
  inset: 20,
  rows: [{ tier: choice("Loyalty Tier", ["New Member", "Friend", "BFF"], "New Member") }],
  Live: ({ tier }) => (
    <AccountContext.Provider value={memberOf(tier)}>
      <StatusCard />
    </AccountContext.Provider>
  ),
});

export const loyalty: Section = {
  title: "Loyalty",
  hasBlank: true,
  first: "",
  demos: [RelationshipStatusBarGlyphery, RelationshipStatusCardGlyphery],
};
