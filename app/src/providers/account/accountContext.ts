import { createContext } from "react";
import type { AgreedPrice } from "@/services/agreedPrice";
import type { OnFailure } from "@/services/outcome";
import type {
  Account,
  AccountMessage,
  Address,
  Coupon,
  CouponType,
  JoinType,
  LitMagPlan,
  LoginResponse,
  OfflineAccount,
  PaymentMethodRecord,
  Plan,
  StripeInfo,
} from "@/types";

/** Called with no argument once an operation has succeeded. */
export type OnSuccess = () => void;

/** A card as the client-token card form gives it. */
export interface CardBody {
  nonce: string;
  postalCode?: string;
}

export interface LitMagRenewal {
  plan: LitMagPlan;
  payment?: string;
  acceptTos: true;
  deviceData: string;
}

/** An account record as a form sends it; the password travels only in the request. */
export type AccountEdit = Partial<Account> & { password?: string };

export interface LeadCreateRequest {
  account: { trackId: number; email: string; countryCode: string };
}

export type Join = (
  type: JoinType,
  shippingAddress: (Address & { accountId?: number; name?: string }) | null | undefined,
  plan: Plan,
  nonce?: string | null,
  promoCode?: string | null,
  unused?: null,
  holidayCode?: string | null,
  renewalPlan?: Plan | null,
  /** Any truthy value ships the box. */
  shipBox?: unknown,
  onSuccess?: () => void,
  /** `mayHavePaid` is true if the member has been charged, or may have been, although the join failed. */
  onFailure?: (mayHavePaid?: boolean) => void,
  stripeInfo?: StripeInfo,
) => Promise<void>;

export interface AccountOperations {
  /** Returns false for a visitor, and after a failure, which `onFailure` gets. */
  authenticate: (onFailure?: (failure: unknown) => void) => Promise<boolean>;
  authenticateUser: () => Promise<{ auth: string; time: string | number }>;
  setLogin: (answer: LoginResponse) => Promise<void>;
  setLogout: (revoke?: boolean) => Promise<void>;
  logout: () => Promise<void>;
  addPaymentMethod: (
    card: CardBody,
    onSuccess?: OnSuccess,
    onFailure?: OnFailure,
  ) => Promise<PaymentMethodRecord | null | undefined>;
  /** If the club is busy, the card is read again in the background. */
  getPaymentMethod: (account?: Account) => Promise<PaymentMethodRecord | null | undefined>;
  updateAccount: (body: AccountEdit, onSuccess?: OnSuccess, onFailure?: OnFailure) => Promise<void>;
  markMessageAsSeen: (messageId: number) => Promise<void>;
  changeRenewalPlan: (
    planId: number,
    onSuccess?: OnSuccess,
    onFailure?: OnFailure,
    override?: boolean,
    plans?: Plan[],
  ) => Promise<void>;
  optOutOfLoyaltyTote: (onSuccess?: OnSuccess, onFailure?: OnFailure) => Promise<void>;
  optIntoLoyaltyTote: (onSuccess?: OnSuccess, onFailure?: OnFailure) => Promise<void>;
  /** Never fails. Yields whether the club has answered. */
  getReferrals: (accountId?: number) => Promise<boolean>;
  join: Join;
  /** Merges the fields into the account. Null or no argument clears it. */
  setAccount: (patch?: Partial<Account> | null) => void;
  createMessage: (messageId: number) => Promise<void>;
  createAccount: (body: LeadCreateRequest, onSuccess?: OnSuccess, onFailure?: OnFailure) => Promise<void>;
  /** Yields the e-mail address that the token belongs to, "" when it is not valid. */
  checkHasValidPasswordResetToken: (token: string) => Promise<string>;
  resetPassword: (email: string, onSuccess?: OnSuccess, onFailure?: OnFailure) => Promise<void>;
  changePassword: (body: { password: string; token: string }) => Promise<void>;
  createUserAccount: (body: AccountEdit, onSuccess?: OnSuccess, onFailure?: OnFailure) => Promise<void>;
  getReferrer: (code: string) => Promise<Partial<Account> | undefined>;
  offlineSmallAccount: () => Promise<OfflineAccount | undefined>;
  optIntoLitMagSample: (onSuccess?: OnSuccess, onFailure?: OnFailure) => Promise<void>;
  optOutOfLitMagSample: (onSuccess?: OnSuccess, onFailure?: OnFailure) => Promise<void>;
  /** The caller stores the response with `setAccount`. */
  litMagCCFailRenew: (body: LitMagRenewal, price: AgreedPrice) => Promise<Account>;
  refetchBox: () => Promise<void>;
  refetchOrderHistory: () => Promise<void>;
}

export interface AccountLookups {
  getActiveMessageByName: (name: string) => AccountMessage | undefined;
  getActiveCouponByType: (type: CouponType) => Coupon | undefined;
}

export interface AccountFlags {
  canJoin: boolean;
  canVote: boolean;
  isMember: boolean;
  isCourtesy: boolean;
  isGiftMember: boolean;
  isPreEnroll: boolean;
  isRejoin: boolean;
  isFriend: boolean;
  isBFF: boolean;
  hasLitMagCoupon: boolean;
  isLitMagNonMember: boolean;
  isLitMagMember: boolean;
  isLitMagCCFail: boolean;
  isLitMagSubscriber: boolean;
  isIntroOfferQualified: boolean;
  isLitMagEligible: boolean;
  isLitMagSubscriptionUpsellEligible: boolean;
}

export interface AccountContextValue extends AccountOperations, AccountLookups, AccountFlags {
  account: Account | undefined;
}

export const AccountContext = createContext<AccountContextValue | undefined>(undefined);
