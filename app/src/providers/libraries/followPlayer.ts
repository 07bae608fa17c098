import { appEmitter } from "@/services/appEmitter";
import type { LibraryAction } from "@/types";
import type { LibraryItem } from "./libraryReducer";

interface Library<Item, Id> {
  get: () => Item[];
  dispatch: (action: LibraryAction<Item, Id, never>) => void;
}

/** The item that the player holds: it plays or is paused. */
export const heldItem = <Item extends LibraryItem>(items: Item[]) =>
  items.find(({ playerStatus }) => playerStatus && playerStatus.status !== "stopped");

/** Turns the player's events into actions of a library. `finish` differs between audiobooks and episodes. */
export const followPlayer = <Item extends LibraryItem, Key extends keyof Item>(
  { get, dispatch }: Library<Item, Item[Key]>,
  key: Key,
  finish: (held: Item | undefined) => void,
) => {
  appEmitter.on("progressFromPlayer", ({ progress }) => {
    // Also while it is paused: the member may choose another chapter.
    const held = heldItem(get());
    if (held) dispatch({ type: "progress", payload: { id: held[key], progress } });
  });
  appEmitter.on("stopFromPlayer", () => dispatch({ type: "stop" }));
  appEmitter.on("pauseFromPlayer", () => dispatch({ type: "pause" }));
  appEmitter.on("resumeFromPlayer", () => dispatch({ type: "resume" }));
  appEmitter.on("finishFromPlayer", () => finish(heldItem(get())));
};
