import type { LoyaltyTier } from "@/types";

/** How many shipped boxes it takes. */
export const boxesTo = { Friend: 3, BFF: 12 } as const;

export const hasReached = (tier: keyof typeof boxesTo, boxes?: number | null) =>
  (boxes ?? 0) >= boxesTo[tier];

/** How many add-ons a box takes. */
export const addOnLimit = (tier: LoyaltyTier | undefined) => (tier === "New Member" ? 2 : 4);
