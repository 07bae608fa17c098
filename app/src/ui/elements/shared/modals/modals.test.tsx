/*
 * Tests what the modals share: how they are closed, what they tell the hosting screen, and who may
 * be shown when several want to be. Close callbacks are mocks that change nothing, so a modal
 * stays requested until a test renders it differently. That separates a request to close from the
 * closing itself. The second half wraps sheets in SheetTurnsProvider and advances fake timers to
 * follow one sheet giving way to the next.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Fragment, type ReactNode } from "react";
import { StatusBar, Text } from "react-native";
import { SheetTurnsProvider } from "@/providers/SheetTurnsProvider";
import { appEmitter } from "@/services/appEmitter";
import { renderInApp } from "@/testing/renderInApp";
import { PageStatusBar } from "@/ui/elements/navigation/PageStatusBar";
import { EditModal } from "./EditModal";
import { PageModal } from "./PageModal";
import { PopupWithBackground } from "./PopupWithBackground";
import { SlideModal } from "./SlideModal";

it("closes a sheet by a press beside it only when told so", () => {
  const close = jest.fn();
  const sheet = (closeByTouchOutside: boolean) => (
    <SlideModal visible closeAction={close} closeByTouchOutside={closeByTouchOutside} title="Sort by" />
  );
  const { rerender } = renderInApp(sheet(false));
  // The button for closing exists only if a press beside the sheet has an effect; otherwise
  // assistive technology would offer an action that does nothing.
  expect(screen.queryByRole("button", { name: "Close" })).toBeNull();
  rerender(sheet(true));
  fireEvent.press(screen.getByRole("button", { name: "Close" }));
  expect(close).toHaveBeenCalledTimes(1);
});

it("tells the hosting screen of an edit page until the page is gone", () => {
  const { rerender, params } = renderInApp(<EditModal editHeader="Edit email" closeAction={() => {}} />);
  expect(params()).toEqual({ isModal: true });
  // Replaces the whole edit page, so the parameter has to be reset by the cleanup at unmounting
  // and not by a change of a prop.
  rerender(<Text>Box</Text>);
  expect(params()).toEqual({ isModal: false });
});

it("tells the hosting screen of a popup, and of its end by the system's back action", () => {
  const { params } = renderInApp(<PopupWithBackground visible closeAction={() => {}} />);
  expect(params()).toEqual({ isModal: true });
  // Calls the system's handler directly. `visible` stays true and `closeAction` does nothing, so
  // the reset must come from the handler itself.
  act(() => screen.getByLabelText("PopupWithBackground").props.onRequestClose());
  expect(params()).toEqual({ isModal: false });
});

it.each([true, false])(
  "shows the phone's clock on its white edge, also over a dark page (%s)",
  (noHeader) => {
    // The page asks for a status bar suited to a dark background first; the modal has to add its
    // own after it, with or without a header.
    renderInApp(
      <>
        <PageStatusBar onDark />
        <PageModal visible noHeader={noHeader} />
      </>,
    );
    // Of several status bars the last one counts.
    expect(screen.UNSAFE_getAllByType(StatusBar).at(-1)?.props.barStyle).toBe("dark-content");
  },
);

it("leaves without an answer as a link opens another screen", () => {
  const [answer, leave] = [jest.fn(), jest.fn()];
  renderInApp(<PageModal visible closeAction={answer} onRequestClose={leave} />);
  // A link that leaves the sheet is no answer from the member, so `closeAction` must stay silent
  // and only `onRequestClose` runs.
  appEmitter.emit("leaveSheets", {});
  expect([answer.mock.calls.length, leave.mock.calls.length]).toEqual([0, 1]);
});

it("opens over its own page only, unless it is for any page; one that a link has closed opens again there", () => {
  const close = jest.fn();
  const { cover, uncover } = renderInApp(
    <>
      <PopupWithBackground visible closeAction={close}>
        <Text>renewal</Text>
      </PopupWithBackground>
      <PopupWithBackground visible closeAction={close} overAnyPage>
        <Text>badge</Text>
      </PopupWithBackground>
    </>,
  );
  // Lists the texts in this fixed order, whatever order the popups lie in.
  const shown = () => ["renewal", "badge"].filter((text) => screen.queryByText(text));
  cover();
  expect(shown()).toEqual(["badge"]);
  act(() => appEmitter.emit("leaveSheets", {}));
  expect(shown()).toEqual([]);
  // Both popups return because their `visible` was true all along. The link hid them without
  // calling `close`, so their owners still want them shown.
  uncover();
  expect(shown()).toEqual(["renewal", "badge"]);
  expect(close).not.toHaveBeenCalled();
});

describe("two modals at a time", () => {
  const shown = () => ["first", "second"].filter((text) => screen.queryByText(text));
  const close = jest.fn();
  // `inside` places another sheet among the children, which is how the last test tells a contained
  // sheet from a neighbour.
  const first = (visible: boolean, inside?: ReactNode) => (
    <SlideModal visible={visible} closeAction={close}>
      <Text>first</Text>
      {inside}
    </SlideModal>
  );
  const second = (closesOthers = false) => (
    <SlideModal visible closesOthers={closesOthers}>
      <Text>second</Text>
    </SlideModal>
  );
  // The index as key keeps each frame's identity between renders, so adding a second sheet doesn't
  // remount the first and lose its place in front.
  const page = (...frames: ReactNode[]) => (
    <SheetTurnsProvider>
      {frames.map((frame, i) => (
        <Fragment key={i}>{frame}</Fragment>
      ))}
    </SheetTurnsProvider>
  );

  beforeEach(() => {
    jest.useFakeTimers();
    // The tests of this block share one mock, so calls from an earlier test would otherwise be
    // counted again.
    close.mockClear();
  });
  afterEach(() => jest.useRealTimers());

  it("closes both when a link opens another screen, also the one that still waits for its turn", () => {
    const card = (text: string) => (
      <PopupWithBackground visible closeAction={close} overAnyPage>
        <Text>{text}</Text>
      </PopupWithBackground>
    );
    const { cover } = renderInApp(page(card("first"), card("second")));
    cover();
    expect(shown()).toEqual(["first"]);
    act(() => appEmitter.emit("leaveSheets", {}));
    // Gives the waiting popup ample time to take the free place, which proves that the link has
    // closed it as well and not merely the one in front.
    act(() => jest.advanceTimersByTime(1000));
    expect(shown()).toEqual([]);
  });

  it("waits until the one in front has left the screen", () => {
    const { rerender } = renderInApp(page(first(true), second()));
    expect(shown()).toEqual(["first"]);
    rerender(page(first(false), second()));
    // The first sheet is already told to hide, but still occupies the screen after 400 ms. The
    // second may appear only once it is gone, which the check at 600 ms confirms.
    act(() => jest.advanceTimersByTime(400));
    expect(shown()).toEqual(["first"]);
    act(() => jest.advanceTimersByTime(200));
    expect(shown()).toEqual(["second"]);
    expect(close).not.toHaveBeenCalled();
  });

  it("asks the one in front to close when a press opened the new one", () => {
    const { rerender } = renderInApp(page(first(true)));
    rerender(page(first(true), second(true)));
    expect(close).toHaveBeenCalledTimes(1);
    // The first sheet stays because the mock doesn't lower `visible`; the new one may ask, but
    // must not push it away.
    expect(shown()).toEqual(["first"]);
  });

  it("doesn't ask one to close that the same press has closed", () => {
    const { rerender } = renderInApp(page(first(true)));
    // Both changes arrive in one render, so the first sheet is already closing when the second
    // asks for the place. A further `closeAction` would answer for the member twice.
    rerender(page(first(false), second(true)));
    act(() => jest.advanceTimersByTime(600));
    expect(close).not.toHaveBeenCalled();
    expect(shown()).toEqual(["second"]);
  });

  it("opens at once over the one that contains it", () => {
    renderInApp(page(first(true, second())));
    // No timer is advanced here: a contained sheet must not wait for its container, which would
    // stay open as long as the sheet inside is wanted.
    expect(shown()).toEqual(["first", "second"]);
  });
});

it("scrolls only if it is too tall, so that a swipe closes it otherwise", () => {
  renderInApp(
    <SlideModal visible>
      <Text>Skip confirmed.</Text>
    </SlideModal>,
  );
  // Looked up anew at each use, so the props belong to the latest render. Content of 300 in a
  // frame of 300 stays still; content of 500 passes the limit of 301.
  const scroller = () => screen.getByTestId("sheet-content");
  fireEvent(scroller(), "layout", { nativeEvent: { layout: { height: 300 } } });
  fireEvent(scroller(), "contentSizeChange", 320, 300);
  expect(scroller().props.alwaysBounceVertical).toBe(false);
  fireEvent(scroller(), "contentSizeChange", 320, 500);
  expect(scroller().props.alwaysBounceVertical).toBe(true);
});
