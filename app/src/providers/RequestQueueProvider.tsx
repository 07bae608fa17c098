import { createContext, type ReactNode, useEffect, useMemo, useRef, useState } from "react";
import type { RequestEntry } from "@/types";
import {
  type BatchLoader,
  createRequestQueue,
  type RequestCache,
  type ServerRendering,
} from "./requestQueue";

export interface RequestQueue {
  /** Answers at once, with a pending entry while the record is not there yet. To be called while drawing. */
  getData: <T>(kind: string, key: number | string, load: BatchLoader<T>) => RequestEntry<T>;
  /** Loads what has been asked for. To be called after drawing. */
  sync: () => Promise<void>;
}

export const RequestQueueContext = createContext<RequestQueue | undefined>(undefined);

const pendingEntry: RequestEntry<never> = { pending: true, error: null, data: null };

interface RequestQueueProviderProps {
  children?: ReactNode;
  initialData?: RequestCache;
  ssr?: ServerRendering;
}

/** Every record is loaded at most once per run; a failed one stays failed. */
export const RequestQueueProvider = ({ children, initialData, ssr }: RequestQueueProviderProps) => {
  const [cache, setCache] = useState(ssr?.data ?? initialData ?? {});
  const isMounted = useRef(true);
  const [queue] = useState(() =>
    createRequestQueue((results) => {
      if (!isMounted.current) return;
      setCache((present) => {
        const next = { ...present };
        for (const kind of Object.keys(results)) {
          // Without a prototype, as keys come from links too.
          next[kind] = Object.assign(Object.create(null), present[kind], results[kind]);
        }
        return next;
      });
    }, ssr),
  );

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  // A new value for every new cache: it makes each user ask again.
  const value = useMemo<RequestQueue>(
    () => ({
      getData: <T,>(kind: string, key: number | string, load: BatchLoader<T>) => {
        const known = cache[kind];
        if (known && Object.hasOwn(known, key)) return known[key] as RequestEntry<T>;
        queue.ask(kind, String(key), load);
        return pendingEntry;
      },
      sync: queue.sync,
    }),
    [cache, queue],
  );
  return <RequestQueueContext.Provider value={value}>{children}</RequestQueueContext.Provider>;
};
