import { useSyncExternalStore } from "react";
import { memoryLibrary } from "./audiobookLibrary";

let ids: number[] = [];

/**
 * Returns the same array until the books or their order change. Otherwise the lists would render several times a
 * second, with each change of the progress.
 */
const getIds = () => {
  const next = memoryLibrary.get().map(({ digitalAssetId }) => digitalAssetId);
  if (next.length !== ids.length || next.some((id, index) => id !== ids[index])) ids = next;
  return ids;
};

export const useLibraryIds = () => useSyncExternalStore(memoryLibrary.subscribe, getIds);
