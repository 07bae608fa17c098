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

/** A list that exists as long as the app runs and changes only through actions. */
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
    /** Calls the listener after each change. Returns the function that unsubscribes it. */
    subscribe: items.subscribe,
    /** Calls the listener after every action, even without a change. Returns the function that unsubscribes it. */
    onDispatch: (listener: DispatchListener<Item, Action>) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};

const PROGRESS_MS = 10_000;

/**
 * Stores a library on the device: progress every ten seconds, anything else at once. When the app goes to the
 * background, everything is written.
 */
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
    // Writes one after the other, so that the newest list is stored last. `stored` logs its own errors.
    writing = writing.then(() => kept.write(items)).catch(() => {});
  };
  lifecycle.subscribe((appState) => {
    if (appState !== "active") write();
  });

  /**
   * Progress may wait while the app is open and playing: more will follow. In the background the app may be closed.
   */
  const canWait = (items: Item[]) =>
    lifecycle.current() === "active" &&
    items.some(({ playerStatus }) => playerStatus?.status === "playing") &&
    Date.now() - writtenAt < PROGRESS_MS;

  return ({ action, state }: DispatchEvent<Item, { type: string }>) => {
    isRead ||= action.type === "replace";
    // The player's events also arrive before the stored list is read, or while a visitor listens. They must not
    // overwrite the stored list.
    if (!isRead || (state.length === 0 && action.type !== "replace")) return;
    unwritten = state;
    if (action.type !== "progress" || !canWait(state)) write();
  };
};

/**
 * Makes the member the owner of data stored on this device, before anything is added to it. If it belongs to another
 * member, `forget` deletes it first. Data without an owner goes to the first member who signs in.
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
