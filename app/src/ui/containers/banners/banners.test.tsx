/*
 * Covers the closing, pressing and placing of two banners. Fake timers are used throughout, so the
 * slide of `DismissableBanner` and the collapse of `MessageBanner` finish when a test advances the
 * clock. Layout does not happen by itself here, which is why one test fires a layout event with a
 * height of its own.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { emptyPlayer, PlayerContext } from "@/providers/PlayerContextProvider";
import { createAppStore } from "@/store";
import { setHideNavigationTabBar, setShowMiniTray } from "@/store/actions";
import { renderInApp } from "@/testing/renderInApp";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { DismissableBanner } from "./DismissableBanner";
import { MessageBanner } from "./MessageBanner";

/**
 * Its contents do not matter to the banner, which asks just whether a playlist is there.
 */
const heard = { id: 7, bookTitle: "The Salt Gate", cover: "", tracks: [] };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a dismissable banner tells its owner once that it has slid away", () => {
  const onClose = jest.fn();
  renderInApp(<DismissableBanner onClose={onClose}>Offline</DismissableBanner>);
  const close = screen.getByLabelText("Close");
  fireEvent.press(close);
  // The second press falls within the slide and must not lead to a second call.
  fireEvent.press(close);
  act(() => jest.advanceTimersByTime(600));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test("the end of a page can be scrolled out from under a banner, until it is closed", () => {
  const endOfPage = () => screen.queryByTestId("footRoom")?.props.style.height ?? 0;
  renderInApp(
    <>
      <ScrollViewWithAnimatedPosition />
      <DismissableBanner bottom={90}>Offline</DismissableBanner>
    </>,
  );
  // The part that the phone's own buttons cover.
  const edge = endOfPage();
  expect(edge).toBe(52);
  fireEvent(screen.getByText(/Offline/), "layout", { nativeEvent: { layout: { height: 120 } } });
  // At least the banner's 120 plus its `bottom` of 90 must be free.
  expect(endOfPage()).toBeGreaterThanOrEqual(210);
  // No time passes after this press, so the room has to be given back at the start of the slide,
  // not at its end.
  fireEvent.press(screen.getByLabelText("Close"));
  expect(endOfPage()).toBe(edge);
});

test("only the words of a call to action are pressable, when there is one", () => {
  const press = jest.fn();
  const banner = (ctaText?: string) => (
    <DismissableBanner ctaText={ctaText} onCtaPress={press}>
      Offline
    </DismissableBanner>
  );
  const { rerender } = renderInApp(banner("Retry"));
  fireEvent.press(screen.getByText(/Offline/));
  expect(press).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText("Retry"));
  expect(press).toHaveBeenCalledTimes(1);
  // Without the call to action, the same press on the message now reaches the handler.
  rerender(banner());
  fireEvent.press(screen.getByText(/Offline/));
  expect(press).toHaveBeenCalledTimes(2);
});

// The first three rows keep `fixedSubmit` on, to show that with a playlist the tray and the hidden
// tab bar outrank it, and that it outranks the playlist alone.
test.each([
  [{ playlist: true, tray: true, fixedSubmit: true }, 250],
  [{ playlist: true, hiddenTabs: true, fixedSubmit: true }, 110],
  [{ playlist: true, fixedSubmit: true }, 120],
  [{ playlist: true }, 80],
  [{ tray: true }, 190],
  [{}, 40],
])("with %j a message banner stands %i above the bottom", (standing, bottom) => {
  const { playlist, tray, hiddenTabs, fixedSubmit } = {
    ...{ playlist: false, tray: false, hiddenTabs: false, fixedSubmit: false },
    ...standing,
  };
  const store = createAppStore();
  store.dispatch(setShowMiniTray(tray && 1401));
  store.dispatch(setHideNavigationTabBar(hiddenTabs));
  render(
    <Provider store={store}>
      <PlayerContext.Provider value={{ ...emptyPlayer, currentPlaylist: playlist ? heard : null }}>
        <MessageBanner bannerText="Voted" forFixedSubmit={fixedSubmit} />
      </PlayerContext.Provider>
    </Provider>,
  );
  // The root is the banner's floating view, the one that carries `bottom`.
  expect(screen.root).toHaveStyle({ bottom });
});

test("a message banner without `autoClose` stays until its owner removes it", () => {
  const onClose = jest.fn();
  render(
    <Provider store={createAppStore()}>
      <MessageBanner bannerText="Voted" autoClose={false} closeBannerCB={onClose} />
    </Provider>,
  );
  fireEvent.press(screen.getByLabelText("Close"));
  // Twice the 500 ms after which a self-closing banner would be gone.
  act(() => jest.advanceTimersByTime(1000));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.getByText("Voted")).toBeOnTheScreen();
});
