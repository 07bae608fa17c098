/*
 * Looks up a plan's price for the gift's country and passes it as text to the shared plan button.
 */
import { amountText, countryPlanPrice } from "@/services/catalogue/prices";
import type { Plan } from "@/types";
import { PlanSelectButton } from "@/ui/components/plans/PlanSelectButton";
import { useGiftCurrency } from "./useGiftCurrency";

type GiftPlanButtonProps = {
  plan: Plan;
  title?: string;
  selectedPlan: Plan | null;
  action: (plan: Plan) => void;
};

/** A plan with its price in the money of the gift. */
export const GiftPlanButton = ({
  plan,
  title = plan.cycles ? `${plan.cycles} months` : "",
  selectedPlan,
  action,
}: GiftPlanButtonProps) => {
  const price = countryPlanPrice(plan, useGiftCurrency().country) ?? 0;
  // A price of 60 with 3 credits comes to 20 per book. Without credits the unit stays empty, which
  // also avoids a division by zero.
  const unit = plan.credits ? `$${amountText(price / plan.credits)} per book` : "";
  return (
    <PlanSelectButton
      plan={plan}
      data={{ title, price: amountText(price), unit }}
      selectedPlan={selectedPlan}
      action={action}
    />
  );
};
