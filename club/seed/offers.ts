/*
 * Holds what the club advertises: promotion codes, banners and the pages that sell gifts. `promo`
 * and `banner` turn short arguments into full records, and the exported lists are built from them
 * once, when the module loads. `holdsFor` then decides whether a code suits a plan: GIFT20 goes
 * with gift plans, the other codes here with the rest, and prize codes with none.
 */
import type { BannerDefinition, GiftLandingPage, Plan, Promo } from "@/types";
import { isGiftPlan } from "./plans";
import { prizePromos } from "./prizes";
import { richText } from "./richText";

/**
 * What `value` means depends on the type: the price itself for "Fixed Price", a fraction for
 * "Percent Off", so that 0.2 is 20%, and an amount to subtract for "Fixed Off".
 */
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

/**
 * Each key repeats the code inside the record, and the two must match, since `holdsFor` reads the
 * code and not the key. `seed` spreads the prizes' promotions after these, so a prize with the
 * same key would replace one.
 */
export const promos: Record<string, Promo> = {
  TEN: promo(33, "TEN", "Fixed Price", 9.99, "Your first month for $9.99."),
  HALF: promo(34, "HALF", "Percent Off", 0.5, "Half off your first month."),
  FIVEOFF: promo(35, "FIVEOFF", "Fixed Off", 5, "$5 off your first month."),
  GIFT20: promo(36, "GIFT20", "Percent Off", 0.2, "20% off your gift."),
  FRIENDLY: promo(41, "FRIENDLY", "Fixed Price", 5, "Your first month for $5, with love from a friend."),
  FRIENDLYCA: promo(
    42,
    "FRIENDLYCA",
    "Fixed Price",
    9.99,
    "Your first month for $9.99, with love from a friend.",
  ),
};

/** Whether a promotion lowers the price of a plan: gifts have their own, and prizes lower none. */
export const holdsFor = ({ code = "" }: Promo, plan: Plan) =>
  !(code in prizePromos) && isGiftPlan(plan) === (code === "GIFT20");

/** For prospects and visitors, who are policies 1 to 3. Without it, they would find no way to join. */
const joinBanner = (id: number, countryCode: string) =>
  banner(id, {
    priority: 3,
    validPolicies: [1, 2, 3],
    countryCode,
    appText: "<p>Your first book for $9.99 with code <strong>%code</strong>.</p>",
    appLinkPath: "join",
    appLinkText: "Join now",
    promo: promos.TEN,
  });

/**
 * Lists each id that `policy` gives out, so members see it as well as visitors.
 */
const giftBanner = (id: number, countryCode: string) =>
  banner(id, {
    priority: 1,
    onePath: "addons",
    validPolicies: [1, 2, 3, 5, 6, 9],
    countryCode,
    appText: "<p>Somebody you know needs a good book.</p>",
    appLinkPath: "gift",
    appLinkText: "Give a gift",
  });

/**
 * Has to stay above `banners`, which calls it while the module loads. The two helpers before it
 * may stand earlier because they run no sooner than that list does. Texts and links come in two
 * sets, one with the `app` prefix and one without, and whatever a banner leaves out stays null.
 */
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

/**
 * A banner holds a single country, so those meant for both countries appear twice under ids of
 * their own. The web banner names no country and gets "US" by default.
 */
export const banners: BannerDefinition[] = [
  joinBanner(1, "US"),
  joinBanner(5, "CA"),
  banner(2, {
    priority: 5,
    platform: "Web",
    bannerText: "<p>Read with us.</p>",
    linkPath: "/join",
    linkText: "Join",
  }),
  giftBanner(3, "US"),
  giftBanner(4, "CA"),
];

/**
 * The base for the winter page too, which replaces the theme, the picture and the two headings and
 * shares the rest, `benefits` included. A change to that list shows on both pages.
 */
const giftPage: GiftLandingPage = {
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
};

/** One for each theme: the club dresses up at the end of the year. */
export const giftPages: GiftLandingPage[] = [
  giftPage,
  {
    ...giftPage,
    themeIds: [4],
    headerImage: "gift/gift_landing_header_winter.jpg",
    header: richText("The long nights are for reading."),
    subHead: richText("Give them a book for each of those nights. Or three."),
  },
];
