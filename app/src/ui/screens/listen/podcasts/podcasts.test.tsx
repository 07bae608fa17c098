/*
 * Renders the podcast pages in the app's test frame with a hand-made podcast context, then checks
 * what a member sees, where a press leads and which context functions are called. `episode` builds
 * the records and `show` draws a page with them. Most context functions are mocks that change
 * nothing, so a test plays the provider's part itself by passing changed values through `change`.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { PodcastContext } from "@/providers/PodcastProvider";
import { PodcastsLibraryProvider } from "@/providers/PodcastsLibraryProvider";
import { podcastMemoryLibrary } from "@/providers/podcasts/podcastLibrary";
import { logEvent } from "@/services/analytics/analyticsService";
import { notStarted } from "@/services/audio/listeningProgress";
import { toPodcastLibraryObject } from "@/services/podcasts/toPodcastLibraryObject";
import { setAppFeatures } from "@/store/actions";
import { later } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { AppFeature, PodcastContextValue, PodcastLibraryItem } from "@/types";
import { PodcastDetails } from "./PodcastDetails";
import { PodcastsListenScreen } from "./PodcastsListenScreen";
import { TourlarkComponent } from "./TourlarkComponent";

/**
 * Sends one raw record through the converter and takes the single result, so derived fields such
 * as `podEpId` aren't written by hand. `more` is spread last and wins over the defaults. The date
 * lies in the current year, for which the rows show "June 3" without a year.
 */
const episode = (podcastId: number, episodeId: number, more = {}) =>
  toPodcastLibraryObject([
    {
      podcastId,
      episodeId,
      title: `Episode ${episodeId}`,
      coverImg: "cover.png",
      backgroundImg: "back.png",
      fileName: `${episodeId}.mp3`,
      pdpId: 1401,
      pdp: { id: 1401, title: `Book ${episodeId}` },
      pubDate: `June 3, ${new Date().getFullYear()}`,
      fileLength: 1500,
      description: "<p>On <em>doubt</em></p>",
      isNewestEpisode: 0,
      ...more,
    },
  ])[0]!;

/**
 * Episode 8 is new and has a book, while 7 is played and has neither book nor description, so one
 * list covers both cases.
 */
const tourlark = [
  episode(1, 8, { isNewestEpisode: 1 }),
  episode(1, 7, { hasUserPlayed: true, pdp: undefined, description: null }),
];
const readlark = [episode(2, 101, { pubDate: "May 3, 2019" })];

/**
 * `lists` overrides parts of the context, and `status` is that of the feature switch for
 * Tourlark's search.
 */
const show = (
  element: ReactElement,
  params: object,
  lists: Partial<PodcastContextValue> = {},
  status = "Active",
) => {
  const value = {
    TRLKList: tourlark,
    podcastList: readlark,
    searchResult: [],
    searchLoading: false,
    getSearchResult: jest.fn(),
    updateSortAndFilterOptions: jest.fn(async () => {}),
    ...lists,
  } as unknown as PodcastContextValue;
  // Each redraw starts from the first value, so changes don't add up: one that the next call
  // leaves out is undone.
  const draw = (changed = {}) => <PodcastContext value={{ ...value, ...changed }}>{element}</PodcastContext>;
  const app = renderInApp(draw(), { account: { id: 1 }, params: { ...params } });
  // The switch is set after the first render. `act` finishes the redraw that follows before the
  // test looks at the screen.
  act(() => {
    app.store.dispatch(setAppFeatures([{ feature: "Show TRLK Search", status } as AppFeature]));
  });
  return { ...app, value, change: (changed: Partial<PodcastContextValue>) => app.rerender(draw(changed)) };
};

// The library is one store for the whole module, so without this an item from one test would still
// be there in the next.
beforeEach(() => podcastMemoryLibrary.dispatch({ type: "replace", payload: [] }));

const SEARCH = "Search episodes by author or book";

test("Tourlark's list stays while a search runs, and is then replaced by the results", () => {
  const { value, change } = show(<PodcastsListenScreen />, { podcastType: "TRLK" });
  expect(screen.getAllByText("Episode 8")).toHaveLength(1);
  // The mock only records the text, so no search starts by itself and the next step sets
  // `searchLoading` by hand.
  fireEvent.changeText(screen.getByLabelText(SEARCH), "salt");
  expect(value.getSearchResult).toHaveBeenCalledWith("salt");
  change({ searchLoading: true });
  screen.getByText("Episode 8");
  expect(screen.queryByText("Drats, we can’t find that.")).toBeNull();
  // With a text typed and the loading over, the empty `searchResult` replaces the list, and its
  // length of 0 brings the message.
  change({ searchLoading: false });
  screen.getByText("Drats, we can’t find that.");
  expect(screen.queryByText("Episode 8")).toBeNull();
  // An empty text ends the search in `useEpisodeList` at once, so the whole list is back without
  // any change to the context.
  fireEvent.press(screen.getByLabelText("Clear text"));
  expect(value.getSearchResult).toHaveBeenLastCalledWith("");
  screen.getByText("Episode 8");
});

// Tourlark loses its search when the switch isn't active. The other podcast has none even when it
// is, and a missing type behaves like the other podcast.
test.each([
  ["TRLK", "Beta", "Episode 8"],
  ["RDLK", "Active", "Episode 101"],
  [undefined, "Active", "Episode 101"],
])("podcast %s has no search while its switch is %s", (podcastType, status, title) => {
  show(<PodcastsListenScreen />, { podcastType }, {}, status);
  screen.getByText(title);
  expect(screen.queryByLabelText(SEARCH)).toBeNull();
});

test("the page loads a missing list, and after a failure loads it again on request", async () => {
  // The first call rejects. Later ones return a promise that nobody can resolve, so the page keeps
  // loading until the list comes through the context.
  const readList = jest.fn(() => later<void>().promise).mockRejectedValueOnce(new Error("lost"));
  const { change } = show(<PodcastsListenScreen />, { podcastType: "RDLK" }, { podcastList: [], readList });
  screen.getByLabelText("Loading");
  fireEvent.press(await screen.findByText("Refresh now"));
  await screen.findByLabelText("Loading");
  // The first call is the page's own, made because its list is empty, and the second comes from
  // "Refresh now".
  expect(readList.mock.calls).toEqual([["RDLK"], ["RDLK"]]);
  change({ podcastList: readlark });
  screen.getByText("Episode 101");
  expect(screen.queryByLabelText("Loading")).toBeNull();
});

test("a row tells how far the member got", () => {
  const progress = { ...notStarted, status: "inProgress" as const };
  const item: PodcastLibraryItem = {
    ...readlark[0]!,
    progress,
    playerStatus: { status: "playing", isPlayable: true },
  };
  // `PodcastCard` passes no progress on, so "In progress" can reach the row only from this library
  // item, through the row's provider.
  podcastMemoryLibrary.dispatch({ type: "replace", payload: [item] });
  const { unmount } = show(<PodcastsListenScreen />, { podcastType: "RDLK" });
  // The length of 1500 seconds shows as 1500 / 60 = 25 minutes, and a date from a past year keeps
  // its year.
  for (const text of ["May 3, 2019", "25 min", "In progress"]) screen.getByText(text);
  unmount();
  show(<PodcastsListenScreen />, { podcastType: "TRLK" });
  // Both Tourlark episodes have the same date, hence two matches.
  expect(screen.getAllByText("June 3")).toHaveLength(2);
  for (const text of ["New", "Played", "Book 8"]) screen.getByText(text);
  expect(screen.queryByText("Book 7")).toBeNull();
});

test('the sheet changes the list at "View results" alone', () => {
  const { value } = show(<PodcastsListenScreen />, { podcastType: "RDLK" });
  fireEvent.press(screen.getByLabelText("Sort and filter"));
  fireEvent.press(screen.getByText("Unplayed"));
  fireEvent.press(screen.getByText("Oldest to newest"));
  // Up to here the presses have changed only the sheet's own draft.
  expect(value.updateSortAndFilterOptions).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText("View results"));
  const options = { sortOption: "oldToNew", filterOption: "unplayed" };
  // The second argument is `isTRLK`, false for this podcast.
  expect(value.updateSortAndFilterOptions).toHaveBeenCalledWith(options, false);
});

test("a row opens its episode with the params that a reload in the browser needs", () => {
  const { went } = show(<PodcastsListenScreen />, { podcastType: "RDLK" });
  fireEvent.press(screen.getByText("Episode 101"));
  // `episodeParams` adds the number and the podcast type to the record, and `useEpisode` needs the
  // number when the record itself is gone.
  expect(went()).toEqual([["podcastsDetails", { ...readlark[0], episodeId: 101, podcastType: "RDLK" }]]);
});

test("a page that a link opened fills in once its episode is here", async () => {
  const answer = later<PodcastLibraryItem>();
  const getEpisode = jest.fn(() => answer.promise);
  // The number is a string here, as it is when it comes from an address, and without a `podEpId`
  // the page has to fetch.
  const { went } = show(<PodcastDetails />, { podcastType: "TRLK", episodeId: "8" }, { getEpisode });
  // The play button is drawn only with an episode, and the answer is still pending.
  expect(screen.queryByLabelText("podcastPlayButton")).toBeNull();
  await act(async () => answer.resolve(tourlark[0]!));
  expect(getEpisode).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText("See more"));
  screen.getByText("See less");
  fireEvent.press(screen.getByText("Book 8"));
  fireEvent.press(screen.getByText("See all episodes"));
  // `went` names the nested navigation by its inner screen, so "See all episodes" appears as
  // `podcasts` and not as the tab navigator.
  expect(went()).toEqual([
    ["pdp", { itemId: 1401, pageTitle: "Book 8" }],
    ["podcasts", { podcastType: "TRLK" }],
  ]);
  const properties = { podcast: "TRLK", pdpId: 1401 };
  expect(logEvent).toHaveBeenCalledWith("clicked_pdp_from_edp", properties);
  expect(logEvent).toHaveBeenCalledWith("clicked_see_all_episodes_from_edp", properties);
});

test("a failed fetch leaves the link to the podcast, and an episode that is passed in isn't fetched", async () => {
  const getEpisode = jest.fn(async () => Promise.reject(new Error("gone")));
  const { unmount } = show(<PodcastDetails />, { podcastType: "TRLK", episodeId: "99" }, { getEpisode });
  // An empty `act` lets the rejected promise and the redraw after it settle.
  await act(async () => {});
  screen.getByText("See all episodes");
  expect(screen.queryByText(/failed to load/)).toBeNull();
  unmount();
  show(<PodcastDetails />, { ...readlark[0], episodeId: 101 }, { getEpisode });
  screen.getByText("Episode 101");
  // The one call belongs to the first page. The second has a `podEpId` in its params, so
  // `useEpisode` returns them without a fetch.
  expect(getEpisode).toHaveBeenCalledTimes(1);
});

test("an episode that the library doesn't hold yet plays all the same", async () => {
  const page = (
    <PodcastsLibraryProvider>
      <PodcastDetails />
    </PodcastsLibraryProvider>
  );
  // The real library provider is needed here, since the press must merge the episode into a
  // library that was emptied before the test.
  show(page, tourlark[0]!);
  await act(async () => {});
  fireEvent.press(screen.getByLabelText("podcastPlayButton"));
  // The selected state comes from `toggled(isPlaying)`, so it shows that the merged episode's
  // status came back to the button through the page's provider.
  expect(screen.getByLabelText("podcastPlayButton")).toBeSelected();
});

test("Tourlark's own list names no progress", () => {
  const progress = { ...notStarted, status: "inProgress" as const };
  // Episode 7 has progress in the library, so the row would have something to tell. It still says
  // "Played", from `hasUserPlayed`, because `TRLKCard` passes an empty progress.
  podcastMemoryLibrary.dispatch({ type: "replace", payload: [{ ...tourlark[1]!, progress }] });
  const { went } = show(<TourlarkComponent />, {});
  screen.getByText("Played");
  expect(screen.queryByText("In progress")).toBeNull();
  fireEvent.press(screen.getByText("Episode 8"));
  // The same kind of press leads to `trlkDetails` here and to `podcastsDetails` in the Listen tab.
  expect(went()[0]?.[0]).toBe("trlkDetails");
});
