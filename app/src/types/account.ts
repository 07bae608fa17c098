import type { BoxRecord } from "./box";
import type { BoxStatusMessage, Plan, PlanSet, Tranche } from "./club";

/**
 * Where somebody stands with the club. A "Lead" or "Visitor" has left an address, a "User" has signed up without
 * joining, a "Courtesy" member reads for free, and a "Rejoin" has left, pauses, or has a card that failed.
 */
export type PolicyType = "Lead" | "User" | "Visitor" | "Member" | "Rejoin" | "Courtesy";

/** Further detail on the standing. */
export type PolicySubType =
  /** The membership is paid with a gift's credits, or was when it ended. */
  | "Gift"
  /** The card was refused at the renewal. */
  | "CC Fail"
  | "Pause"
  /** Lapsed a short time ago: the membership can still be taken up again. */
  | "Grace Period"
  /** Canceled, in one of three ways. */
  | "Rejoin A"
  | "Rejoin C"
  | "Rejoin F"
  | "Re-Enroll"
  /** Pays for credits. */
  | "Credit";

/** Depends on the shipped boxes (see `services/account/tiers`). Only the club makes somebody a Soulmate. */
export type LoyaltyTier = "New Member" | "Friend" | "BFF" | "Soulmate";

export interface Policy {
  id?: number;
  type: PolicyType;
  subType?: PolicySubType | null;
  name?: string;
  mustRenew?: boolean;
  creditCommitCycles?: number;
  planSet?: PlanSet;
  canPayForAddOn?: boolean;
  addOnPrice?: number;
  cadAddOnPrice?: number;
  discountAddOnPrice?: number;
  caDiscountAddOnPrice?: number;
}

export type LitMagPolicyType = "NonMember" | "Member" | "CC Fail" | "Cancellation";

export interface LitMagPlan {
  id: number;
  name?: string;
  price?: number;
  introPrice?: number;
  issues?: number;
  description?: string;
}

export interface LitMagPolicy {
  id?: number;
  type: LitMagPolicyType;
  litMagPlan?: LitMagPlan;
  isIntroOfferQualified?: boolean;
}

export interface LoyaltyStats {
  loyaltyTier?: LoyaltyTier;
  boxes?: number | null;
  books?: number;
  pages?: number;
  months?: number;
  qualified?: boolean;
  streakType?: string;
  streakStart?: string;
  toteReceived?: boolean;
  toteRedeemed?: boolean;
  yrvnReceived?: boolean;
  yrvnRedeemed?: boolean;
  /** The member's Hearbits. */
  earnings?: number;
}

export interface ShipmentTransactionDetails {
  /** The account-history id of the cycle's shipment. */
  id: number;
  trackingNumber?: string;
  trackingLink?: string;
  manifestedAt?: string;
}

export interface CycleActions {
  hasCycleResponse?: boolean;
  cycleResponseIsSkip?: boolean;
  cycleResponseIsShipment?: boolean;
  cycleResponseIsPendingShipment?: boolean;
  cycleResponseIsAudiobook?: boolean;
  activeSkipped?: boolean;
  bffMemberNoCycleResponse?: boolean;
  canShip?: boolean;
  canJoinWithShipment?: boolean;
  shipmentTransactionDetails?: ShipmentTransactionDetails | null;
}

export type CouponType = "Literary Magazine" | "Free Audiobook" | "Gift Purchase" | "Birthday" | "Courtesy";

export interface Coupon {
  type: CouponType;
  status?: string;
  isExpired?: boolean;
  memo?: string;
  used?: boolean;
}

export interface AccountMessage {
  id?: number;
  message: string;
  messageList?: { active?: boolean }[];
}

export interface PaymentMethodRecord {
  id?: number | string;
  nonce?: string;
  card?: { brand?: string; last4?: string };
  cardType?: string;
  last4?: string;
  token?: string;
  billingAddress?: { postalCode?: string };
}

export interface Address {
  id?: number;
  name?: string;
  street1?: string;
  street2?: string | null;
  city?: string;
  state?: string;
  zip?: string;
  countryCode?: string;
  taxRate?: number;
}

export interface Referral {
  firstName?: string;
  lastName?: string;
  rafOfferType?: string;
}

export interface Birthday {
  /** 0 is January and counts as set. */
  month?: number | null;
  year?: number | null;
}

export interface Account {
  id: number;
  email?: string;
  firstName?: string;
  lastName?: string;
  name?: string;
  pictureUrl?: string;
  birthday?: Birthday | null;
  hasPassword?: boolean;
  countryCode?: string;
  regionCountryCode?: string;
  policy?: Policy;
  litMagPolicy?: LitMagPolicy;
  renewalPlan?: Plan | null;
  lastPlan?: Plan | null;
  accountRenewalPlan?: Plan | null;
  litMagRenewalPlan?: LitMagPlan | null;
  credits?: number;
  cycles?: number;
  enrollCycle?: { id: number; startDate?: string } | null;
  /** "Claimed" or "Redeemed". */
  mustRenewSaveOfferStatus?: string | null;
  isBeta?: boolean;
  firstAppLogin?: unknown;
  referCode?: string;
  litMagIssues?: unknown;
  audiobooksPurchasedThisCycle?: number;
  loyaltyStats?: LoyaltyStats;
  /** Separate from `loyaltyStats.loyaltyTier`: some rules read this field, others that one. */
  loyaltyTier?: LoyaltyTier;
  cycleActions?: CycleActions;
  coupons?: Coupon[];
  messages?: AccountMessage[];
  addressId?: number | string | null;
  address?: Address | null;
  paymentMethod?: PaymentMethodRecord | null;
  referrals?: Referral[] | null;
  showCoupon?: boolean;
  anchorResponse?: unknown;
  renewalDate?: Date | string | null;
  litMagRenewalDate?: unknown;
  pushToken?: unknown;
  effectiveDate?: string | null;
}

export interface LoginResponse {
  account: Account;
  /** Only in the response to the sign-in with e-mail and password. */
  token?: string;
  anchorResponse?: unknown;
  renewalDate?: string | null;
  litMagRenewalDate?: unknown;
  address?: Address | null;
  messages?: AccountMessage[];
  pushToken?: unknown;
  effectiveDate?: string | null;
  box?: BoxRecord | null;
  tranche?: Tranche | null;
  boxStatusMessage?: BoxStatusMessage | null;
  wishlist?: number[];
}

export type JoinType = "Enroll" | "rejoin" | "upsell";

export interface StripeInfo {
  paymentIntentId?: string;
  paymentMethodId?: string;
}

export interface JoinRequest {
  account: Account;
  plan: Plan;
  nonce?: string;
  promoCode: string | null;
  holidayCode: string | null;
  referralCode: null;
  billingUrl: null;
  shipBox: boolean;
  isExperiment29: false;
  renewalPlan?: Plan | null;
  isUpsell: boolean;
  stripeInfo?: StripeInfo;
}

/** What the sign-in cookie says of the member. */
export interface SignInClaims {
  sub?: number;
  pol?: PolicyType;
  subPol?: PolicySubType;
  rgn?: string;
  fnm?: string;
  cre?: number;
  ava?: string;
  pap?: string;
}

/** What the stored sign-in claims tell of the member while the server cannot be asked. */
export interface OfflineAccount {
  accountId?: number;
  policyType?: PolicyType;
  subPolicyType?: PolicySubType;
  countryCode?: string;
  firstName?: string;
  creditCount?: number;
  avatar?: string;
  paymentProcessor?: string;
}

export interface CreditCommitHistory {
  wasCreditCommitMember?: boolean;
  creditCommitPolicyCycles?: number;
  ccFailCreditCommitPlan?: Plan | null;
}
