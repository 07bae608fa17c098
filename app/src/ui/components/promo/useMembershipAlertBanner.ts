/*
 * Turns the account's standing into a banner with a message and a link. `standingAlert` picks the
 * text, the referral offer steps in when the standing gives none, and undefined lets the club's
 * promotions show instead. The link's action looks at the account again when pressed, logs an
 * event for the route it takes and then navigates.
 */
import dateFormat from "dateformat";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { useAppFeature101 } from "@/providers/AppFeature101Provider";
import { creditExpiry } from "@/services/account/accountRules";
import { logEvent } from "@/services/analytics/analyticsService";
import { useAppSelector } from "@/store";
import { selectIsLoyaltyEntry } from "@/store/slices/entryPoint";
import type { Account } from "@/types";
import type { BannerContent } from "./bannerContent";

/**
 * The wide element type lets `includes` accept a policy whose subtype is null or undefined.
 */
const canceledSubTypes: (string | null | undefined)[] = ["Rejoin A", "Rejoin C", "Rejoin F", "Gift"];

type Alert = Pick<BannerContent, "message" | "cta" | "bannerStyle">;

/**
 * The first match wins. A variant other than 0 silences only the cancellation message; the pause,
 * failed card and grace messages stay.
 */
const standingAlert = ({ policy, effectiveDate }: Account, exp138: number): Alert | undefined => {
  if (policy?.type === "Rejoin" && canceledSubTypes.includes(policy.subType) && !exp138) {
    // The day is taken in UTC, so 2025-05-31T23:00Z reads "May 31, 2025" on every device. Without
    // a date the sentence simply leaves it out.
    const date = effectiveDate ? ` on ${dateFormat(effectiveDate, "UTC:mmmm dd, yyyy")}` : "";
    return {
      message: `Your membership was canceled${date}. Rejoin today for more great reads!`,
      cta: "Rejoin now.",
      bannerStyle: "default",
    };
  }
  if (policy?.subType === "Pause") {
    return {
      message: "Your subscription is currently paused. See a new book you want?",
      cta: "Resume early.",
      bannerStyle: "default",
    };
  }
  if (policy?.subType === "CC Fail") {
    return {
      message: "Your membership failed to renew. Please update your account to continue.",
      cta: "Update now.",
      bannerStyle: "error",
    };
  }
  // Grace without a date gives no alert, as there would be no expiry to name.
  if (policy?.subType === "Grace Period" && effectiveDate) {
    // Unlike the cancellation date, this one is shown in the device's time zone: an end on May 2
    // reads "7/1".
    return {
      message: `Your credits will expire on ${dateFormat(creditExpiry(effectiveDate), "m/d")}.`,
      cta: "Rejoin now.",
      bannerStyle: "error",
    };
  }
};

/** Tells a member whose standing needs attention. */
export const useMembershipAlertBanner = (exp138: number): BannerContent | undefined => {
  const { account } = useAccount();
  const { navigate } = useAppNavigation();
  const { showRafSkipRenewalOfferFeature101, hasEarnedRafSkipRenewalOffer, rafContent } = useAppFeature101();
  const isLoyaltyEntry = useAppSelector(selectIsLoyaltyEntry);
  if (!account) return undefined;

  const hasRafOffer = showRafSkipRenewalOfferFeature101 && hasEarnedRafSkipRenewalOffer;
  // The referral offer comes second, so it never covers a message about the member's standing.
  const alert =
    standingAlert(account, exp138) ??
    (hasRafOffer ? rafContent.RAF_SKIP_RENWAL_OFFER_PROMO_BANNER : undefined);
  if (!alert) return undefined;

  // The destination depends on the member's standing, not on the message that is shown.
  const action = () => {
    const rejoinParams = { previousRouteState: "membershipAlert" };
    // The order matters: a loyalty entry goes to its own rejoin flow even if a card has failed,
    // and the membership's failed card comes before the magazine's. A paused member whose magazine
    // payment failed thus reads about the pause but lands on the magazine's card screen.
    if (isLoyaltyEntry) {
      void logEvent("click_banner_rejoin_now_bff");
      navigate("BFFRejoinStack", { screen: "bffRejoinShipping", params: rejoinParams });
    } else if (account.policy?.subType === "CC Fail") {
      void logEvent("click_banner_rejoin_now_ccfail");
      navigate("RejoinStack", { screen: "ccFailRejoin", params: { showHeader: true } });
    } else if (account.litMagPolicy?.type === "CC Fail") {
      void logEvent("click_banner_rejoin_now_ccfail_litmag");
      navigate("RejoinStack", { screen: "ccFailLitMagRejoin", params: { showHeader: true } });
    } else if (hasRafOffer) {
      void logEvent("click_banner_raf_skip_renewal_offer");
      navigate("AccountStack", { screen: "raf" });
    } else {
      void logEvent("click_banner_rejoin_now");
      navigate("RejoinStack", { screen: "rejoin", params: rejoinParams });
    }
  };
  // The id 0 keeps alerts apart from the club's banners, whose ids `PromoBanner` checks for votes
  // and loyalty.
  return { id: 0, ...alert, action };
};
