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
  // A phone keeps the app open for weeks, and a new month has other books under the same names.
  if (month !== undefined && month !== held.month) {
    setHeld({ month, queue: held.month === undefined ? held.queue : createRequestQueue() });
  }
  return <RequestQueueContext.Provider value={held.queue}>{children}</RequestQueueContext.Provider>;
};
