/**
 * The one table of navigators and screens. Route names, full paths and the stacks themselves are derived from
 * it; a screen that is not here cannot be reached. The links to them stand in linkingConfig.ts,
 * their parameters in routeParams.ts.
 */

/** Every navigator with its screens in order. */
export const navigatorScreens = {
  AppStack: [
    "MainTabNavigator",
    "giftConvert",
    "EntryStack",
    "JoinStack",
    "PostJoinStack",
    "GiftRedeemStack",
    "boxPreview",
    "BoxOrderSummary",
    "litMagUpsell",
    "pdp",
    "hatPdp",
    "podcastsEpisode",
    "audioPdp",
    "litMagPdp",
    "swagRewardPdp",
    "RejoinStack",
    "BFFRejoinStack",
    "PostCycleStack",
    "ListenStack",
    "GlypheryStack",
  ],
  MainTabNavigator: [
    "DaRireStack",
    "BestNewBooksStack",
    "AddonsStack",
    "TBRStack",
    "BookshelfStack",
    "AccountStack",
    "SwagShopStack",
    "GiftPurchaseStack",
    "listen",
    "TourlarkStack",
  ],
  DaRireStack: ["darire", "home", "bnb"],
  BestNewBooksStack: ["bestNewBooks"],
  AddonsStack: ["addons", "addonsDetail", "yrvnFinalists", "allMonths", "searchBrowse", "bnb"],
  TBRStack: ["tbr"],
  BookshelfStack: [
    "challenge",
    "ratedBooks",
    "myRating",
    "badgeDetails",
    "badgeDetails2025",
    "booksNotRead",
    "booksNotRead2025",
    "pastVictories",
    "addonsDetail",
  ],
  AccountStack: [
    "accountDetails",
    "membershipDetails",
    "orderHistory",
    "orderHistoryDetail",
    "membershipUpgrade",
    "audiobooksMembershipDetails",
    "raf",
    "loyaltyOverview",
    "relationshipStatus",
    "yrvn",
    "yrvnFinalists",
    "hiw",
    "giftConvert",
    "giftRejoinReview",
    "callToCancel",
    "appSettings",
  ],
  SwagShopStack: ["swagShop", "swagPdp", "sizeChart"],
  GiftPurchaseStack: [
    "gift",
    "giftSelectPlan",
    "giftSelectDeliveryMethod",
    "giftSelectDetail",
    "giftCustomizeGiftCard",
    "giftBillingSummary",
    "giftPurchaseConfirmation",
  ],
  listen: ["listenLanding", "audiobooks", "podcasts", "podcastsDetails"],
  ListenStack: ["listenLanding", "audiobooks", "podcasts", "podcastsDetails"],
  TourlarkStack: ["trlk", "virtualLanding", "trlkDetails"],
  EntryStack: [
    "welcome",
    "entryStart",
    "enterPassword",
    "resetPassword",
    "enterAccountInfo",
    "accountConfirm",
  ],
  JoinStack: ["join", "joinShip", "joinBilling", "joinReview", "HowItWorks", "rejoin"],
  PostJoinStack: [
    "joinConfirm",
    "postJoinSurvey",
    "postJoinSurveyTwo",
    "chooseAvatar",
    "tourlark",
    "audiobooksPref",
    "occupation",
  ],
  GiftRedeemStack: [
    "giftEntryStart",
    "giftEnterPassword",
    "giftEnterAccountInfo",
    "giftEnterCode",
    "giftUserRedeem",
  ],
  RejoinStack: ["rejoin", "ccFailRejoin", "ccFailLitMagRejoin", "postRejoinSurvey"],
  BFFRejoinStack: ["bffRejoinShipping", "bffRejoinBilling", "postTierRejoin", "postBFFRejoin"],
  PostCycleStack: ["postCycleSurvey", "bookFormat", "audiobooksPlatform", "birthdayPopup"],
  GlypheryStack: [
    "landing",
    "typography",
    "surfaces",
    "cards",
    "colors",
    "inputs",
    "buttons",
    "headers",
    "tags",
    "modals",
    "product-components",
    "banners",
    "navigation",
    "book-details",
    "book-line-items",
    "list-items",
    "shared-elements",
    "selectors",
    "dynamic-home",
    "carousels",
    "containers",
    "audiobooks",
    "reading-challenge",
    "bnb",
    "loyalty",
    "data-display",
    "hero",
  ],
} as const;

export type NavigatorName = keyof typeof navigatorScreens;
/** A screen of the root stack. */
export type RootScreen = (typeof navigatorScreens)["AppStack"][number];
export type RouteName = "AppStack" | (typeof navigatorScreens)[NavigatorName][number];

export const isNavigator = (name: string): name is NavigatorName => name in navigatorScreens;

/**
 * The routes below a navigator that lead to a screen, the screen last; none when it is not there.
 * `available` narrows the first step to the screens that the navigator holds at the moment.
 */
export const pathBelow = (
  navigator: string,
  name: string,
  available?: readonly string[],
): RouteName[] | undefined => {
  if (!isNavigator(navigator)) return undefined;
  const all: readonly RouteName[] = navigatorScreens[navigator];
  const screens = available ? all.filter((screen) => available.includes(screen)) : all;
  const own = screens.find((screen) => screen === name);
  if (own) return [own];
  for (const screen of screens) {
    const rest = pathBelow(screen, name);
    if (rest) return [screen, ...rest];
  }
  return undefined;
};
