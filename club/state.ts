import type {
  Account,
  AccountMessage,
  AccountStatus,
  Address,
  AppFeature,
  BannerDefinition,
  BoxRecord,
  BoxStatusMessage,
  Category,
  CoverImage,
  CreditCommitHistory,
  Cycle,
  GiftLandingPage,
  HtmlNode,
  OrderHistory,
  Pdp,
  PdpAudiobook,
  Plan,
  PlanSet,
  Promo,
  RafSkipRenewalOfferContent,
  ReadiconGroup,
  ReadingChallenge,
  Referral,
  ShippingStatus,
  StoreSettings,
  Survey,
  SwagProduct,
} from "@/types";
import type { homepage } from "./seed/homepage";
import type { episodes } from "./seed/podcasts";

export interface BookshelfEntry {
  pdpId: number;
  pdpTitle: string;
  pdpAuthors: string;
  bookType: "book" | "audiobook";
  images: CoverImage[];
  rating?: string;
  review?: string;
  /** Absent for books that the member has added. */
  shipDate?: string;
  /** The ids of the badges that the book counts for. */
  rcEligible: number[];
}

export interface Card {
  brand: string;
  last4: string;
  postalCode?: string;
  /** The bank refuses every charge. */
  isRefused?: boolean;
}

/** A membership that the member has bought as a gift. */
export interface GiftOrder {
  code: string;
  /** Without the sign of its currency. */
  price: number;
  currencyCode: string;
  gift: Record<string, unknown>;
}

/** One account with all that belongs to it. */
export interface Member {
  account: Account;
  password: string | null;
  address: Address | null;
  card: Card | null;
  box: BoxRecord;
  history: OrderHistory;
  /** Every box that has left, by its id. */
  shippedBoxes: Record<string, BoxRecord>;
  /** Where each month's box stands, by cycle id. */
  shipping: Record<string, ShippingStatus>;
  messages: AccountMessage[];
  /** Friends who have joined. Those who are only invited are in `invitations`. */
  referrals: Referral[];
  invitations: string[];
  hasEarnedRafSkipRenewalOffer: boolean;
  /** The answer to the offer of a free issue; null before one is given. */
  wantsMagazineSample: boolean | null;
  /** When the magazine's subscription renews. */
  litMagRenewalDate: string | null;
  creditCommitHistory: CreditCommitHistory;
  giftOrders: GiftOrder[];
  wishlist: number[];
  /** Books that the member would like to have in Canada, or as an audiobook. */
  requestedBooks: number[];
  bookshelf: BookshelfEntry[];
  readingChallenge: ReadingChallenge;
  /** Digital asset ids of bought audiobooks, the newest first. */
  audiobooks: number[];
  playedEpisodes: number[];
  /** The latest answer to each survey, by its id. */
  surveyAnswers: Record<string, unknown>;
  /** The ranked picks for the award, by year. */
  votes: Record<string, { pdpId: number; voteRank: number }[]>;
  /** What the member said on the home feed: by poll, by prompt and by card. */
  pollAnswers: Record<string, number>;
  promptAnswers: Record<string, { response: string }[]>;
  reactions: Record<string, number[]>;
  /** Names of the documents that the member has not accepted yet. */
  legalDocuments: string[];
  status: AccountStatus;
  renewalDate: string | null;
  effectiveDate: string | null;
  isDeletionAsked: boolean;
}

/** Copy that travels as parsed HTML and that the app turns into styled text. */
type Copy =
  | "abstract"
  | "description"
  | "synopsis"
  | "preview"
  | "previewHeadline"
  | "previewSubhead"
  | "previewTeaser"
  | "judgeBlurb"
  | "featuredImgTxt";

/** A product page as the club keeps it, with the prices that only the box needs. */
export type Product = Omit<Pdp, Copy | "judgeRole" | "isReactified" | "audiobook"> & {
  [Field in Copy]?: HtmlNode[];
} & {
  audiobook?:
    | (Omit<PdpAudiobook, "delayedDeliveryMessage"> & {
        delayedDeliveryMessage?: Record<
          "memberMessage" | "nonMemberMessage" | "postOrderMessage",
          HtmlNode[]
        > | null;
      })
    | null;
} & { price: number; cadPrice: number; bffPrice?: number | null; cadBffPrice?: number | null };

export type Shelf = Omit<Category, "children"> & { children: (number | string | ReadiconGroup)[] };

export interface Experiment {
  id: number;
  type: string;
  expKey: number;
  buckets: { low: number; high: number; variant: number }[];
}

export interface ClubState {
  /** A day such as "2025-06-10" that the club takes for today; null follows the clock. */
  today: string | null;
  catalogueSize: number;
  /** The club's settings by name. */
  store: StoreSettings;
  /** Where the app sends its event log, and how often. */
  analytics: Record<string, number | string>;
  paymentProcessor: string;
  cycles: Cycle[];
  plans: Plan[];
  /** By id or name. */
  planSets: Record<string, PlanSet>;
  /** By the id of the product page. */
  products: Record<string, Product>;
  /** What the shop sells, by the id of its page. */
  goods: Record<string, SwagProduct>;
  /** By address, such as "current-features". */
  categories: Record<string, Shelf>;
  appFeatures: AppFeature[];
  experiments: Experiment[];
  banners: BannerDefinition[];
  /** By code. */
  promos: Record<string, Promo>;
  /** Plan ids by unused gift code. */
  gifts: Record<string, number>;
  redeemedGifts: string[];
  giftPages: GiftLandingPage[];
  rafContent: RafSkipRenewalOfferContent["rafContent"];
  surveys: Record<string, Survey>;
  homepage: ReturnType<typeof homepage>;
  /** How fast audiobooks are handed out, so that a download can be watched; null sends them at once. */
  downloadBytesPerSecond: number | null;
  /** Of both podcasts, the oldest first. */
  episodes: ReturnType<typeof episodes>;
  messages: {
    box: Record<"open" | "shipped" | "skipped" | "listening", BoxStatusMessage>;
    /** By product id. */
    products: Record<string, HtmlNode[]>;
  };
  /** By id. */
  accounts: Record<string, Member>;
  /** The account id of every sign-in token and session cookie. */
  sessions: Record<string, number>;
  /** The e-mail address of every reset link that still works, by its token. */
  passwordResets: Record<string, string>;
}
