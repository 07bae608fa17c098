import { createShared } from "@/platform/createShared";
import { lifecycle } from "@/platform/lifecycle";
import { signedInMember } from "@/services/account/signedInMember";
import type { LibraryItem } from "./libraryReducer";

interface DispatchEvent<Item, Action> {
  action: Action;
  /** The list after the action. */
  state: Item[];
}
type DispatchListener<Item, Action> = (event: DispatchEvent<Item, Action>) => void;

/** A list that lives as long as the app and changes by actions alone. */
export const createLibrary = <Item, Action extends { type: string }>(
  reduce: (items: Item[], action: Action) => Item[],
) => {
  const items = createShared<Item[]>([]);
  const listeners = new Set<DispatchListener<Item, Action>>();
  return {
    get: items.get,
    dispatch: (action: Action) => {
      const state = reduce(items.get(), action);
      if (state !== items.get()) items.set(state);
      for (const listener of [...listeners]) listener({ action, state });
    },
    /** Called after each change; yields the call that ends it. */
    subscribe: items.subscribe,
    /** Hears every action, also one that changes nothing; yields the call that ends it. */
    onDispatch: (listener: DispatchListener<Item, Action>) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};

const PROGRESS_MS = 10_000;

/** Keeps a library in the store: its progress now and then, everything else, and a hidden app, at once. */
export const makeAudioStateRecorder = <Item extends LibraryItem>(kept: {
  write: (items: Item[]) => Promise<void>;
}) => {
  let unwritten: Item[] | undefined;
  let writtenAt = 0;
  let writing = Promise.resolve();
  let isRead = false;

  const write = () => {
    const items = unwritten;
    if (!items) return;
    unwritten = undefined;
    writtenAt = Date.now();
    // One after the other, so that the newest list lies there in the end. The store logs its own failures.
    writing = writing.then(() => kept.write(items)).catch(() => {});
  };
  lifecycle.subscribe((appState) => {
    if (appState !== "active") write();
  });

  /** While something plays in front of the member, more progress is sure to come. */
  const canWait = (items: Item[]) =>
    lifecycle.current() === "active" &&
    items.some(({ playerStatus }) => playerStatus?.status === "playing") &&
    Date.now() - writtenAt < PROGRESS_MS;

  return ({ action, state }: DispatchEvent<Item, { type: string }>) => {
    isRead ||= action.type === "replace";
    // The player's events, or what a visitor plays, also reach a list that was not read: what is kept outlives them.
    if (!isRead || (state.length === 0 && action.type !== "replace")) return;
    unwritten = state;
    if (action.type !== "progress" || !canWait(state)) write();
  };
};

/**
 * Makes what this device keeps the member's own, before anything is added to it: `forget` empties what another one
 * has left. What nobody owns belongs to the first who signs in.
 */
export const claimKept = async (
  keptOwner: { read: () => Promise<number | null>; write: (owner: number) => Promise<void> },
  member: number,
  forget: () => void | Promise<void>,
) => {
  const isSameMember = signedInMember.mark();
  const owner = await keptOwner.read();
  if (owner === member || !isSameMember()) return;
  if (owner !== null) await forget();
  await keptOwner.write(member);
};
