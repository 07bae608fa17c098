import type { LinkingOptions, ParamListBase } from "@react-navigation/native";

/**
 * Where each link leads. The most specific path wins; letter case counts. Product pages exist in the root stack only,
 * so the product paths below a tab's path are aliases of theirs.
 */
export const linkingConfig = {
  screens: {
    AppStack: {
      screens: {
        boxPreview: "my-box",
        pdp: {
          path: "book/:itemId",
          alias: ["all-books/:itemId", "bnb/book/:itemId", "tbr/book/:itemId", "account/:itemId"],
        },
        audioPdp: { path: "audiobook/:itemId", alias: ["bnb/audiobook/:itemId"] },
        litMagPdp: "quillet",
        hatPdp: "merchery/:itemId",
        litMagUpsell: "lit-mag-upsell",
        podcastsEpisode: "podcastsEpisode/:podcastType",
        BFFRejoinStack: { screens: { bffRejoinShipping: "bff1/:originalPath?" } },
        RejoinStack: { screens: { ccFailLitMagRejoin: "quillet-CCfix" } },
        EntryStack: { screens: { resetPassword: "reset-password" } },
        MainTabNavigator: {
          screens: {
            AddonsStack: {
              screens: {
                addons: "all-books",
                yrvnFinalists: "about-selections/yrvn-finalists",
                allMonths: "about-selections/past-months",
              },
            },
            listen: {
              screens: {
                listenLanding: "listen",
                audiobooks: "library",
                podcasts: "podcasts/:podcastType",
                podcastsDetails: "podcast/:podcastType",
              },
            },
            DaRireStack: { screens: { darire: "the-best-new-books", home: "home", bnb: "bnb" } },
            BestNewBooksStack: { screens: { bestNewBooks: "user-best-new-books" } },
            TBRStack: { screens: { tbr: "tbr" } },
            BookshelfStack: {
              screens: {
                ratedBooks: "rated-books",
                challenge: "bookshelf",
                myRating: "bookshelf/my-rating/:pdpId",
              },
            },
            TourlarkStack: { screens: { trlk: "TRLK", trlkDetails: "TRLK/:episodeId" } },
            SwagShopStack: {
              screens: { swagShop: "merchery", sizeChart: "swag/size-chart", swagPdp: "swag/:itemId" },
            },
            AccountStack: {
              screens: {
                audiobooksMembershipDetails: "my-account/my-membership",
                accountDetails: "my-account/:account?",
                raf: "refer-a-friend",
                loyaltyOverview: "bff-rewards",
                relationshipStatus: "relationship-status",
                giftConvert: "gift-convert",
                yrvnFinalists: "yrvn-finalists",
                yrvn: "best-of-yearvane",
                hiw: "how-it-works",
              },
            },
          },
        },
      },
    },
  },
} as NonNullable<LinkingOptions<ParamListBase>["config"]>;
