import type { FeatureName } from "./featureName";
import type { HtmlNode, RichText } from "./richText";

export interface Cycle {
  id: number;
  label: string;
  /** Shown in UTC. */
  startDate: string;
  description?: string;
}

export interface Plan {
  id: number;
  name: string;
  cycles: number;
  credits: number;
  price: number;
  cadPrice?: number;
  futureRenewalPlanPrice?: number;
  cadFutureRenewalPlanPrice?: number;
  mustRenew?: boolean;
  creditFloor?: number;
  renewalPlanId?: number;
  description?: string;
}

export interface PlanSet {
  id?: number;
  tracks: { all?: Plan[]; 1?: Plan[]; [track: string]: Plan[] | undefined } | null;
}

export interface AccountPlan {
  plan: Plan;
  renewalDate?: string;
}

export interface AccountPlans {
  nextPlan?: AccountPlan | null;
  nextNextPlan?: AccountPlan | null;
}

export interface Theme {
  id: number;
  giftStyle?: string;
}

/** Prices of the one-month plan by country; a price is absent when the club offers no such plan. */
export interface DefaultMonthlyPrices {
  US?: number;
  CA?: number;
}

/** The app passes the tranche and the refer-a-friend promotions on without reading them. */
export type Tranche = Record<string, unknown>;
export type RafPromo = unknown;

/** The club's settings. A request for some fields by name gets only those. */
export interface StoreSettings {
  pickingPeriodOpen?: boolean;
  maintenance?: boolean;
  emergency?: boolean;
  currentCycle?: Cycle;
  flexPercent?: number;
  theme?: Theme;
  themeCA?: Theme;
  leadPolicy?: { planSet: { id: number } };
  visitorPolicy?: { planSet: { id: number } };
  trancheId?: number;
  litMagPdpId?: number;
  rafPromo?: RafPromo;
  rafPromoCA?: RafPromo;
}

export interface AccountNotice {
  /** The kind of notice, such as "Deprecation" or "Cancelled". */
  origin: string;
  hed?: HtmlNode[];
  dek?: HtmlNode[];
  iconType?: string;
  linkText?: string;
  link?: string;
}

export type AccountStatus = "OK" | AccountNotice;

export interface BoxStatusMessage {
  hed?: HtmlNode[];
  dek?: HtmlNode[];
}

export interface GiftBenefit {
  img: string;
  header: RichText;
  subhead?: RichText;
}

export interface GiftLandingPage {
  themeIds: number[] | null;
  headerImage?: string;
  header?: RichText;
  subHead?: RichText;
  ctaPrimary?: RichText;
  ctaSecondary?: RichText;
  planSelectHeader?: RichText;
  planSelectSubhead?: RichText;
  benefitsHeader?: RichText;
  benefitsSubhead?: RichText;
  benefits?: GiftBenefit[] | null;
}

export interface AppFeature {
  feature: FeatureName;
  /** "Active", "Phase1" to "Phase3" are on, "Beta" is on for eligible members, anything else is off. */
  status?: string;
  ios?: boolean;
  android?: boolean;
  /** "All" or one country code. */
  population?: string;
  isBetaEligible?: boolean;
}

export type AppMode = "all-systems-go" | "site-emergency" | "site-maintenance" | "app-notice";

/** The latest reachability report; every field is absent before the first one. */
export interface ConnectionStatus {
  type?: string;
  isConnected?: boolean | null;
  isInternetReachable?: boolean | null;
  details?: unknown;
}

export interface RafSkipRenewalOfferContent {
  hasEarnedRafSkipRenewalOffer: boolean;
  rafContent: {
    RAF_MEMBER_PAGE: {
      referralBlock: { hed: string; dek: string };
      freeMonthDetail: { hed: string; dek: string };
      expander: { hed: string; dek: string };
    };
    RAF_SKIP_RENWAL_OFFER_PROMO_BANNER: { message: string; cta: string };
    RAF_SKIP_RENWAL_OFFER_STATUS_MESSAGE: { dek: string };
    RAF_SKIP_RENWAL_OFFER_PROMO_CARD: { image: string; hed: string; dek: string; cta: string };
  };
}

export interface ExperimentBucket {
  low: number;
  high: number;
  variant: number | string;
}

export interface Experiment {
  id: number;
  /** "loggedin" buckets members by account id; any other type buckets everyone by visitor number. */
  type: string;
  expKey: number;
  /** Absent while the experiment takes nobody in. */
  buckets?: ExperimentBucket[] | null;
}
