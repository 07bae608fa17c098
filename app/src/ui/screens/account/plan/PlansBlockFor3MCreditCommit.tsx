/*
 * Shows a commitment as two cards fed by `useAccountPlans`. Both cards take their date from the
 * following plan, so "Ends" and "Begins" can't differ; the current plan's own renewal date isn't
 * used.
 */
import { View } from "react-native";
import type { Account } from "@/types";
import { ComponentErrorBlock } from "@/ui/elements/shared/ComponentErrorBlock";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { PlanItem } from "./PlanItem";
import { useAccountPlans } from "./useAccountPlans";

/** Three months at a special price, and the plan that begins on the day on which they end. */
export const PlansBlockFor3MCreditCommit = ({ account }: { account: Account }) => {
  // The hook must run before the early returns. The check of the policy comes ahead of the error,
  // so someone who isn't a member sees no failure.
  const { now, next, hasFailed, readAgain } = useAccountPlans();
  if (account.policy?.type !== "Member") return null;
  if (hasFailed) return <ComponentErrorBlock refresh={readAgain} />;
  return (
    <View>
      {now?.plan && (
        <PlanItem
          plan={now.plan}
          tag="Special offer"
          color={ColorPalette.primary1}
          topperHed="Current plan"
          topperDek="Ends"
          date={next?.renewalDate}
          bottom={16}
        />
      )}
      {next?.plan && (
        <PlanItem
          plan={next.plan}
          topperHed="Future months plan"
          topperDek="Begins"
          date={next.renewalDate}
          bottom={32}
        />
      )}
    </View>
  );
};
