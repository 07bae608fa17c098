import { createContext, type ReactNode, useState } from "react";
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
  const [queue] = useState(() => createRequestQueue(initialData, ssr));
  return <RequestQueueContext.Provider value={queue}>{children}</RequestQueueContext.Provider>;
};
