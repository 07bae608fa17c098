import { modPow } from "@/services/features/variants";

/** An order of each member's own, the same at every visit. The base must be a primitive root of 65537. */
export const randomizeArrayByAccount = <Entry>(entries: Entry[], base: number, accountId?: number | null) =>
  entries
    .map((entry, position) => ({ entry, sortValue: modPow(base, (accountId ?? 0) + position) }))
    .sort((a, b) => a.sortValue - b.sortValue)
    .map(({ entry }) => entry);
