import type { BannerDefinition, GiftLandingPage, Promo } from "@/types";
import { richText } from "./richText";

const promo = (
  id: number,
  code: string,
  adjustmentType: Promo["adjustmentType"],
  value: number,
  description: string,
) => ({
  id,
  code,
  adjustmentType,
  value,
  description,
  policy: { mustRenew: false },
});

export const promos: Record<string, Promo> = {
  TEN: promo(33, "TEN", "Fixed Price", 9.99, "Your first month for $9.99."),
  HALF: promo(34, "HALF", "Percent Off", 50, "Half off your first month."),
  FIVEOFF: promo(35, "FIVEOFF", "Fixed Off", 5, "$5 off your first month."),
  FRIENDLY: promo(41, "FRIENDLY", "Fixed Price", 5, "Your first month for $5, with love from a friend."),
  FRIENDLYCA: promo(
    42,
    "FRIENDLYCA",
    "Fixed Price",
    9.99,
    "Your first month for $9.99, with love from a friend.",
  ),
};

const banner = (id: number, given: Partial<BannerDefinition>): BannerDefinition => ({
  id,
  priority: null,
  onePath: null,
  excludePaths: [],
  requiredPaths: [],
  validPolicies: [],
  themes: [],
  platform: "Both",
  bffRequired: false,
  countryCode: "US",
  appText: null,
  bannerText: null,
  appLinkPath: null,
  linkPath: null,
  appLinkText: null,
  linkText: null,
  promo: null,
  ...given,
});

/** Offers for those who have yet to join: policies 1 to 3 are prospects and visitors. */
export const banners: BannerDefinition[] = [
  banner(1, {
    priority: 3,
    validPolicies: [1, 2, 3],
    appText: "<p>Your first book for $9.99 with code <strong>%code</strong>.</p>",
    appLinkPath: "join",
    appLinkText: "Join now",
    promo: promos.TEN,
  }),
  banner(2, {
    priority: 5,
    platform: "Web",
    bannerText: "<p>Read with us.</p>",
    linkPath: "/join",
    linkText: "Join",
  }),
];

export const giftPages: GiftLandingPage[] = [
  {
    themeIds: [1],
    headerImage: "gift/gift_landing_header.jpg",
    header: richText("Give a good book. Or twelve."),
    subHead: richText("They choose what speaks to them. You get the credit."),
    ctaPrimary: richText("Give a gift"),
    ctaSecondary: richText("Redeem a gift"),
    planSelectHeader: richText("How many books?"),
    planSelectSubhead: richText("Every gift starts whenever they are ready."),
    benefitsHeader: richText("How it works"),
    benefits: [
      {
        img: "gift/Present_Icon.png",
        header: richText("You pick a plan"),
        subhead: richText("Three, six or twelve books."),
      },
      {
        img: "gift/gift_card.png",
        header: richText("We deliver the news"),
        subhead: richText("By e-mail, on paper or from your hand."),
      },
      {
        img: "gift/gift_book.png",
        header: richText("They start reading"),
        subhead: richText("With a shortlist of the best new books."),
      },
    ],
  },
];
