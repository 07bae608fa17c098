/*
 * Tests how modals behave together with touches, the app's state and the in-app browser. The
 * browser is replaced by a promise that a test settles itself, and fake timers let the tests step
 * over waiting times. Sheets are rendered through `renderInApp`, then driven by presses, drags and
 * layout events, and judged by what is visible or by how often the close callbacks ran.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { browser } from "@/platform/browser";
import { drag, scrollsFrom } from "@/testing/drag";
import { clearPage } from "@/testing/PhoneModal";
import { phone } from "@/testing/phoneAppState";
import { renderInApp } from "@/testing/renderInApp";
import { OutsidePressRoot } from "@/ui/elements/shared/OutsidePressRoot";
import { EditModal } from "./EditModal";
import { PageModal } from "./PageModal";
import { SlideModal } from "./SlideModal";

/**
 * The `mock` prefix is required: Jest lifts `jest.mock` above the imports and lets its factory
 * refer to outer variables only if their names begin that way.
 */
let mockCloseBrowser = () => {};
jest.mock("expo-web-browser", () => ({
  openBrowserAsync: () =>
    new Promise<void>((close) => {
      // Hands the promise's resolver to the test, so the browser counts as open until the test
      // calls it.
      mockCloseBrowser = close;
    }),
}));

beforeEach(() => {
  clearPage();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * Runs the timers inside `act`, so that state changes they cause are rendered before the next
 * expectation.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

it("opens the next modal after two that have closed together", () => {
  const page = (isEdited: boolean) => (
    <>
      {isEdited && (
        <EditModal editHeader="Shipping" closeAction={() => {}}>
          <PageModal visible title="Choose an address" />
        </EditModal>
      )}
      <SlideModal visible={!isEdited}>
        <Text>Ship my box?</Text>
      </SlideModal>
    </>
  );
  const { rerender } = renderInApp(page(true));
  expect(screen.getByText("Choose an address")).toBeTruthy();
  // One render removes both the edit page and the page modal inside it, and in the same step asks
  // for the sheet. The second that follows gives the sheet time to get its turn.
  rerender(page(false));
  wait(1000);
  expect(screen.queryByText("Choose an address")).toBeNull();
  expect(screen.getByText("Ship my box?")).toBeTruthy();
});

it("scrolls with the finger on a text of a page modal and of a tall sheet", () => {
  renderInApp(
    <EditModal editHeader="A sample" closeAction={() => {}}>
      <Text>Chapter one</Text>
      <SlideModal visible>
        <Text>Terms</Text>
      </SlideModal>
    </EditModal>,
  );
  expect(scrollsFrom(screen.getByText("Chapter one"))).toBe(true);
  const sheet = screen.getByTestId("sheet-content");
  // Content of 900 in a frame of 700 exceeds the limit of 701, so the sheet becomes scrollable
  // without `scrollableContent`.
  fireEvent(sheet, "layout", { nativeEvent: { layout: { height: 700 } } });
  fireEvent(sheet, "contentSizeChange", 390, 900);
  expect(scrollsFrom(screen.getByText("Terms"))).toBe(true);
});

it("asks only the visible sheet to close when something lies over the app", () => {
  const [closeVisible, closeHidden] = [jest.fn(), jest.fn()];
  renderInApp(
    <>
      <SlideModal visible closeAction={closeVisible} />
      <SlideModal visible={false} closeAction={closeHidden} />
    </>,
  );
  phone.cover();
  phone.leave();
  // Covering and then leaving the app must add up to one request, not one for each step.
  expect([closeVisible.mock.calls.length, closeHidden.mock.calls.length]).toEqual([1, 0]);
});

it("makes way for the in-app browser until that is closed", async () => {
  renderInApp(
    <SlideModal visible>
      <Text onPress={() => void browser.open("https://readvane.example/terms")}>Terms of use</Text>
    </SlideModal>,
  );
  const terms = screen.getByText("Terms of use");
  fireEvent.press(terms);
  expect(terms).not.toBeVisible();
  // Settles the pending promise as if the browser had been closed; the async `act` lets the code
  // that awaits it finish first.
  await act(async () => mockCloseBrowser());
  expect(terms).toBeVisible();
});

it("comes back at the next touch if the in-app browser never reported that it was closed", () => {
  renderInApp(
    <OutsidePressRoot>
      <Text>Gift a book</Text>
      <SlideModal visible>
        <Text onPress={() => void browser.open("https://readvane.example/terms")}>Terms of use</Text>
      </SlideModal>
    </OutsidePressRoot>,
  );
  const terms = screen.getByText("Terms of use");
  fireEvent.press(terms);
  // A drag over no distance is a plain touch. Right after the press it must not bring the sheet
  // back; the same touch two seconds later must, although the browser's promise is still pending.
  drag(screen.getByText("Gift a book"), 0);
  expect(terms).not.toBeVisible();
  wait(2000);
  drag(screen.getByText("Gift a book"), 0);
  expect(terms).toBeVisible();
});

it("closes the sheet that is pulled down, and not the one that it lies over", () => {
  const [closeOuter, closeInner] = [jest.fn(), jest.fn()];
  const sheets = (isInnerLocked: boolean) => (
    <SlideModal visible closeAction={closeOuter}>
      <Text>Your review</Text>
      <SlideModal visible closeAction={closeInner} isLocked={isInnerLocked}>
        <Text>Guidelines</Text>
      </SlideModal>
    </SlideModal>
  );
  const { rerender } = renderInApp(sheets(false));
  drag(screen.getByText("Guidelines"), 91);
  expect(closeInner).toHaveBeenCalledTimes(1);
  // With the inner sheet locked, the second pull may close neither: the inner count stays at 1,
  // and the pull must not pass through to the outer sheet.
  rerender(sheets(true));
  drag(screen.getByText("Guidelines"), 91);
  expect(closeInner).toHaveBeenCalledTimes(1);
  expect(closeOuter).not.toHaveBeenCalled();
});
