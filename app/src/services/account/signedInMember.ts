import { createShared } from "@/platform/createShared";

const member = createShared<number | undefined>(undefined);

/**
 * The id of the signed-in member, for code that waits for a response and must notice when the member changes. Only the
 * account provider calls `change`, as soon as it holds another account or none.
 */
export const signedInMember = {
  id: member.get,
  change: (next: number | undefined) => {
    if (next !== member.get()) member.set(next);
  },
  subscribe: member.subscribe,
  /** Call it before a request. The returned function tells afterwards whether the same member is still signed in. */
  mark: () => {
    const asked = member.get();
    return () => asked === member.get();
  },
};
