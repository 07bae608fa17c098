/*
 * Compares two plans side by side. Both cards get the offered plan as `selectedPlan`, and neither
 * gets a press handler: they inform and offer no choice.
 */
import { StyleSheet, View } from "react-native";
import type { Plan } from "@/types";
import { PlanSelectButton } from "@/ui/components/plans/PlanSelectButton";
import type { upgradeAmounts } from "./upgradeRules";

type UpgradePlansProps = {
  /**
   * Empty for a member without a plan to renew into; `currentPrice` is then undefined as well.
   */
  current: Plan | null | undefined;
  offered: Plan;
  /**
   * `perMonth` divides by the plan's cycles and not by its credits, so a plan of 13 credits over
   * 12 cycles is still divided by 12.
   */
  amounts: Pick<ReturnType<typeof upgradeAmounts>, "currentPrice" | "perMonth">;
};

const words = { unit: "per book", detail: "+ 1 free credit" };

/** The plan that the member has beside the yearly one. */
export const UpgradePlans = ({ current, offered, amounts }: UpgradePlansProps) => (
  <View style={look.plans}>
    <PlanSelectButton
      plan={current}
      selectedPlan={offered}
      width="48%"
      data={{ ...words, hed: "Current plan", title: "Monthly", price: amounts.currentPrice }}
    />
    <PlanSelectButton
      plan={offered}
      selectedPlan={offered}
      width="48%"
      data={{ ...words, hed: "Best value", title: "Yearly", price: amounts.perMonth ?? undefined }}
    />
  </View>
);

const look = StyleSheet.create({
  plans: { flexDirection: "row", justifyContent: "space-between", gap: 12, marginBottom: 24 },
});
