import { useEffect, useSyncExternalStore } from "react";
import { logger } from "@/services/logger";
import { artworkFiles } from "./artworkFiles";

type Files = typeof artworkFiles;
type Family = keyof Files;

const arrived: { [Name in Family]?: Awaited<ReturnType<Files[Name]>> } = {};
const onTheWay = new Set<Family>();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const fetchFamily = async (name: Family) => {
  if (arrived[name] || onTheWay.has(name)) return;
  onTheWay.add(name);
  try {
    Object.assign(arrived, { [name]: await artworkFiles[name]() });
    for (const listener of listeners) listener();
  } catch (e) {
    logger.warn("The artwork of the badges did not load", e);
  }
  onTheWay.delete(name);
};

/**
 * The drawings of one family, `undefined` until they have loaded. The first badge of the family that is shown fetches
 * them. After a failure the next one retries.
 */
export const useArtwork = <Name extends Family>(name: Name): (typeof arrived)[Name] => {
  useEffect(() => void fetchFamily(name), [name]);
  return useSyncExternalStore(subscribe, () => arrived[name]);
};
