import { ApiError } from "@/api/apiClient";
import { isRefusedSignIn } from "@/services/outcome";
import type { RequestEntry } from "@/types";

type Entry = RequestEntry<unknown>;
/** By kind, then by key. */
export type RequestCache = Record<string, Record<string, Entry>>;
/** Resolves to one entry per key, in the same order. `show` displays an entry before the others have arrived. */
export interface BatchLoader<T> {
  (keys: string[], show: (key: string, entry: RequestEntry<T>) => void): Promise<RequestEntry<T>[]>;
  /** A new batch doesn't wait for the pending one, so that an opened book appears before a long list is complete. */
  canOverlap?: boolean;
}

/** Returns at once, with a pending entry while the record is loading. Call it during rendering. */
export type GetData = <T>(kind: string, key: number | string, load: BatchLoader<T>) => RequestEntry<T>;

interface Kind {
  load: BatchLoader<unknown>;
  /**
   * An object without a prototype, since keys also come from links. Lists whole numbers first, in ascending order.
   */
  waiting: Record<string, true>;
  inFlight: Set<string>;
}

/** The club has answered, and the record is not in its response. */
export class MissingRecordError extends Error {}

/** The record doesn't exist. Any other error may be temporary. */
const isFinal = (error: unknown) =>
  error instanceof MissingRecordError || (error instanceof ApiError && [400, 404].includes(error.status));

/** The delay before a failed record is requested again: the first one, and the longest after several failures. */
const FAILURE_MS = { first: 10_000, most: 160_000 };

/** A failed record can be requested again at `until`, which is `ms` after the failure. */
interface Failure {
  until: number;
  ms: number;
}

/** After the device's clock was set back, `until` may be hours away: then the record can be requested at once. */
const timeLeft = ({ until }: Failure) => {
  const ms = until - Date.now();
  return ms > FAILURE_MS.most ? 0 : ms;
};

const noKeys = (): Kind["waiting"] => Object.create(null);
const failed = (error: unknown): Entry => ({ pending: false, error, data: null });
const pendingEntry: RequestEntry<never> = { pending: true, error: null, data: null };

/**
 * For server rendering, which runs no effects: the renderer calls `processRequests` while new keys make this `dirty`.
 */
export interface ServerRendering {
  data?: RequestCache;
  dirty?: boolean;
  processRequests?: () => Promise<void>;
}

/**
 * Collects the keys that components request during rendering, and loads them in one batch per kind. Each record is
 * loaded once. After a temporary error it is retried with growing intervals, as long as a component needs it.
 */
export const createRequestQueue = (initialData: RequestCache = {}, ssr?: ServerRendering) => {
  const kinds = new Map<string, Kind>();
  const cache: RequestCache = {};
  const readers = new Set<() => void>();
  const failures = new WeakMap<Entry, Failure>();

  const store = (name: string, entries: Record<string, Entry>) => {
    for (const [key, entry] of Object.entries(entries)) {
      if (!entry.error || isFinal(entry.error) || failures.has(entry)) continue;
      const former = cache[name]?.[key];
      const last = former && failures.get(former);
      const ms = last ? Math.min(2 * last.ms, FAILURE_MS.most) : FAILURE_MS.first;
      failures.set(entry, { until: Date.now() + ms, ms });
    }
    cache[name] = Object.assign(cache[name] ?? Object.create(null), entries);
    for (const lookAgain of [...readers]) lookAgain();
  };
  for (const [name, entries] of Object.entries(ssr?.data ?? initialData)) store(name, entries);

  const known = (name: string, key: string): Entry | undefined => {
    const entry = cache[name]?.[key];
    const failure = entry && failures.get(entry);
    return failure && timeLeft(failure) <= 0 ? undefined : entry;
  };

  const ask = (name: string, key: string, load: BatchLoader<unknown>) => {
    const kind = kinds.get(name) ?? { load, waiting: noKeys(), inFlight: new Set() };
    kinds.set(name, kind);
    if (kind.inFlight.has(key)) return;
    kind.waiting[key] = true;
    if (ssr) ssr.dirty = true;
  };

  const loadAll = async (name: string, kind: Kind) => {
    while ((kind.load.canOverlap || !kind.inFlight.size) && Object.keys(kind.waiting).length > 0) {
      const keys = Object.keys(kind.waiting);
      for (const key of keys) kind.inFlight.add(key);
      kind.waiting = noKeys();
      const missing = new Set(keys);
      // If batches can overlap, a failed record is retried without waiting for the rest of its batch, which may take
      // longer than the delay before the retry.
      const arrive = (key: string, entry: Entry) => {
        missing.delete(key);
        kind.inFlight.delete(key);
        store(name, { [key]: entry });
      };
      let entries: (Entry | undefined)[];
      try {
        entries = await kind.load(keys, arrive);
      } catch (error) {
        entries = keys.map(() => failed(error));
      }
      for (const [i, key] of keys.entries()) {
        // A key without an entry would be requested again at every render.
        if (missing.has(key)) arrive(key, entries[i] ?? failed(new MissingRecordError("Not found")));
      }
    }
  };

  const queue = {
    /**
     * The reads of one component. `listen` calls back once: when a missing record has arrived, or when a failed one
     * can be retried. With `keepsFailures`, a failed record stays failed during the retry. As pending, one lost book
     * would make a whole grid go blank.
     */
    createReader: (keepsFailures = false) => {
      const missing: [name: string, key: string][] = [];
      const lost = new Set<Failure>();
      const getData: GetData = <T>(name: string, id: number | string, load: BatchLoader<T>) => {
        const key = String(id);
        const entry = known(name, key);
        if (entry) {
          // Isn't retried on a timer: only a sign-in helps.
          const failure = isRefusedSignIn(entry.error) ? undefined : failures.get(entry);
          if (failure) lost.add(failure);
          return entry as RequestEntry<T>;
        }
        missing.push([name, key]);
        ask(name, key, load);
        const former = keepsFailures ? cache[name]?.[key] : undefined;
        return (former as RequestEntry<T> | undefined) ?? pendingEntry;
      };
      const listen = (onArrival: () => void) => {
        const lookAgain = () => {
          if (!missing.some(([name, key]) => known(name, key))) return;
          readers.delete(lookAgain);
          onArrival();
        };
        readers.add(lookAgain);
        lookAgain();
        const timer = lost.size > 0 ? setTimeout(onArrival, Math.min(...[...lost].map(timeLeft))) : undefined;
        return () => {
          clearTimeout(timer);
          readers.delete(lookAgain);
        };
      };
      return { queue, getData, listen };
    },
    /** Loads the requested records. Call it after rendering. */
    sync: async () => {
      await Promise.all([...kinds].map(([name, kind]) => loadAll(name, kind)));
    },
  };
  if (ssr) Object.assign(ssr, { data: cache, processRequests: queue.sync });
  return queue;
};

export type RequestQueue = ReturnType<typeof createRequestQueue>;
