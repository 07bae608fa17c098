import type { NavigatorName, RouteName } from "@/navigation/routes";
import type { BoxItem, CategoryFilter, PdpRouteParams, PodcastLibraryItem, Policy, RichText } from "@/types";
import type { AppHeaderParams } from "@/ui/elements/navigation/AppHeaderNavigation";

type Id = string | number;
type Selections = { merchType?: CategoryFilter };
/** The whole record from a list, the number alone from a link. */
type Episode = Partial<PodcastLibraryItem> & { podcastType?: string; episodeId?: Id };
/** `yrvnVote` is called once the member has joined. */
type Joining = { yrvnVote?: () => void };
type Rejoin = { showHeader?: boolean; previousRouteState?: string };

interface CategoryParams {
  /** The url of the category. */
  groupId?: string;
  groupType?: "category" | "genre" | "readicone";
}

/** A Readicon is found by its name in the category "browse-menu". */
interface AddonsDetailParams extends CategoryParams {
  detailData?: { detailName: string; detailImg: string };
  pageTitle?: string;
}

/** What a route takes besides the parameters that every screen has: one line for each. */
interface RouteParams {
  accountDetails: { account?: string };
  addonsDetail: AddonsDetailParams;
  addons: { fromEmptyState?: boolean };
  allMonths: CategoryParams;
  audioPdp: PdpRouteParams;
  audiobooksMembershipDetails: { previousRouteState?: string };
  badgeDetails: { badgeName?: string };
  badgeDetails2025: { badgeName?: string };
  bestNewBooks: Selections;
  bffRejoinShipping: Rejoin & { originalPath?: string };
  bnb: Selections;
  bookFormat: { showThirdSurvey?: boolean };
  boxPreview: { modalType?: string; modalMessage?: RichText };
  ccFailLitMagRejoin: Rejoin & { useDefaultPayment?: boolean };
  ccFailRejoin: Rejoin;
  darire: Selections;
  giftEnterCode: { fromAccount?: boolean };
  hatPdp: { itemId?: Id };
  home: Selections;
  join: Joining;
  joinBilling: Joining;
  joinReview: Joining;
  joinShip: Joining;
  litMagPdp: PdpRouteParams;
  membershipDetails: { previousRouteState?: string };
  myRating: { pdpId?: Id };
  pdp: PdpRouteParams;
  podcasts: { podcastType?: string };
  podcastsDetails: Episode;
  podcastsEpisode: Episode;
  postBFFRejoin: { hasSelection?: boolean };
  postTierRejoin: { hasSelection?: boolean };
  /** The standing before the rejoin, and the book that it has shipped. */
  postRejoinSurvey: { policy?: Policy; shippedBook?: BoxItem };
  rejoin: Rejoin;
  resetPassword: { token?: string };
  swagPdp: { itemId?: Id };
  swagRewardPdp: { itemId?: Id; promoCode?: string };
  trlkDetails: Episode;
  yrvnFinalists: CategoryParams;
}

type ScreenParams = AppHeaderParams & {
  /** Fades the screen in, in place of the slide. */
  transition?: "fadeIn";
  /** "true" from the menu, for a page that then begins at its top. */
  scrollItUp?: "true" | "false";
};

/** A screen inside a navigator, with its own parameters. */
type Inside = { [Name in RouteName]: { screen: Name; params?: ParamsOf<Name> } }[RouteName];

/** What a caller may give to a route. */
export type ParamsOf<Name extends RouteName> = Name extends NavigatorName
  ? Inside | { screen: RouteName; params?: ScreenParams }
  : Name extends keyof RouteParams
    ? RouteParams[Name] & ScreenParams
    : ScreenParams;
