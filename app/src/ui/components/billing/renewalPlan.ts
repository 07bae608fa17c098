import { plansOf } from "@/services/catalogue/plansOf";
import type { Account } from "@/types";

/** What the member renews into: the plan that is set, else the offered one that lasts as long as their last. */
export const renewalPlanOf = (account?: Account) =>
  account?.renewalPlan ??
  plansOf(account?.policy?.planSet).find(
    ({ cycles }) => Number(cycles) === Number(account?.lastPlan?.cycles ?? 1),
  );
