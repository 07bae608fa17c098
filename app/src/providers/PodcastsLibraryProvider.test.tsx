import { act, render } from "@testing-library/react-native";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { AppStatusContext } from "@/providers/AppStatusProvider";
import { signedInMember } from "@/services/account/signedInMember";
import { stored } from "@/services/storedValues";
import type { PodcastLibraryItem } from "@/types";
import { makeAudioStateRecorder } from "./libraries/createLibrary";
import { PodcastsLibraryProvider } from "./PodcastsLibraryProvider";
import { podcastMemoryLibrary } from "./podcasts/podcastLibrary";

const App = ({ id }: { id?: number }) => (
  <AppStatusContext value={{ connectionStatus: { isConnected: false } } as never}>
    <AccountContext value={{ account: id && { id } } as AccountContextValue}>
      <PodcastsLibraryProvider />
    </AccountContext>
  </AppStatusContext>
);

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));
const heard = () => podcastMemoryLibrary.get().map(({ podEpId }) => podEpId);

test("the next member on this phone does not take over how far the former one listened", async () => {
  await stored.podcasts.write([{ podEpId: "1-57" } as PodcastLibraryItem]);
  signedInMember.change(1);
  const { rerender } = render(<App id={1} />);
  await settle();
  expect(heard()).toEqual(["1-57"]);

  signedInMember.change(2);
  rerender(<App id={2} />);
  await settle();
  expect(heard()).toEqual([]);
});

test("a player's event before the stored episodes are read doesn't overwrite them", async () => {
  podcastMemoryLibrary.dispatch({ type: "replace", payload: [] });
  await settle();
  await stored.podcasts.write([{ podEpId: "1-57" } as PodcastLibraryItem]);
  podcastMemoryLibrary.dispatch({ type: "pause" });
  await settle();
  expect(await stored.podcasts.read()).toHaveLength(1);
});

test("an episode that plays before the library is read doesn't overwrite the stored ones", async () => {
  const write = jest.fn(async () => {});
  const record = makeAudioStateRecorder<PodcastLibraryItem>({ write });
  const state = [{ podEpId: "1-57" } as PodcastLibraryItem];
  record({ action: { type: "merge" }, state });
  await settle();
  expect(write).not.toHaveBeenCalled();
  record({ action: { type: "replace" }, state: [] });
  record({ action: { type: "merge" }, state });
  await settle();
  expect(write).toHaveBeenLastCalledWith(state);
});
