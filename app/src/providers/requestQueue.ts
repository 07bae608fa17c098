import type { RequestEntry } from "@/types";

type Entry = RequestEntry<unknown>;
/** By kind, then by key. */
export type RequestCache = Record<string, Record<string, Entry>>;
/** Yields one entry per key, in the same order. Those that are there before the last may be shown at once. */
export type BatchLoader<T> = (
  keys: string[],
  show: (key: string, entry: RequestEntry<T>) => void,
) => Promise<RequestEntry<T>[]>;

interface Kind {
  load: BatchLoader<unknown>;
  /** Without a prototype, as keys come from links too. Whole numbers list first and in rising order. */
  waiting: Record<string, true>;
  isInFlight: boolean;
}

const noKeys = (): Kind["waiting"] => Object.create(null);
const failed = (error: unknown): Entry => ({ pending: false, error, data: null });

/** What a rendering without effects needs: it runs the batches itself while new keys keep coming. */
export interface ServerRendering {
  data?: RequestCache;
  dirty?: boolean;
  processRequests?: () => Promise<void>;
}

/** Gathers the keys asked for while the screen is drawn and loads them in one batch per kind. */
export const createRequestQueue = (store: (results: RequestCache) => void, ssr?: ServerRendering) => {
  const kinds = new Map<string, Kind>();
  let isSyncing = false;
  let isAskedAgain = false;

  const loadBatch = async (name: string, kind: Kind) => {
    const keys = Object.keys(kind.waiting);
    if (!keys.length) return;
    kind.waiting = noKeys();
    kind.isInFlight = true;
    let entries: (Entry | undefined)[];
    try {
      entries = await kind.load(keys, (key, entry) => store({ [name]: { [key]: entry } }));
    } catch (error) {
      entries = keys.map(() => failed(error));
    }
    // Before the results are stored: what was asked for meanwhile is asked for again in the drawing that follows.
    kind.isInFlight = false;
    // A key without an entry would be asked for again at every drawing.
    store({
      [name]: Object.fromEntries(keys.map((key, i) => [key, entries[i] ?? failed(new Error("Not found"))])),
    });
  };

  const queue = {
    ask: (name: string, key: string, load: BatchLoader<unknown>) => {
      const kind = kinds.get(name) ?? { load, waiting: noKeys(), isInFlight: false };
      kinds.set(name, kind);
      // Whoever asks meanwhile is drawn again, and asks again, when the batch has landed.
      if (kind.isInFlight) return;
      kind.waiting[key] = true;
      if (ssr) ssr.dirty = true;
    },
    sync: async () => {
      isAskedAgain = isSyncing;
      if (isSyncing) return;
      isSyncing = true;
      do {
        isAskedAgain = false;
        await Promise.all([...kinds].map(([name, kind]) => loadBatch(name, kind)));
      } while (isAskedAgain);
      isSyncing = false;
    },
  };
  if (ssr) ssr.processRequests = queue.sync;
  return queue;
};
