/*
 * Checks that a press on a book is ignored while the phone saves power and starts a download once
 * it no longer does. The battery and the app state are fakes driven from the test, and each step
 * builds on the state left by the one before.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { AudiobooksContext, type AudiobooksContextValue } from "@/providers/AudiobooksProvider";
import { memoryLibrary } from "@/providers/audiobooks/audiobookLibrary";
import { phone } from "@/testing/phoneAppState";
import { battery } from "@/testing/phoneBattery";
import { renderInApp } from "@/testing/renderInApp";
import { PurchasedAudioBooks } from "./PurchasedAudioBooks";

const book = {
  digitalAssetId: 7,
  pdpId: 5,
  title: "Salt",
  authors: [],
  audioBookImg: "cover.png",
  backgroundImg: "back.png",
  fileName: "Salt",
  fileSize: 100,
};
const hint = "Disable low power mode to download";

test("a book can be downloaded as soon as the phone no longer saves power", async () => {
  // The context below lists only the id 7; the title that the test presses comes from this store.
  memoryLibrary.dispatch({ type: "merge", payload: [book] });
  const downloadAudiobook = jest.fn(async () => {});
  // Partial, because the test neither plays nor deletes a book: those two operations stay
  // undefined.
  const audiobooks: Partial<AudiobooksContextValue> = {
    library: [7],
    canDownload: true,
    downloadAudiobook,
    refreshFromBackend: async () => {},
  };
  await battery.save(true);
  renderInApp(
    <AudiobooksContext value={audiobooks as AudiobooksContextValue}>
      <PurchasedAudioBooks isOnline setShowOffLineToast={() => {}} whenEmpty={null} />
    </AudiobooksContext>,
    { account: {} },
  );
  const tapBook = () => fireEvent.press(screen.getByText("Salt"));
  await screen.findByText(hint);
  tapBook();
  expect(downloadAudiobook).not.toHaveBeenCalled();

  // Changed first while the app is in the background, then while it is in front.
  phone.leave();
  await battery.save(false);
  phone.comeBack();
  // Lets pending promises settle, so that the new reading has reached the screen before the hint
  // is looked for.
  await act(async () => {});
  expect(screen.queryByText(hint)).toBeNull();
  await battery.save(true);
  screen.getByText(hint);
  await battery.save(false);
  tapBook();
  // The first press made no call, so this one comes from the second press.
  expect(downloadAudiobook).toHaveBeenCalledWith(7);
});
