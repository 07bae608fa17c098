/*
 * Turns a plan into the props of `OfferPlanSelector`: the price for each credit in the member's
 * country, the date, the description and an optional tag. The blocks of the plan page pass the
 * headings, colors and spacing, and decide on the tag themselves, by `tagOf` or with fixed words.
 */
import { useAccount } from "@/providers/AccountProvider";
import { getPricing } from "@/services/catalogue/prices";
import { formatDate } from "@/services/formatDate";
import type { Plan } from "@/types";
import { OfferPlanSelector, type OfferPlanSelectorProps } from "@/ui/components/plans/OfferPlanSelector";
import { PriceValueTag } from "@/ui/components/plans/PriceValueTag";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type PlanItemProps = Pick<OfferPlanSelectorProps, "topperHed" | "topperDek" | "color" | "bottom"> & {
  plan: Plan;
  /** Shown after `topperDek`. */
  date?: string | null;
  tag?: string;
};

/**
 * Keyed by the exact plan name. Another name gives undefined, and then no tag is drawn.
 */
const tags: Record<string, string | undefined> = {
  "Credit Commit Save Offer": "Special offer",
  Annual: "best price per book",
};

/** The tag that some plans have by their name, such as "Special offer". */
export const tagOf = ({ name }: Plan) => tags[name];

/** A plan with its price for each credit. */
export const PlanItem = ({
  plan,
  date,
  tag,
  color = ColorPalette.gray2,
  bottom = 40,
  ...topper
}: PlanItemProps) => {
  const { account } = useAccount();
  // 3 credits in 3 cycles read "3 credits per month", 12 in 12 read "12 credits per year".
  const { credits, cycles } = plan;
  const price = getPricing(plan, account?.countryCode, account).PRICE_PER_CREDIT;
  return (
    <OfferPlanSelector
      {...topper}
      color={color}
      bottom={bottom}
      renewalDate={formatDate(date, "UTC:mm/dd/yyyy")}
      pricePerCreditLine={price ? `$${price}/credit` : ""}
      planDesc={`${credits} credit${credits > 1 ? "s" : ""} per ${cycles >= 12 ? "year" : "month"}`}
      tag={tag && <PriceValueTag title={tag} />}
    />
  );
};
