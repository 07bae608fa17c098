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

/** What is asked, with everything that the question depends on. It is logged, so it holds nothing personal. */
export type ReadName = string | readonly (string | number | boolean | undefined)[];

/** A member's answers are found by nobody else. */
export const keyOf = (name: ReadName, member = signedInMember.id()): QueryKey => [member ?? "nobody", name];

// React gathers the drawings by itself.
notifyManager.setScheduler(queueMicrotask);

/**
 * What the open pages have read. An answer leaves with the last page that shows it. One that got lost is asked for
 * again when the app wakes or the connection is back; one that has arrived stays until somebody knows it to be old.
 */
export const clubReads = new QueryClient({
  defaultOptions: {
    queries: {
      // Without a connection a question fails at once, and the page says what it can.
      networkMode: "always",
      refetchOnReconnect: true,
      retry: false,
      staleTime: Number.POSITIVE_INFINITY,
      // Each page asks when it opens, also where another one has the answer.
      refetchOnMount: "always",
      // A slow page is drawn a while before it begins to listen, so no timer may say when an answer leaves.
      gcTime: Number.POSITIVE_INFINITY,
      // Answers may hold drawn texts, which can't be compared.
      structuralSharing: false,
    },
  },
});

/** Takes an answer away after the last page that shows it. */
export const forgetUnread = (hash: string) =>
  notifyManager.schedule(() => {
    const reads = clubReads.getQueryCache();
    const query = reads.get(hash);
    if (query?.getObserversCount() === 0) reads.remove(query);
  });

/** Lets the device tell when the app wakes and when the connection is back; yields the call that ends it. */
export const followDevice = () => {
  focusManager.setEventListener((setFocused) =>
    lifecycle.subscribe((state) => setFocused(state === "active")),
  );
  onlineManager.setEventListener((setOnline) => network.followSignal(setOnline));
  clubReads.mount();
  return () => clubReads.unmount();
};

/**
 * Asks again for what got lost. A phone that has just woken up needs a moment before anything gets through: this is for
 * whoever knows that the club can be reached.
 */
export const readLost = () =>
  clubReads.refetchQueries(
    { type: "active", predicate: ({ state }) => state.status === "error" },
    { cancelRefetch: false },
  );

/**
 * Asks for what has just changed: an older question that is still under way counts no more, and whoever waits for it
 * gets this answer.
 */
export const readNewest = <Answer>(name: ReadName, read: () => Promise<Answer>) => {
  const queryKey = keyOf(name);
  void clubReads.getQueryCache().find({ queryKey })?.cancel({ silent: true });
  return clubReads.fetchQuery({ queryKey, queryFn: read, staleTime: 0, gcTime: 0 });
};
