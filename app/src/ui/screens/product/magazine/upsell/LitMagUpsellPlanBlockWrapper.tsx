/*
 * Draws the subscription's price per issue and delivery rhythm from the account's plan, without a
 * button of its own.
 */
import { useAccount } from "@/providers/AccountProvider";
import { countryPolicyAddonPrice } from "@/services/catalogue/prices";
import { OfferPlanSelector } from "@/ui/components/plans/OfferPlanSelector";
import { PriceValueTag } from "@/ui/components/plans/PriceValueTag";
import { pricePerIssueLine } from "../introCopy";

/** What the subscription costs, beside the price of an issue without it. */
export const LitMagUpsellPlanBlockWrapper = () => {
  const { account } = useAccount();
  const plan = account?.litMagPolicy?.litMagPlan;
  // An account that is not loaded, or has no plan, shows nothing.
  if (!plan) return null;
  const { description, issues } = plan;
  // What an issue costs without the subscription. A missing or zero price is not crossed out.
  const issuePrice = countryPolicyAddonPrice(account?.policy, account?.countryCode, account?.loyaltyTier);
  // Six issues give 12 / 6 = 2, hence "6 issues per year, delivered every 2 months." The line is
  // dropped when the number of issues is missing or zero, which also keeps zero out of the
  // division.
  return (
    <OfferPlanSelector
      showBanner={false}
      crossedOutPrice={issuePrice ? String(issuePrice) : undefined}
      pricePerCreditLine={pricePerIssueLine(plan)}
      tag={<PriceValueTag title="Subscription" />}
      planDesc={description}
      disclaimer={issues ? [`${issues} issues per year, delivered every ${12 / issues} months.`] : undefined}
      bottom={0}
    />
  );
};
