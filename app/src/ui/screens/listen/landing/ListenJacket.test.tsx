/*
 * Holds back the loading of the audio to check that a preview expands the player only if nobody
 * closed it meanwhile.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { audio } from "@/platform/audio";
import { PlayerContextProvider } from "@/providers/PlayerContextProvider";
import { player } from "@/providers/player/player";
import { later } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Pdp } from "@/types";
import { ListenJacket } from "./ListenJacket";

const pdp = { title: "Salt Winter", audiobook: { id: 7145, title: "Salt Winter" } } as Pdp;

test.each([
  ["opens over the whole screen once it sounds", false],
  ["stays closed when it was closed before it sounded", true],
])("a preview %s", async (_what, isClosed) => {
  // Stays pending until resolved below, which leaves a moment between the press and the sound in
  // which to close the player.
  const arrival = later<void>();
  jest.spyOn(audio, "load").mockReturnValue(arrival.promise);
  renderInApp(
    <PlayerContextProvider>
      <ListenJacket pdp={pdp} />
    </PlayerContextProvider>,
  );
  fireEvent.press(screen.getByLabelText("Salt Winter"));
  if (isClosed) await act(() => player.operations.closeAudioPlayer());
  await act(async () => arrival.resolve());
  expect(player.get().showExpandedAudioPlayer).toBe(!isClosed);
  // The player is a module-wide object that both cases use, so each closes it before the next
  // begins.
  await act(() => player.operations.closeAudioPlayer());
});
