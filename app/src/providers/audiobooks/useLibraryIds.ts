import { useSyncExternalStore } from "react";
import { memoryLibrary } from "./audiobookLibrary";

let ids: number[] = [];

/** The same list until another book comes or the order changes: progress comes several times a second. */
const getIds = () => {
  const next = memoryLibrary.get().map(({ digitalAssetId }) => digitalAssetId);
  if (next.length !== ids.length || next.some((id, index) => id !== ids[index])) ids = next;
  return ids;
};

export const useLibraryIds = () => useSyncExternalStore(memoryLibrary.subscribe, getIds);
