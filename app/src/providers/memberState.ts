import { useSyncExternalStore } from "react";
import { signedInMember } from "@/services/account/signedInMember";

/** New values, or a function that makes them from the current state. */
type Patch<State> = Partial<State> | ((held: State) => Partial<State>);

/** A pending read or command of the member who was signed in when it began. */
export interface MemberTask<State> {
  /** Whether that member is signed in and, for a read, no newer one of its name has begun. */
  isCurrent: () => boolean;
  /** Changes nothing once another member has signed in, or a newer read of its name has begun. */
  set: (patch: Patch<State>) => void;
}

const overlay = <State>(before: State, patch: Partial<State>): State => ({ ...before, ...patch });

/**
 * Holds data of the signed-in member. Reads as `first` while nobody is signed in, and is reset when another member
 * signs in.
 */
export const createMemberState = <State extends object>(
  first: State,
  change: (before: State, patch: Partial<State>) => State = overlay,
) => {
  let owner: number | undefined;
  let state = first;
  const newest = new Map<string, object>();
  const listeners = new Set<() => void>();

  const meetMember = () => {
    const member = signedInMember.id();
    if (member === undefined || member === owner) return;
    owner = member;
    state = first;
  };

  const write = (patch: Patch<State>) => {
    state = change(state, typeof patch === "function" ? patch(state) : patch);
    for (const listener of [...listeners]) listener();
  };

  const get = () => {
    meetMember();
    return signedInMember.id() === undefined ? first : state;
  };

  return {
    get,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      const stopFollowing = signedInMember.subscribe(listener);
      return () => {
        listeners.delete(listener);
        stopFollowing();
      };
    },
    /** Writes at once, for changes that need no request. Does nothing while nobody is signed in. */
    set: (patch: Patch<State>) => {
      meetMember();
      if (signedInMember.id() !== undefined) write(patch);
    },
    /** Begins a read, or without a name a command. Of several reads with one name, only the newest may write. */
    begin: (read?: string): MemberTask<State> => {
      meetMember();
      const member = signedInMember.id();
      const isSameMember = signedInMember.mark();
      const task = {};
      if (read) newest.set(read, task);
      const isNewest = () => !read || newest.get(read) === task;
      return {
        isCurrent: () => isSameMember() && isNewest(),
        set: (patch) => {
          meetMember();
          // A response that arrives after the sign-out is stored too, for when the same member signs in again. Until
          // then `get` doesn't return it.
          if (member !== undefined && member === owner && isNewest()) write(patch);
        },
      };
    },
  };
};

/** Returns the current state, and renders the component again at each change. */
export const useMemberState = <State>(held: {
  get: () => State;
  subscribe: (listener: () => void) => () => void;
}) => useSyncExternalStore(held.subscribe, held.get);
