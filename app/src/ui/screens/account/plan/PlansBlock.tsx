import { View } from "react-native";
import type { Account } from "@/types";
import { ComponentErrorBlock } from "@/ui/elements/shared/ComponentErrorBlock";
import { PlanItem, tagOf } from "./PlanItem";
import { useAccountPlans } from "./useAccountPlans";

/** The plan in effect, and for gift members the one that they go on with. */
export const PlansBlock = ({ account }: { account: Account }) => {
  const { now, next, hasFailed, readAgain } = useAccountPlans();
  // Without a membership there may be no plan to load, so a failure shows no error.
  if (hasFailed && account.policy?.type === "Member") return <ComponentErrorBlock refresh={readAgain} />;
  if (!now?.plan) return null;
  const following = account.policy?.subType === "Gift" && next?.plan?.price !== now.plan.price && next?.plan;
  return (
    <View>
      <PlanItem
        plan={now.plan}
        tag={tagOf(now.plan)}
        topperHed="Current Plan"
        date={now.renewalDate}
        bottom={following ? 16 : 32}
      />
      {following && <PlanItem plan={following} topperHed="Future months plan" bottom={32} />}
    </View>
  );
};
