/*
 * Draws the introductory offer: the plan's price, the small print and a button that adds the issue
 * with a subscription. `useStart` works from the current cycle in the store and fetches the two
 * facts the small print needs, while the plan comes from the account. Until all of these are there
 * the component draws nothing. The texts are built in `introCopy` and `addonCta`, and a press goes
 * through `addIntroIssue`.
 */
import { cycleApi } from "@/api/cycleApi";
import { litMagApi } from "@/api/litMagApi";
import { useAccount } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { getLitMagSubIntroStartCycleId } from "@/services/catalogue/litMagRules";
import { countryPolicyAddonPrice } from "@/services/catalogue/prices";
import { useClubRead } from "@/services/useClubRead";
import { useAppSelector } from "@/store";
import { selectBox } from "@/store/slices/box";
import { selectCurrentCycle } from "@/store/slices/store";
import type { LitMagPdp } from "@/types";
import { OfferPlanSelector } from "@/ui/components/plans/OfferPlanSelector";
import { PriceValueTag } from "@/ui/components/plans/PriceValueTag";
import { useMagazineActions } from "@/ui/components/product/useMagazineActions";
import { getLitMagSubIntroCta, introFlags } from "./addonCta";
import { introCopy, pricePerIssueLine } from "./introCopy";

/** The month of the next issue for members who subscribe with this one, and when the subscription renews. */
const useStart = () => {
  // Zero stands for a month that is not known yet; it switches the read off below.
  const month = useAppSelector(selectCurrentCycle)?.id ?? 0;
  // The two requests run side by side, and `Promise.all` fails if either does, so there is never a
  // renewal date without its month.
  const readStart = () =>
    Promise.all([
      litMagApi.getLitMagRenewalDate({ overrideIssues: true, dateOpt: "UTC: mmmm" }),
      cycleApi.getCycle(getLitMagSubIntroStartCycleId(month)),
    ]);
  // The month is part of the key because the answer depends on it. The empty array lets both names
  // come out undefined while there is no answer.
  const [renewalDate, cycle] =
    useClubRead(["magazineStart", month], readStart, { isWanted: month !== 0 }).answer ?? [];
  return cycle && renewalDate ? { label: cycle.label, renewalDate } : undefined;
};

/** Offers the issue at an introductory price, together with the subscription. */
export const LitMagSubIntro = ({ litMagPdp }: { litMagPdp: LitMagPdp }) => {
  const { account } = useAccount();
  const box = useAppSelector(selectBox);
  const { isAdding, addIntroIssue } = useMagazineActions();
  const start = useStart();
  const plan = account?.litMagPolicy?.litMagPlan;
  const productId = litMagPdp.products?.[0]?.productId;
  // This return has to stay below the hooks, which React needs in the same order on every render.
  // The price line is tested because a plan without a price or a number of issues would put
  // "undefined" into the copy.
  if (!start || !plan || !pricePerIssueLine(plan) || productId === undefined) return null;

  const { priceLine, disclaimer } = introCopy(plan, start);
  // The flags must come from `introFlags`, not `addonFlags`: the two judge enrollment items
  // differently.
  const { copy, isActive } = getLitMagSubIntroCta(
    account?.litMagPolicy?.type,
    introFlags(box?.items),
    plan.introPrice,
  );
  // The price of the issue without a subscription, crossed out for comparison. A missing or zero
  // price is left out.
  const issuePrice = countryPolicyAddonPrice(account?.policy, account?.countryCode, account?.loyaltyTier);
  // Passed to `addIntroIssue` as a callback instead of being called on the press itself.
  const report = () =>
    void logEvent("clicked_add_lit_mag_sub_intro_to_box_on_pdp", { price: plan.introPrice });
  return (
    <OfferPlanSelector
      showBanner={false}
      crossedOutPrice={issuePrice ? String(issuePrice) : undefined}
      pricePerCreditLine={priceLine}
      tag={<PriceValueTag title="special offer" />}
      planDesc={plan.description}
      disclaimer={disclaimer}
      showButton
      cta={copy}
      isButtonDisabled={!isActive}
      isLoading={isAdding}
      action={() => addIntroIssue(productId, report)}
      bottom={0}
    />
  );
};
