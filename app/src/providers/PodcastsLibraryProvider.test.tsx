/*
 * Checks that stored listening progress outlives restarts, early player events and a very long
 * list, and that it doesn't pass to another member. The library in memory and the storage are
 * shared by these tests, so each one first sets the content that it relies on.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, render } from "@testing-library/react-native";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { AppStatusContext } from "@/providers/AppStatusProvider";
import { signedInMember } from "@/services/account/signedInMember";
import { notStarted } from "@/services/audio/listeningProgress";
import { toPodcastLibraryObject } from "@/services/podcasts/toPodcastLibraryObject";
import { stored } from "@/services/storedValues";
import type { PodcastEpisode, PodcastLibraryItem } from "@/types";
import { makeAudioStateRecorder } from "./libraries/createLibrary";
import { PodcastsLibraryProvider } from "./PodcastsLibraryProvider";
import { podcastMemoryLibrary } from "./podcasts/podcastLibrary";

/**
 * Offline, so nothing is merged from the club: what the library holds comes from storage or from a
 * test's own dispatch.
 */
const App = ({ id }: { id?: number }) => (
  <AppStatusContext value={{ connectionStatus: { isConnected: false } } as never}>
    <AccountContext value={{ account: id && { id } } as AccountContextValue}>
      <PodcastsLibraryProvider />
    </AccountContext>
  </AppStatusContext>
);

/**
 * The provider gives no promise for its reads and writes, so a short real wait lets them finish.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));
const heard = () => podcastMemoryLibrary.get().map(({ podEpId }) => podEpId);

test("the next member on this phone does not take over how far the former one listened", async () => {
  // Stored without an owner, so member 1 may claim the list.
  await stored.podcasts.write([{ podEpId: "1-57" } as PodcastLibraryItem]);
  signedInMember.change(1);
  const { rerender } = render(<App id={1} />);
  await settle();
  expect(heard()).toEqual(["1-57"]);

  // Must come before the rerender: restoring notes the signed-in member when it starts, and drops
  // its result if that member has changed since.
  signedInMember.change(2);
  rerender(<App id={2} />);
  await settle();
  expect(heard()).toEqual([]);
});

test("a player's event before the stored episodes are read doesn't overwrite them", async () => {
  podcastMemoryLibrary.dispatch({ type: "replace", payload: [] });
  await settle();
  await stored.podcasts.write([{ podEpId: "1-57" } as PodcastLibraryItem]);
  // The library in memory is empty at this point, and writing that state would lose the stored
  // episode.
  podcastMemoryLibrary.dispatch({ type: "pause" });
  await settle();
  expect(await stored.podcasts.read()).toHaveLength(1);
});

test("an episode that plays before the library is read doesn't overwrite the stored ones", async () => {
  const write = jest.fn(async () => {});
  // A recorder of its own has seen no action yet, whatever the other tests have dispatched to the
  // shared library.
  const record = makeAudioStateRecorder<PodcastLibraryItem>({ write });
  const state = [{ podEpId: "1-57" } as PodcastLibraryItem];
  record({ action: { type: "merge" }, state });
  await settle();
  expect(write).not.toHaveBeenCalled();
  // A replace is what the provider dispatches once storage is read. From then on, a merge may be
  // written.
  record({ action: { type: "replace" }, state: [] });
  record({ action: { type: "merge" }, state });
  await settle();
  expect(write).toHaveBeenLastCalledWith(state);
});

/** Android stores a text of more than 2 MB, but never reads it again. */
const readAsAndroid = () => {
  const getItem = jest.spyOn(AsyncStorage, "getItem");
  // Fetched before the mock is changed, because the new implementation calls it. Fetched later, it
  // would be the new one, calling itself without end.
  const read = getItem.getMockImplementation()!;
  getItem.mockImplementation(async (key) => {
    const text = await read(key);
    if (text && text.length > 2 * 1024 * 1024) throw new Error("Row too big to fit into CursorWindow");
    return text;
  });
};

test("an Android phone still knows 600 begun episodes after a restart when the club lists 3000", async () => {
  readAsAndroid();
  const listed = toPodcastLibraryObject(
    Array.from({ length: 3000 }, (_, episodeId) => {
      const title = `Episode ${episodeId}`;
      // Ten characters 300 times make 3000 for each episode, so 3000 episodes hold 9 million
      // characters of description alone. That is far over the limit of 2,097,152, and storing the
      // list whole would make it unreadable.
      return { podcastId: 1, episodeId, title, description: "On doubt. ".repeat(300) } as PodcastEpisode;
    }),
  );
  const before = listed.map((episode, i) => {
    // The position equals the index, so progress that ends up on the wrong episode shows.
    const begun = { ...notStarted, status: "inProgress" as const, position: i };
    return { ...episode, progress: i < 600 ? begun : notStarted };
  });
  podcastMemoryLibrary.dispatch({ type: "replace", payload: before });
  // An owner other than member 1, such as one left by an earlier test, would have the stored
  // episodes cleared on restoring.
  await stored.podcastsOwner.write(1);

  signedInMember.change(1);
  render(<App id={1} />);
  await settle();
  // Stands in for the club's list after the restart. It brings the episodes back without the
  // member's progress, so the merge must keep the progress that was restored.
  podcastMemoryLibrary.dispatch({ type: "merge", payload: listed });
  const played = ({ playlist, progress }: PodcastLibraryItem) => ({ playlist, progress });
  expect(podcastMemoryLibrary.get().map(played)).toEqual(before.map(played));
});
