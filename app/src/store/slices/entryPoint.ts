/*
 * Remembers the entry point that was last set, null before that, and tells whether it is one of
 * the loyalty entries.
 */
import type { RootState } from "@/store";

export const SET_ENTRY_POINT = "SET_ENTRY_POINT";

export const setEntryPoint = (payload: string | null) => ({ type: SET_ENTRY_POINT, payload }) as const;

export type EntryPointAction = ReturnType<typeof setEntryPoint>;

export const entryPoint = (state: string | null = null, action: EntryPointAction): string | null =>
  action.type === SET_ENTRY_POINT ? (action.payload ?? null) : state;

export const selectEntryPoint = (state: RootState) => state.entryPoint;

/**
 * Compared exactly and with case: "bff1" is a loyalty entry, "BFF1" and "bff" are not.
 */
const loyaltyEntries = ["bff1", "bff2", "bff3", "friend"];
/** The member came through one of the loyalty links. */
export const isLoyaltyEntry = (entryPoint?: string | null) => loyaltyEntries.includes(entryPoint ?? "");
export const selectIsLoyaltyEntry = (state: RootState) => isLoyaltyEntry(state.entryPoint);
