/*
 * Runs the player, the podcast library and the episode lists together against a fake club. Reader
 * copies the lists and the library out of the tree, and the tests call their functions as a screen
 * would. The player and the library are shared by all the tests here, so what one leaves behind
 * can reach the next.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { useContext, useState } from "react";
import { Text } from "react-native";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { AppStatusContext } from "@/providers/AppStatusProvider";
import { signedInMember } from "@/services/account/signedInMember";
import { stored } from "@/services/storedValues";
import { fakeClub, later } from "@/testing/fakeClub";
import type { PodcastContextValue, PodcastEpisode, PodcastsLibraryValue } from "@/types";
import { PlayerContextProvider } from "./PlayerContextProvider";
import { PodcastContext, PodcastProvider } from "./PodcastProvider";
import {
  PodcastsLibraryProvider,
  SinglePodcastProvider,
  usePodcastsLibrary,
  useSinglePodcast,
} from "./PodcastsLibraryProvider";
import { player } from "./player/player";
import { podcastMemoryLibrary } from "./podcasts/podcastLibrary";

/**
 * An episode as the club lists it. The app joins the two ids, so podcast 1 and episode 57 give the
 * podEpId "1-57".
 */
const episode = (
  podcastId: number,
  episodeId: number,
  more: Partial<PodcastEpisode> = {},
): PodcastEpisode => ({
  podcastId,
  episodeId,
  title: `Episode ${episodeId}`,
  coverImg: "cover.png",
  backgroundImg: "back.png",
  fileName: `${episodeId}.mp3`,
  pdpId: 1,
  pubDate: "June 3, 2025",
  fileLength: 1500,
  description: "",
  isNewestEpisode: 0,
  ...more,
});

let lists: PodcastContextValue;
let library: PodcastsLibraryValue | null;

/**
 * The drawn text is the status of episode 1-57 in the library, or "none" while there is no such
 * status.
 */
const Reader = () => {
  lists = useContext(PodcastContext);
  library = usePodcastsLibrary();
  return <Text>{useSinglePodcast()?.playerStatus?.status ?? "none"}</Text>;
};

const App = () => {
  const [account, setAccount] = useState<{ id: number; countryCode: string } | null>({
    id: 5,
    countryCode: "US",
  });
  const online = { connectionStatus: { isConnected: true } } as never;
  return (
    <AppStatusContext value={online}>
      <AccountContext value={{ account } as unknown as AccountContextValue}>
        <PlayerContextProvider>
          <PodcastsLibraryProvider>
            <PodcastProvider>
              <SinglePodcastProvider id="1-57">
                <Reader />
              </SinglePodcastProvider>
              <Text
                onPress={() => {
                  // Code outside React learns of the sign-out from this call, since the context
                  // reaches only components.
                  signedInMember.change(undefined);
                  setAccount(null);
                }}
              >
                Log out
              </Text>
            </PodcastProvider>
          </PodcastsLibraryProvider>
        </PlayerContextProvider>
      </AccountContext>
    </AppStatusContext>
  );
};

const setUp = async () => {
  // Passes through undefined because an earlier test may have left member 5 signed in.
  signedInMember.change(undefined);
  signedInMember.change(5);
  const club = fakeClub({
    "GET trlkGuest/podcast/1/episodes": [episode(1, 57, { isNewestEpisode: 1 }), episode(1, 56)],
    "GET trlkGuest/podcast/2/episodes": [episode(2, 9, { isNewestEpisode: 1 })],
    "PUT trlkGuest/episodePlayed": {},
  });
  render(<App />);
  // The lists and the library load separately, so both are awaited: the one episode of podcast 2
  // in podcastList, and 2 + 1 episodes of both podcasts in the library.
  await waitFor(() => expect([lists.podcastList.length, podcastMemoryLibrary.get().length]).toEqual([1, 3]));
  return club;
};

test("an episode plays, pauses and resumes; only the first play is sent to the club; signing out clears all", async () => {
  const club = await setUp();
  const [newest] = lists.TRLKList;
  expect([newest?.podEpId, lists.latestEpUnplayed]).toEqual(["1-57", true]);
  // The same call each time: it starts the episode, then pauses it, then resumes it.
  const tap = () => act(() => library!.playPodcast(newest!));
  await tap();
  screen.getByText("playing");
  await tap();
  screen.getByText("paused");
  await tap();
  screen.getByText("playing");
  // Three taps make one request. It carries the bare episode id 57, not the joined "1-57".
  expect(club.log.filter(({ request }) => request.startsWith("PUT"))).toEqual([
    { request: "PUT trlkGuest/episodePlayed", body: { trlkId: 57 } },
  ]);
  expect(lists.latestEpUnplayed).toBe(false);

  fireEvent.press(screen.getByText("Log out"));
  // Storage is emptied asynchronously, so it is awaited first, and the memory and the player can
  // then be read directly.
  await waitFor(async () => expect(await stored.podcasts.read()).toEqual([]));
  expect([podcastMemoryLibrary.get(), player.get().currentPlaylist]).toEqual([[], null]);
  // Having the episode's object isn't enough: playing needs its entry in the library, which is
  // gone.
  await expect(library!.playPodcast(newest!)).rejects.toThrow("Podcast missing from library");
});

// An episode saved at its very end starts over at 0, and one saved at 700 goes on from there.
test.each([
  [1500, 0],
  [700, 700],
])("saved at %d of 1500 seconds, an episode starts at %d", async (position, start) => {
  await setUp();
  const progress = { status: "inProgress", trackIndex: 0, trackName: "", timeLeft: 0, totalTime: 0 } as const;
  act(() =>
    podcastMemoryLibrary.dispatch({
      type: "progress",
      payload: { id: "1-56", progress: { ...progress, position, duration: 1500 } },
    }),
  );
  await act(() => library!.playPodcast(lists.TRLKList[1]!));
  expect(player.get().progress.position).toBe(start);
  // The player outlives the test's tree, so it is closed before the next row runs.
  await act(() => player.operations.closeAudioPlayer());
});

test("a late response for an earlier sorting is ignored, and the newest episodes stay available", async () => {
  const club = await setUp();
  // A promise that the test resolves itself, which lets it choose the order of the responses.
  const slow = later();
  const ask = (sortOption: "oldToNew" | "newToOld", filterOption: "all" | "unplayed") =>
    lists.updateSortAndFilterOptions({ sortOption, filterOption });
  club.answer({
    "GET trlkGuest/podcast/1/episodes?sort=oldToNew&filter=all": slow.promise,
    "GET trlkGuest/podcast/1/episodes?sort=newToOld&filter=unplayed": [episode(1, 56)],
  });
  // The second request is answered while the first is still open. Episode 1-1 then arrives last
  // and must not replace 1-56.
  await act(async () => {
    const first = ask("oldToNew", "all");
    await ask("newToOld", "unplayed");
    slow.resolve([episode(1, 1)]);
    await first;
  });
  expect(lists.TRLKList.map(({ podEpId }) => podEpId)).toEqual(["1-56"]);
  // The newest episodes are kept apart from the filtered list, so 1-57 is found though the filter
  // left it out.
  expect(lists.mostRecentList(true, 1).map(({ podEpId }) => podEpId)).toEqual(["1-57"]);
});

test("a search waits until the member stops typing, and its response is ignored once the field is empty", async () => {
  const club = await setUp();
  const slow = later();
  club.answer({ "GET trlkGuest/episodes?search=sea%20salt": slow.promise });
  act(() => {
    for (const text of ["s", "sea", "sea salt"]) lists.getSearchResult(text);
  });
  // Loading shows as soon as the member types, while the delay before the request still runs.
  expect(lists.searchLoading).toBe(true);
  // Three texts in quick succession lead to one request, for the last of them.
  await waitFor(() => expect(club.count("GET trlkGuest/episodes")).toBe(1));
  act(() => lists.getSearchResult(""));
  // The episode arrives after the field was emptied. It must neither fill the results nor leave
  // the loading sign on.
  await act(async () => slow.resolve([episode(1, 3)]));
  await waitFor(() => expect(lists.searchLoading).toBe(false));
  expect(lists.searchResult).toEqual([]);
});
