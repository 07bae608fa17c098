/*
 * Shows the renewal terms to a member who is in the last cycle, using the plan's price for the
 * account's country.
 */
import { countryPlanPrice } from "@/services/catalogue/prices";
import { useAppSelector } from "@/store";
import { selectPromo } from "@/store/slices/promo";
import type { Account } from "@/types";
import { useAutoRenewFinePrint } from "@/ui/components/billing/useAutoRenewFinePrint";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";

/** For a member who has skipped the month: the purchase renews the membership. */
export const PurchaseRenewalNotice = ({ account }: { account?: Account }) => {
  const promo = useAppSelector(selectPromo);
  const plan = account?.renewalPlan;
  const planPrice = countryPlanPrice(plan, account?.countryCode);
  // Hooks must run in the same order at each render, so the text is built before the check below,
  // even if there is no plan and it isn't shown.
  const { autoRenewFinePrint } = useAutoRenewFinePrint({
    account,
    promo,
    planPrice,
    isPurchaseRenewal: true,
  });
  if (!plan || account.cycles !== 1 || !account.cycleActions?.cycleResponseIsSkip) return null;
  return <StatusMessage custom={{ marginTop: 16 }}>{autoRenewFinePrint}</StatusMessage>;
};
