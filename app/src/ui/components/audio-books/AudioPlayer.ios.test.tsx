/*
 * Checks on iOS that the expanded player offers an AirPlay button for both a book and an episode,
 * and that opening its menu is logged. The player is drawn from a context value built on
 * `emptyPlayer`, so no sound is involved.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { emptyPlayer, PlayerContext } from "@/providers/PlayerContextProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { renderInApp } from "@/testing/renderInApp";
import type { Playlist } from "@/types";
import { AudioPlayerComp } from "./AudioPlayer";

const book: Playlist = {
  id: 7,
  bookTitle: "The Salt Gate",
  cover: "",
  tracks: [{ id: 0, url: "0.mp3", title: "One", artist: "" }],
};

test.each([
  ["a book", book, ["Speed", "Device", "Chapters", "Sleep"]],
  ["an episode", { ...book, podcastType: "TRLK" as const }, ["Speed", "Device", "Sleep"]],
])("the sound of %s can go to another device", async (_, currentPlaylist, tiles) => {
  const value = { ...emptyPlayer, currentPlaylist, showExpandedAudioPlayer: true };
  renderInApp(
    <PlayerContext value={value}>
      <AudioPlayerComp exp158={0} />
    </PlayerContext>,
  );
  // The labels are compared in screen order; an episode has no "Chapters".
  const labels = await screen.findAllByText(/^(Speed|Device|Chapters|Sleep)$/);
  expect(labels.flatMap(({ props }) => props.children)).toEqual(tiles);
  // The button is looked up by the name of its native view, which the query's types accept only
  // with the cast.
  const button = screen.UNSAFE_getByType("VideoAirPlayButton" as never);
  expect(button.props).toMatchObject({ prioritizeVideoDevices: false });
  fireEvent(button, "beginPresentingRoutes");
  const report = { productTitle: "The Salt Gate", productId: 7, speed: null };
  expect(logEvent).toHaveBeenCalledWith("open_menu_deviceSelect", report);
});
