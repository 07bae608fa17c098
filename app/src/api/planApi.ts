/*
 * Reads single plans, the account's plans and plan sets. A plan set can be requested by id or by
 * name through the same path.
 */
import { apiClient } from "@/api/apiClient";
import { pathSegment, queryValue } from "@/api/encode";
import type { AccountPlans, Plan, PlanSet } from "@/types";

export const planApi = {
  get: (id: number) => apiClient.get<Plan>(`plan/${pathSegment(id)}`),
  getAccountPlans: () => apiClient.get<AccountPlans>("plan/accountPlans"),
  getPlanSet: (id: number) => apiClient.get<PlanSet>(`plan/planSet/${pathSegment(id)}`),
  // The bare "name" parameter marks the segment as a name: "New Gift" requests
  // "plan/planSet/New%20Gift?name".
  getPlanSetByName: (name: string) => apiClient.get<PlanSet>(`plan/planSet/${pathSegment(name)}?name`),
  /** The plan offered for rejoining, which depends on the variant of experiment 138. */
  getAccountRejoinPlan: (variant: number | string) =>
    apiClient.get<Plan>(`plan/account-rejoin-plan?exp138=${queryValue(variant)}`, "v2/rdvn/"),
};
