import {
  focusManager,
  notifyManager,
  onlineManager,
  QueryClient,
  type QueryKey,
} from "@tanstack/react-query";
import { lifecycle } from "@/platform/lifecycle";
import { network } from "@/platform/network";
import { signedInMember } from "@/services/account/signedInMember";

/** The name of a read, with everything that its response depends on. It is logged, so it holds nothing personal. */
export type ReadName = string | readonly (string | number | boolean | undefined)[];

/** The cache key holds the member's id, so that nobody gets another member's responses. */
export const keyOf = (name: ReadName, member = signedInMember.id()): QueryKey => [member ?? "nobody", name];

// Notifies components without the default timer: React batches their renders by itself.
notifyManager.setScheduler(queueMicrotask);

/**
 * The cache of what the open pages have read. A response is removed with the last page that shows it. A failed read is
 * repeated when the app wakes or the connection returns; a response that has arrived stays until it is invalidated.
 */
export const clubReads = new QueryClient({
  defaultOptions: {
    queries: {
      // Without a connection a read fails at once instead of waiting, so that the page can say so.
      networkMode: "always",
      refetchOnReconnect: true,
      retry: false,
      staleTime: Number.POSITIVE_INFINITY,
      // Each page reads when it opens, even if another one has the response.
      refetchOnMount: "always",
      // React may render long before it subscribes; a timer could drop the response in between.
      gcTime: Number.POSITIVE_INFINITY,
      // Responses may hold React elements, which can't be compared.
      structuralSharing: false,
    },
  },
});

/** Removes a response from the cache once no page shows it. */
export const forgetUnread = (hash: string) =>
  notifyManager.schedule(() => {
    const reads = clubReads.getQueryCache();
    const query = reads.get(hash);
    if (query?.getObserversCount() === 0) reads.remove(query);
  });

/**
 * Listens for the app's wake and the connection's return, which repeat failed reads. Returns the function that ends it.
 */
export const followDevice = () => {
  focusManager.setEventListener((setFocused) =>
    lifecycle.subscribe((state) => setFocused(state === "active")),
  );
  onlineManager.setEventListener((setOnline) => network.followSignal(setOnline));
  clubReads.mount();
  return () => clubReads.unmount();
};

/**
 * Repeats the failed reads of the open pages. Call it once the club is known to be reachable: the reads that start
 * right at a phone's wake may fail.
 */
export const readLost = () =>
  clubReads.refetchQueries(
    { type: "active", predicate: ({ state }) => state.status === "error" },
    { cancelRefetch: false },
  );

/**
 * Reads what has just changed. An older read of the same name that is still pending is cancelled, and its callers get
 * this response.
 */
export const readNewest = <Answer>(name: ReadName, read: () => Promise<Answer>) => {
  const queryKey = keyOf(name);
  void clubReads.getQueryCache().find({ queryKey })?.cancel({ silent: true });
  return clubReads.fetchQuery({ queryKey, queryFn: read, staleTime: 0, gcTime: 0 });
};
