import type { Account } from "@/types";

type Held = Account | null | undefined;

export const isMemberLike = (account: Held) =>
  ["Member", "Rejoin", "Courtesy"].includes(account?.policy?.type ?? "");

/** A gift member without a plan to renew into, or with one that must be chosen anew. */
export const mustChoosePlan = (account: Held) =>
  account?.policy?.subType === "Gift" &&
  (!account.renewalPlan || Boolean(account.policy.mustRenew) || Boolean(account.renewalPlan.mustRenew));
