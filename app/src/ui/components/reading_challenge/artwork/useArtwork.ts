import { type ComponentType, useEffect, useSyncExternalStore } from "react";
import { logger } from "@/services/logger";
import type { FilledBadgeProps } from "./FilledBadge";
import type { PastBadgeProps, RoundBadgeProps } from "./RoundBadge";

/** A family's drawings by the lower-case name of their badge. */
type Drawings<Props> = ReadonlyMap<string, ComponentType<Props>>;

interface Family<Props> {
  drawings?: Drawings<Props>;
  isLoading?: boolean;
  load: () => Promise<Drawings<Props>>;
}

interface Families {
  rc2024: Family<RoundBadgeProps>;
  pastYears: Family<PastBadgeProps>;
  rc2025: Family<FilledBadgeProps>;
}

const families: Families = {
  rc2024: { load: async () => (await import("./rc2024/drawings")).drawings },
  pastYears: { load: async () => (await import("./pastYears/drawings")).drawings },
  rc2025: { load: async () => (await import("./rc2025/drawings")).drawings },
};

const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const fetchFamily = async <Props>(family: Family<Props>) => {
  if (family.drawings || family.isLoading) return;
  family.isLoading = true;
  try {
    family.drawings = await family.load();
    for (const listener of listeners) listener();
  } catch (e) {
    logger.warn("The artwork of the badges did not load", e);
  }
  family.isLoading = false;
};

/**
 * The drawings of one family, which the browser fetches when the first of its badges is shown; nothing until they
 * are there. After a failure the next badge shown asks again.
 */
export const useArtwork = <Name extends keyof Families>(name: Name): Families[Name]["drawings"] => {
  useEffect(() => void fetchFamily<never>(families[name] as Family<never>), [name]);
  return useSyncExternalStore(subscribe, () => families[name].drawings);
};
