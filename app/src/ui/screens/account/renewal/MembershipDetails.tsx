/*
 * Shows how the membership stands and, when the policy type is Member, the plans to change to.
 * `forMember` supplies the account and the loader supplies the experiment's variant, and `Chooser`
 * works out the offered plans from both. Pressing a plan either opens the gift conversion screen
 * or changes the renewal plan in place.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { readsFromGift } from "@/services/account/accountRules";
import { formatDate } from "@/services/formatDate";
import { useBusy } from "@/services/useBusy";
import { useAppSelector } from "@/store";
import { selectAppFeatures } from "@/store/slices/ui";
import type { Account, Plan } from "@/types";
import { forMember } from "@/ui/components/entry/forMember";
import { isOfferedExperiment93, useExperiment93Plan } from "@/ui/components/plans/useExperiment93Plan";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { H3, P1 } from "@/ui/elements/text";
import { PageHeader } from "@/ui/elements/text/Headers";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { hasFirstMonthOffer } from "../gift/conversionPlans";
import { useOrderHistory } from "../orders/useOrderHistory";
import { GiftOfferLine } from "./GiftOfferLine";
import { PlanCard } from "./PlanCard";
import { offeredPlans, renewalKinds, yearlyPriceLine } from "./renewalChoice";
import { StatusSection } from "./StatusSection";

/**
 * A component of its own because its hooks need the variant, which is known only inside the
 * loader's render function.
 */
const Chooser = ({ account, exp93 }: { account: Account; exp93: number }) => {
  const { changeRenewalPlan } = useAccount();
  const { canadaMode } = useRegion();
  const { navigate } = useAppNavigation();
  const experimentPlan = useExperiment93Plan(account, exp93);
  // One answer feeds the offered plans, the gift line and the yearly price line, so the three
  // agree about the offer.
  const hasOffer = hasFirstMonthOffer(account, useAppSelector(selectAppFeatures));
  const { isBusy: isChanging, run } = useBusy();
  // Prefetched for "My orders".
  useOrderHistory();

  const { policy, renewalPlan, renewalDate, countryCode } = account;
  // A gift member who already has a renewal plan doesn't have to convert and can switch plans
  // directly.
  const mustConvert = readsFromGift(account) && !renewalPlan;
  // Either plan can be absent, and its card is then left out.
  const { monthly, yearly } = offeredPlans(account, hasOffer, experimentPlan);
  // The empty default lets `includes` below work when `renewalKinds` names no chosen plans.
  const { renewing, chosen = [] } = renewalKinds(renewalPlan);
  // The UTC prefix keeps the day from shifting with the device's time zone: midnight UTC on July 1
  // is still June 30 in New York. An empty result leaves out the sentence about the start date.
  const startDay = formatDate(renewalDate, "UTC:mmmm dS, yyyy");
  const picks = canadaMode ? "wow-worthy" : "5-7";

  const select = (plan: Plan) => {
    // Applies to both cards, and the pressed plan isn't passed along, so the choice is made on the
    // conversion screen. Otherwise the change goes through `run`, whose busy flag reaches both
    // cards and marks them while it is pending.
    if (mustConvert) navigate("AccountStack", { screen: "giftConvert" });
    else
      void run(() => changeRenewalPlan(plan.id, undefined, undefined, isOfferedExperiment93(account, exp93)));
  };

  // The plan cards depend on the policy type, so a lapsed account with type Rejoin sees its status
  // but no plans. In the yearly card, `filter(Boolean)` removes the price line when it is empty,
  // so no blank point is listed.
  return (
    <ScrollViewWithAnimatedPosition contentContainerStyle={look.page}>
      <PageHeader top={24}>My membership</PageHeader>
      <View style={look.ruled}>
        <StatusSection account={account} />
        {mustConvert && <GiftOfferLine hasOffer={hasOffer} country={countryCode} />}
      </View>
      {policy?.type === "Member" && (
        <View style={[look.ruled, look.plans]}>
          <H3 center headingLevel={2}>
            {mustConvert ? "Choose a renewal plan" : "Change your plan"}
          </H3>
          {startDay !== "" && (
            <P1 center>
              {`If you update your membership, your new plan will go into effect on ${startDay}.`}
            </P1>
          )}
          {monthly && (
            <PlanCard
              title="Monthly"
              renewalDate={renewalDate}
              isRenewing={renewing === "monthly"}
              isChosen={chosen.includes("monthly")}
              isChanging={isChanging}
              select={() => select(monthly)}
              eventName="click_renew_membershipmo"
              points={[
                "Get one new credit each month.",
                `Redeem your credit for one of our ${picks} monthly picks, plus select up to two add-ons for a great price.`,
                "Skip any month and you won’t be charged. We’ll automatically roll over your credits to the next month.",
              ]}
            />
          )}
          {yearly && (
            <PlanCard
              title="Yearly"
              renewalDate={renewalDate}
              isRenewing={renewing === "yearly"}
              isChosen={chosen.includes("yearly")}
              isChanging={isChanging}
              select={() => select(yearly)}
              eventName="click_renew_membershipyr"
              points={[
                yearlyPriceLine(yearly, countryCode, hasOffer),
                `Redeem a credit for one of our ${picks} monthly picks, and you can add up to two more add-ons at a great price or one additional credit each.`,
                "Skip any month and keep your credits for future picks and add-ons.",
              ].filter(Boolean)}
            />
          )}
        </View>
      )}
    </ScrollViewWithAnimatedPosition>
  );
};

/** "My membership": what the next renewal brings, and the plans to change to. */
export const MembershipDetails = forMember(({ account }) => (
  <VariantLoader experimentId={93}>
    <Variant>{({ variant }) => <Chooser account={account} exp93={variant} />}</Variant>
  </VariantLoader>
));

/**
 * The plans section uses `ruled` and then `plans`, so its gap is 24 instead of 16 while the top
 * border and padding stay.
 */
const look = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingBottom: 80 },
  ruled: { gap: 16, paddingVertical: 32, borderTopWidth: 1, borderTopColor: ColorPalette.gray2 },
  plans: { gap: 24 },
});
