/*
 * Holds one request queue for its subtree and hands it down through context. The queue is replaced
 * when the store's cycle id changes, and consumers then get the new one.
 */
import { createContext, type ReactNode, useState } from "react";
import { useAppSelector } from "@/store";
import {
  createRequestQueue,
  type RequestCache,
  type RequestQueue,
  type ServerRendering,
} from "./requestQueue";

export const RequestQueueContext = createContext<RequestQueue | undefined>(undefined);

interface RequestQueueProviderProps {
  children?: ReactNode;
  initialData?: RequestCache;
  ssr?: ServerRendering;
}

export const RequestQueueProvider = ({ children, initialData, ssr }: RequestQueueProviderProps) => {
  const month = useAppSelector((state) => state.store?.currentCycle?.id);
  const [held, setHeld] = useState(() => ({ month, queue: createRequestQueue(initialData, ssr) }));
  // The app may stay open for weeks, and in a new month the same category names hold other books.
  if (month !== undefined && month !== held.month) {
    // From undefined to 7 the queue stays, with its initial data; from 7 to 8 an empty one
    // replaces it. Storing the month also stops the next render from setting state again.
    setHeld({ month, queue: held.month === undefined ? held.queue : createRequestQueue() });
  }
  return <RequestQueueContext.Provider value={held.queue}>{children}</RequestQueueContext.Provider>;
};
