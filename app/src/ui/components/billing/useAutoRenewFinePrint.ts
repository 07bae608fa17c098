/** Stand-in: the renewal terms under a purchase. */

import type { Account } from "@/types";

type Renewal = { account?: Account; isCCFail?: boolean; planPrice?: number | string };

/** The sentence that tells when, and for how much, a membership renews. */
export const useAutoRenewFinePrint = (_renewal: Renewal) => ({ autoRenewFinePrint: "" });
