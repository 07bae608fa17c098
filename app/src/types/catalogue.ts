import type { LoyaltyTier } from "./account";
import type { ProductType } from "./box";
import type { HtmlNode, StyledText } from "./richText";

export type PdpProductType = ProductType;

/** The state of one request in the request queue, with its response. */
export interface RequestEntry<T> {
  pending: boolean;
  error?: unknown;
  data: T | null;
}

export interface Badge {
  position?: number;
  /** The kind of badge, which picks its colour. */
  type: string;
  name?: string;
  displayName?: string;
  value?: unknown;
  tooltip?: string | HtmlNode | null;
}

export type PdpBadge = Badge;

export interface ProductAttributes {
  country?: { value?: string };
  [name: string]: { value?: string } | undefined;
}

export interface PdpProduct {
  /** The id that box commands take. The page's own id is `pdpId`. */
  productId: number;
  img?: string;
  realifiedImg?: string | null;
  isInStock?: boolean;
  hasCaLicense?: boolean;
  limitedEditionMessage?: string | null;
  attributes?: ProductAttributes;
}

/** A cover in the form that jackets take. */
export interface CoverImage {
  img?: string;
  attributes?: ProductAttributes;
  isInStock?: boolean;
}

export interface DelayedDeliveryMessage {
  memberMessage?: StyledText;
  nonMemberMessage?: StyledText;
  postOrderMessage?: StyledText;
  isReactified?: boolean;
}

export interface PdpAudiobook {
  /** The id of the digital asset, not of the page. */
  id: number;
  pdpId?: number;
  title?: string;
  pubdate?: string;
  hasFuturePubDate?: boolean;
  /** Seconds. */
  runTime?: number;
  fileSize?: number;
  coverImage?: string;
  narrators?: string[];
  fileName?: string;
  backgroundImg?: string;
  animationJson?: string;
  preview?: string;
  isAudioBookSelection?: boolean;
  isFreeAudiobook?: boolean;
  delayedDeliveryMessage?: DelayedDeliveryMessage | null;
}

export interface PdpJudge {
  id?: number;
  img?: string;
  name?: string;
  role?: HtmlNode[];
  website?: string;
}

export interface PdpInformer {
  img: string;
  name: string;
}

export interface PdpLinkedFormat {
  pdpId: number;
  url?: string;
  attributes?: { pdpType?: "book" | "hardcover" | "audiobook" };
}

export interface PdpCarouselItem {
  pdpId: number;
  url?: string;
  images?: CoverImage[];
  caption?: string;
  /** Spelled with a capital "L" by the server, unlike `hasCaLicense` of a product. */
  hasCALicense?: boolean;
}

export interface PdpCarousel {
  name?: string;
  pdps: PdpCarouselItem[];
}

export type RatingsDistribution = Partial<Record<BookRating, number>>;

/** The record of a product page, whole or in its trimmed list form. Its copy is converted on arrival. */
export interface Pdp {
  pdpId: number;
  /** In lists only: higher for what was added later. */
  id?: number;
  title?: string;
  url?: string;
  productType?: PdpProductType;
  isSelection?: boolean;
  isSwag?: boolean;
  mainGenre?: string;
  monthYear?: string;
  authors?: string[];
  badges?: PdpBadge[];
  products?: PdpProduct[];
  audiobook?: PdpAudiobook | null;
  bookPdps?: PdpLinkedFormat[];
  carousel?: PdpCarousel | null;
  abstract?: StyledText;
  description?: StyledText;
  synopsis?: StyledText;
  preview?: StyledText;
  previewHeadline?: StyledText;
  previewSubhead?: StyledText;
  previewTeaser?: StyledText;
  judgeBlurb?: StyledText;
  featuredImgTxt?: StyledText;
  judge?: PdpJudge | null;
  judgeRole?: StyledText;
  informers?: PdpInformer[];
  literaryIndicator?: { value?: string } | null;
  contentWarning?: { type?: string; value?: string } | null;
  ratingsDistribution?: RatingsDistribution;
  couponPrice?: number | null;
  cadCouponPrice?: number | null;
  blockPurchase?: boolean;
  tessaronSuppress?: boolean;
  rdvnEarlyExclusiveReleaseDate?: string | null;
  isReactified?: boolean;
  productCycleId?: number;
  featuredCycleId?: number;
  abstractText?: string;
  featuredImg?: string;
  lovedPercentage?: number;
  /** Added to the entries of a category's product list. */
  isFeatured?: boolean;
}

export interface PdpRouteParams {
  itemId: number | string;
  pageTitle?: string;
  origin?: string;
  isSelection?: boolean;
  showAudioBook?: boolean;
  refreshToken?: string;
  hideMessage?: boolean;
}

export type CategoryFilter = "hardcovers" | "audiobooks";

export interface Category {
  name: string;
  url: string;
  /** "Category" when `children` are category names, anything else when they are product ids. */
  childType: string;
  children: (number | string)[] | null;
  /** By the child's position. */
  featured?: (boolean | null)[];
  copy?: string;
  /** "largeCover" shows the category as a tray, anything else as a grid. */
  style?: string;
  /** Replaces the category's usual link "View all". `appPath` is the name of a route. */
  viewAll?: { appPath?: string; text?: string };
}

/** A mood to read by, with the ids of its books. */
export interface Readicon {
  name: string;
  /** The name of its picture. */
  img: string;
  children: number[];
}

/** The children of the category "browse-menu". */
export interface ReadiconGroup {
  name: string;
  children: Readicon[];
}

export interface SwagVariant {
  id: number;
  attributes?: Record<string, { value?: string }>;
  isInStock?: boolean;
  price?: number;
  cadPrice?: number;
  bffPrice?: number | null;
  cadBffPrice?: number | null;
}

export interface SwagProduct {
  name?: string;
  featuredImg?: string;
  /** Picture names. */
  images?: string[];
  products?: SwagVariant[] | null;
  description?: string;
  abstract?: string;
}

export interface SearchResults {
  /** Names of categories. */
  genre: string[];
  /** Ids of product pages, the best match first. */
  pdp: number[];
}

export interface WishlistUpdate {
  /** "ratedDelete": removed because the member rated the book after opening the rating from the list. */
  type: "add" | "delete" | "ratedDelete";
  id: number | string;
}

export type BookRating = "loved" | "liked" | "disliked" | "didn't read";
export type ReviewFilter = "loved" | "liked" | "disliked" | "all";

/** Named as the server sends it. */
export interface MemberReview {
  first_name?: string;
  last_name?: string;
  loyalty_tier?: LoyaltyTier;
  rating: BookRating;
  city?: string;
  state?: string;
  review?: string | null;
}
