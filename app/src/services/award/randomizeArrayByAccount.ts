import { modPow } from "@/services/features/variants";

/**
 * Shuffles the entries: each member sees an order of their own, the same at every visit. The base must be a primitive
 * root of 65537, or entries could get the same sort value.
 */
export const randomizeArrayByAccount = <Entry>(entries: Entry[], base: number, accountId?: number | null) =>
  entries
    .map((entry, position) => ({ entry, sortValue: modPow(base, (accountId ?? 0) + position) }))
    .sort((a, b) => a.sortValue - b.sortValue)
    .map(({ entry }) => entry);
