type Id = number | undefined;

let member: Id;
const listeners = new Set<() => void>();

/**
 * The id of the signed-in member, for code that waits for an answer and must notice when the member changes. Only the
 * account provider calls `change`, as soon as it holds another account or none.
 */
export const signedInMember = {
  id: () => member,
  change: (next: Id) => {
    if (next === member) return;
    member = next;
    for (const listener of [...listeners]) listener();
  },
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** Call it before a request. The returned function tells afterwards whether the same member is still signed in. */
  mark: () => {
    const asked = member;
    return () => asked === member;
  },
};
