/*
 * Works out the next list of a library from the current list and an action, without changing the
 * old list or its items. `changeItems` picks the case by the action's type and hands most of the
 * work on: `updateRecord` patches the item with a given key value, and `withStatus` moves the
 * player status of the whole list on. Items that an action doesn't touch stay the same objects.
 */
import { finished } from "@/services/audio/listeningProgress";
import type { LibraryAction, ListeningProgress, PlayerStatus, Playlist } from "@/types";

export interface LibraryItem {
  progress?: ListeningProgress;
  playerStatus?: PlayerStatus;
  playlist?: Playlist;
}

const stopped: PlayerStatus = { status: "stopped", isPlayable: false };

/** Changes one item of a list and leaves the others as they are. */
export const updateRecord = <Item, Key extends keyof Item>(
  items: Item[],
  key: Key,
  id: Item[Key],
  patch: Partial<Item> | ((item: Item) => Partial<Item>),
) =>
  items.map((item) =>
    item[key] === id ? { ...item, ...(typeof patch === "function" ? patch(item) : patch) } : item,
  );

const withStatus = <Item extends LibraryItem>(
  items: Item[],
  next: (status: PlayerStatus["status"]) => PlayerStatus["status"],
) =>
  items.map((item) => {
    // An item without a status counts as stopped, so stopping it returns the same object and adds
    // no status.
    const before = item.playerStatus ?? stopped;
    const status = next(before.status);
    return status === before.status ? item : { ...item, playerStatus: { ...before, status } };
  });

/** The actions that audiobooks and episodes have in common. Any other action leaves the list as it is. */
export const changeItems = <Item extends LibraryItem, Key extends keyof Item, ServerItem>(
  items: Item[],
  key: Key,
  action: LibraryAction<Item, Item[Key], ServerItem>,
): Item[] => {
  const change = (id: Item[Key], patch: LibraryItem) => updateRecord(items, key, id, patch as Partial<Item>);
  switch (action.type) {
    case "replace":
      return action.payload;
    case "progress":
      return change(action.payload.id, { progress: action.payload.progress });
    case "finish":
      return change(action.payload, { progress: finished });
    case "playlist":
      return change(action.payload.id, { playlist: action.payload.playlist });
    case "play": {
      const playerStatus: PlayerStatus = { status: "playing", isPlayable: true };
      // Everything is stopped first, then the chosen item is set to playing, so an item that
      // played before doesn't stay held beside the new one. An id that isn't in the list therefore
      // just stops everything.
      return updateRecord(
        withStatus(items, () => "stopped"),
        key,
        action.payload,
        {
          playerStatus,
        } as Partial<Item>,
      );
    }
    case "stop":
      return withStatus(items, () => "stopped");
    case "pause":
      return withStatus(items, (status) => (status === "playing" ? "paused" : status));
    case "resume":
      return withStatus(items, (status) => (status === "paused" ? "playing" : status));
    default:
      return items;
  }
};
