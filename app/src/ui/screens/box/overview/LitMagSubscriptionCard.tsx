/*
 * Offers a magazine subscription to a member who has answered this month's box and doesn't
 * subscribe yet, unless this is a launch month. The account supplies the country, the answer and
 * the plan's price and terms, and the store supplies the cycle that is tested for a launch. When a
 * condition or a needed plan detail is missing, nothing is drawn.
 */
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { checkIsLitMagLaunchMonth } from "@/services/account/accountRules";
import { logEvent } from "@/services/analytics/analyticsService";
import { showAppFeature } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useAppSelector } from "@/store";
import { NoticeCard } from "@/ui/components/shared/NoticeCard";
import { PlanSubtotal } from "@/ui/components/shared/PlanSubtotal";
import { QuilletStamp } from "@/ui/elements/icons/QuilletStamp";

const FEATURE = "Lit mag subscription - upsell entry point post shipment + all books card";

/** Offers the magazine's subscription in the months between two issues. */
export const LitMagSubscriptionCard = () => {
  const { navigate } = useAppNavigation();
  const { account, isLitMagSubscriber } = useAccount();
  const { featuresbyFeatureName } = useAppFeatures();
  const cycleId = useAppSelector((state) => state.store?.currentCycle?.id);
  // The fallbacks leave all three values undefined while the account or its plan is absent, and
  // the check further down then hides the card.
  const { price, issues, description } = account?.litMagPolicy?.litMagPlan ?? {};

  const isOffered =
    // The member's country decides, not the device's.
    showAppFeature(featuresbyFeatureName[FEATURE], account?.countryCode) &&
    account?.cycleActions?.hasCycleResponse &&
    !isLitMagSubscriber &&
    !checkIsLitMagLaunchMonth(cycleId).isLitMagLaunchMonth;
  // The loose comparison catches both null and undefined but lets a price of 0 through, which
  // would read "$0". Zero issues, by contrast, hides the card.
  if (!isOffered || price == null || !issues) return null;

  return (
    <NoticeCard
      bannerHeader="Subscribe and save"
      lineItemComponent={
        <PlanSubtotal hed={description} subtotal={`$${price}`} imgComponent={<QuilletStamp size={56} />} />
      }
      bodyCopy={`${issues} issues per year, delivered every 2 months.`}
      cta="Subscribe to QUILLET"
      action={() => {
        // The event is logged first, before the screen changes.
        logEvent("clicked_subscribe-to-QUILLET");
        navigate("litMagUpsell");
      }}
    />
  );
};
