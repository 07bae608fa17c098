import type { Address } from "./account";
import type { RichText } from "./richText";

export type ProductType = "book" | "audiobook" | "litMag" | "swag" | "insert" | "upsell" | "rcReward";

export interface BoxProduct {
  id: number;
  title?: string;
  img?: string;
  authors?: string[];
  productType?: ProductType;
  price?: number | null;
  cadPrice?: number | null;
  bffPrice?: number | null;
  cadBffPrice?: number | null;
  isRCReward?: boolean;
  attributes?: Record<string, { value?: string }>;
  url?: string;
  isPreorder?: boolean;
  isReorder?: boolean;
  isWIGIG?: boolean;
  slowLane?: unknown;
  backorderStatus?: string;
}

export interface BoxItem {
  product: BoxProduct;
  price?: number;
  couponPrice?: number | null;
  cadCouponPrice?: number | null;
  isSelection?: boolean;
  isAddon?: boolean;
  isUpsell?: boolean;
  isSwag?: boolean;
  isFreeYrvn?: boolean;
  isPromo?: boolean;
  /** Tested for presence only. */
  rcReward?: unknown;
  isLitMag?: boolean;
  isEnrollmentLitMag?: boolean;
  isSubscriptionLitMag?: boolean;
  isInsert?: boolean;
  creditApplied?: boolean;
  useCoupon?: boolean;
  doNotApplyCredit?: boolean;
}

export interface BoxChargeLine {
  amount: number;
  resourceType?: string;
}

/** A failed add before any box was loaded leaves a record that holds only `error`: every list may be absent. */
export interface BoxRecord {
  id?: number;
  items?: BoxItem[];
  books?: BoxItem[];
  lines?: BoxChargeLine[];
  total?: number;
  parsedHardcoverPreorderMessage?: RichText | null;
  countryCode?: string;
  error?: string | null;
}

export interface QuoteLine {
  description?: string;
  /** Preformatted, with its dollar sign. */
  price?: string;
  /** The tooltip of a fee line. */
  info?: string;
  /** The discounted first charge of the "subscription" line. */
  discountPrice?: string;
  /** The promotion of the "promo" line. */
  code?: string;
}

export interface QuoteLines {
  products?: QuoteLine;
  subscription?: QuoteLine;
  promo?: QuoteLine;
  subtotal?: QuoteLine;
  additionalFees?: QuoteLine[];
  shipping?: QuoteLine;
  tax?: QuoteLine;
  total?: QuoteLine;
  [key: string]: QuoteLine | QuoteLine[] | undefined;
}

export interface Quote {
  lines: QuoteLines;
}

export interface ResourceWindow {
  hed?: string;
  from?: string;
  to?: string;
}

export interface ShippingStage {
  actionDate?: string;
  messageHeader?: string;
  message?: string;
  resourceWindow?: ResourceWindow | null;
}

export interface AdditionalFee {
  feeName: string;
  information?: string;
  /** Some fees arrive as text. */
  amount: number | string;
}

export interface ShippingStatus {
  currentStatus?: string | null;
  header?: string;
  subHead?: string;
  showShippingWindow?: boolean;
  /** Keyed by the stage's name in lower case, blanks included. */
  statusHistory?: Record<string, ShippingStage | undefined>;
  shippingAddress?: Address;
  showTrackLink?: boolean;
  trackingNumber?: string;
  trackingLink?: string;
  date?: string;
  orderDetail?: {
    orderId?: number | string;
    transactionDate?: string;
    payment?: { id?: number; type?: string; method?: { cardType?: string; last4?: string } } | null;
    summary?: { subtotal?: number; tax?: number; total?: number };
    additionalFees?: AdditionalFee[];
  };
}

export interface ShippingStatusAnswer {
  status?: ShippingStatus | null;
}

export type PromoAdjustmentType = "Fixed Price" | "Percent Off" | "Fixed Off";

export interface Promo {
  id?: number;
  code?: string;
  value?: number;
  adjustmentType?: PromoAdjustmentType;
  description?: string;
  policy?: { mustRenew?: boolean } | null;
  /** Set on the device only: the message of the last failed promotion read. */
  error?: string | null;
}

export interface BannerDefinition {
  id: number;
  /** Lower comes first. */
  priority?: number | null;
  onePath?: string | null;
  excludePaths?: string[];
  requiredPaths?: string[];
  validPolicies?: number[];
  themes?: number[];
  platform?: string;
  bffRequired?: boolean;
  countryCode?: string | null;
  appText?: string | null;
  bannerText?: string | null;
  appLinkPath?: string | null;
  linkPath?: string | null;
  appLinkText?: string | null;
  linkText?: string | null;
  promo?: Promo | null;
}
