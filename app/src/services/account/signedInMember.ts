type Id = number | undefined;

let member: Id;
const listeners = new Set<() => void>();

/**
 * Who is signed in, for everything that waits for an answer. The account provider alone says who it is, as
 * soon as it holds another account or none.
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
  /** Taken before the question; once the answer is there, it tells whether the same member is signed in. */
  mark: () => {
    const asked = member;
    return () => asked === member;
  },
};
