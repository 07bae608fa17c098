/*
 * Draws the plans as a group of radio buttons and reports a press to the parent, which keeps the
 * choice. The words on each button come from `planWords`.
 */
import { StyleSheet, View } from "react-native";
import type { Plan } from "@/types";
import { PlanSelectButton } from "@/ui/components/plans/PlanSelectButton";
import { planWords } from "./conversionPlans";

type PlanChoiceProps = {
  /**
   * Undefined stands for a plan that the account does not have; it gets no button.
   */
  plans: (Plan | undefined)[];
  selected: Plan | undefined;
  select: (plan: Plan) => void;
  country: string;
  /**
   * Decides both which price `planWords` returns and whether the button shows the offer.
   */
  hasOffer: boolean;
};

/** The plans that a gift member can go on with. */
export const PlanChoice = ({ plans, selected, select, country, hasOffer }: PlanChoiceProps) => (
  <View accessibilityRole="radiogroup" accessibilityLabel="Plan" style={look.plans}>
    {plans.map(
      (plan) =>
        plan && (
          <PlanSelectButton
            key={plan.id}
            plan={plan}
            data={planWords(plan, country, hasOffer)}
            showG2MOffer={hasOffer}
            selectedPlan={selected}
            action={select}
            width="48%"
          />
        ),
    )}
  </View>
);

const look = StyleSheet.create({
  plans: { flexDirection: "row", justifyContent: "center", gap: 12, marginTop: 32 },
});
