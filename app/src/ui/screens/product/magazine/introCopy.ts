import { getLitMagPricePerIssue } from "@/services/catalogue/litMagRules";
import type { LitMagPlan } from "@/types";

/** The plan's price for one issue, nothing for a plan without a price. */
export const pricePerIssueLine = ({ price, issues }: LitMagPlan) =>
  price && issues ? `$${getLitMagPricePerIssue(price, issues)} per issue` : undefined;

interface Start {
  /** The month of the subscription's first issue. */
  label: string;
  /** When it renews, in the club's words. */
  renewalDate: string;
}

/** What the introductory offer costs, now and later. */
export const introCopy = (plan: LitMagPlan, { label, renewalDate }: Start) => {
  const { price, issues, introPrice } = plan;
  const perIssue = pricePerIssueLine(plan);
  const delivery = "Every 2 months the newest issue will be added to your box or sent separately.";
  if (introPrice === 0) {
    return {
      priceLine: `FREE then ${perIssue}`,
      disclaimer: [
        "Get this month’s issue for FREE when you subscribe.",
        `Your annual subscription includes ${issues} issues per year, starting in ${label} for $${price} plus tax.`,
        delivery,
      ],
    };
  }
  return {
    priceLine: perIssue,
    disclaimer: [
      `Your annual subscription of QUILLET begins ${renewalDate} for $${price} plus tax.`,
      `This plan includes ${issues} issues per year, starting ${label}.`,
      delivery,
    ],
  };
};
