import type { useAppNavigation } from "@/navigation/useAppNavigation";
import { boxesTo } from "@/services/account/tiers";
import { logEvent } from "@/services/analytics/analyticsService";
import { settings } from "@/settings";
import type { Account, LoyaltyTier } from "@/types";
import type { ComparisonRow } from "@/ui/components/loyalty/TierComparisonCard";
import { Link } from "@/ui/elements/navigation/Link";
import { writeToClub } from "./contact";

type Navigate = ReturnType<typeof useAppNavigation>["navigate"];

const rows = (tier: LoyaltyTier, ...benefits: string[]): ComparisonRow[] =>
  benefits.map((benefit) => ({ benefit, tier }));

/** Canada has one price for everybody, so its tables leave out the rows about discounts. */
export const TIER_COMPARISON_DATA_CA = [
  ...rows("Friend", "Ship up to 5 books each month", "Cast your vote for Yearvane"),
  ...rows(
    "BFF",
    "Get a free tote bag",
    "Enjoy a free birthday book credit",
    "Choose a free YRVN book each year",
    "Call the BFF hotline for priority service",
  ),
];
export const TIER_COMPARISON_DATA = [...rows("Friend", "Save $5 on add-ons"), ...TIER_COMPARISON_DATA_CA];

const newMemberCard = (screen: number, dek: string) => ({
  img: `Relationship/NewMember/screen_${screen}.png`,
  dek,
});
const somethingExtra = newMemberCard(4, "And a little something extra...");

export const _NEW_MEMBER_CARDS_DATA = [
  newMemberCard(1, "Lower priced add-ons"),
  newMemberCard(2, "Up to 5 books per box"),
  newMemberCard(3, "A vote for Yearvane"),
  somethingExtra,
];
export const _NEW_MEMBER_CARDS_DATA_CA = [
  newMemberCard(2, "Ship up to 5 books per month!"),
  newMemberCard(3, "Vote for Yearvane!"),
  somethingExtra,
];

const friendBlocks = [
  { hed: "Lower priced add-ons", dek: "You save $5 on each one." },
  { hed: "A roomier box", dek: "Add up to 5 books each month." },
  {
    hed: "Even More Choices",
    dek: "Enjoy member favorites in addition to our monthly selections.",
  },
  { hed: "Vote for Yearvane", dek: "You help decide who wins the Plumet." },
];

export const _FRIEND_BENEFITS_DATA = {
  hed: "Now that we’re Friends, enjoy all the benefits.",
  badge: "Relationship/BrandRefresh/logo_friend_small.svg",
  blocks: friendBlocks,
  blocksCA: friendBlocks.slice(1),
  footerURI: "Relationship/Friend/perk_screen.png",
};

const writeAsBff = () => {
  logEvent("clicked_relationship_status_email_link");
  writeToClub();
};

const contact = (
  <>
    Email us at{" "}
    <Link mod="p1Alt" onPress={writeAsBff}>
      {settings.bffEmail}
    </Link>{" "}
    or give us a call at {settings.bffHotline.shown}.
  </>
);

export const _BFF_BENEFITS_DATA = {
  hed: "You get extra benefits, BFF.",
  badge: "Relationship/BrandRefresh/logo_bff_small.svg",
  blocks: [
    {
      hed: "Exclusive tote bag",
      dek: "It’s equipped with a book pocket, and known to elicit compliments.",
    },
    { hed: "Free birthday book", dek: "Get a free book credit during your birthday month." },
    {
      hed: "Yearvane finalist",
      dek: "During YRVN season, get the finalist of your choice for free.",
    },
    { hed: "Private member services line", dek: contact },
  ],
};

export const _MEMEBER_FOOTER_BLOCK = {
  friendCopy: { dek: `Ship ${boxesTo.BFF} boxes to become a BFF and get even better benefits.` },
  bffCopy: { dek: "Enjoy all the benefits of being a Friend, plus even more as a BFF." },
};

export const _NON_MEMBER_HERO_DATA = {
  hed: "What’s our Relationship Status?",
  bgImage: "Relationship/BrandRefresh/Imagehero_mobile.png",
  knockOutText: true,
};

const seeBooks = (navigate: Navigate) => void navigate("BestNewBooksStack", { screen: "bestNewBooks" });

export const _NON_MEMBER_PAGE_DATA = (navigate: Navigate) => ({
  badge: "Relationship/BrandRefresh/logo_pre_friend_small.svg",
  hed: "The more you read, the more we reward.",
  cta: {
    text: "See the books",
    action: () => {
      logEvent("clicked_relationship_status_tier_comparison_card_cta_see_the_books");
      seeBooks(navigate);
    },
  },
});

/** What the comparison of the tiers offers a member to do. */
export const getTierComparisonCardCTA = (account: Account | undefined, navigate: Navigate) => {
  const { type, subType } = account?.policy ?? {};
  if (subType === "CC Fail") {
    return {
      text: "Update your card",
      action: () => void navigate("RejoinStack", { screen: "ccFailRejoin", params: { showHeader: true } }),
    };
  }
  if (type === "Rejoin") {
    return {
      text: subType === "Pause" ? "Resume" : "Rejoin",
      action: () => void navigate("RejoinStack", { screen: "rejoin" }),
    };
  }
  return { text: "See the books", action: () => seeBooks(navigate) };
};
