import type { LoyaltyTier } from "@/types";

/** How many shipped boxes each tier takes. */
export const boxesTo = { Friend: 3, BFF: 12 } as const;

export const hasReached = (tier: keyof typeof boxesTo, boxes?: number | null) =>
  (boxes ?? 0) >= boxesTo[tier];

/** How many add-ons a member may put into a box. */
export const addOnLimit = (tier: LoyaltyTier | undefined) => (tier === "New Member" ? 2 : 4);
