import { useEffect, useSyncExternalStore } from "react";
import { createShared } from "@/platform/createShared";
import { logger } from "@/services/logger";
import { artworkFiles } from "./artworkFiles";

type Files = typeof artworkFiles;
type Family = keyof Files;

type Drawings = { [Name in Family]?: Awaited<ReturnType<Files[Name]>> };

const arrived = createShared<Drawings>({});
const onTheWay = new Set<Family>();

const fetchFamily = async (name: Family) => {
  if (arrived.get()[name] || onTheWay.has(name)) return;
  onTheWay.add(name);
  try {
    const drawings = await artworkFiles[name]();
    arrived.set({ ...arrived.get(), [name]: drawings });
  } catch (e) {
    logger.warn("The artwork of the badges did not load", e);
  }
  onTheWay.delete(name);
};

/**
 * The drawings of one family, `undefined` until they have loaded. The first badge of the family that is shown fetches
 * them. After a failure the next one retries.
 */
export const useArtwork = <Name extends Family>(name: Name): Drawings[Name] => {
  useEffect(() => void fetchFamily(name), [name]);
  return useSyncExternalStore(arrived.subscribe, () => arrived.get()[name]);
};
