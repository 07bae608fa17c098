/*
 * Tests `useKeyboardScroll` with fake timers and made-up positions: the keyboard opens, the page
 * jumps after a short wait, and then the focused field is brought into view. The cases check how
 * far the jump goes and that a page under an edit modal doesn't move.
 */
import { act } from "@testing-library/react-native";
import { createRef } from "react";
import { type ScrollView, TextInput } from "react-native";
import { KeyboardScrollView } from "@/platform/keyboard";
import { SheetTurnsProvider } from "@/providers/SheetTurnsProvider";
import { assureFocusedInputVisible, openKeyboard } from "@/testing/fakeKeyboard";
import { renderInApp } from "@/testing/renderInApp";
import { EditModal } from "@/ui/elements/shared/modals/EditModal";
import { useKeyboardScroll } from "./useKeyboardScroll";

const page = createRef<ScrollView>();
const Page = () => {
  useKeyboardScroll(page, { y: 135, animated: true, isOff: false });
  return <KeyboardScrollView ref={page} />;
};

/**
 * Answers a measurement at once with the given top, a width of 350 and a height of 54.
 */
const at = (top: number) => ({
  measureInWindow: (tell: (...place: number[]) => void) => tell(0, top, 350, 54),
});

// The content starts at 0 and `MARGIN` is 110. A field at 500 allows a jump of up to 390, so the
// wanted 135 stands. A field at 200 allows only 90, which replaces the 135.
it.each([
  ["a low field stays in view, and the page jumps", 500, 135],
  ["a high field isn't taken under the header", 200, 90],
])("%s", async (_what, top, y) => {
  jest.useFakeTimers();
  renderInApp(<Page />);
  const scrollTo = jest.spyOn(page.current!, "scrollTo");
  jest.spyOn(page.current!, "getInnerViewRef").mockReturnValue(at(0) as never);
  jest.spyOn(TextInput.State, "currentlyFocusedInput").mockReturnValue(at(top) as never);
  openKeyboard();
  // This covers the 100 ms that the listener waits. The positions arrive through promises, so
  // `act` has to be async for the jump to be done by the next line.
  await act(async () => jest.advanceTimersByTime(100));
  expect(scrollTo).toHaveBeenCalledWith({ y, animated: true });
  expect(assureFocusedInputVisible).not.toHaveBeenCalled();
  // The field is shown `JUMP_MS` after the jump, which is why it must not have happened above.
  await act(async () => jest.advanceTimersByTime(1000));
  expect(assureFocusedInputVisible).toHaveBeenCalledTimes(1);
});

it("stays where it is while the member types into an edit modal over it", async () => {
  jest.useFakeTimers();
  renderInApp(
    <SheetTurnsProvider>
      <Page />
      <EditModal editHeader="Shipping" closeAction={() => {}} />
    </SheetTurnsProvider>,
  );
  const scrollTo = jest.spyOn(page.current!, "scrollTo");
  openKeyboard();
  // Well past the wait of 100 ms, so a scroll that was due would have happened by now.
  await act(async () => jest.advanceTimersByTime(1000));
  expect(scrollTo).not.toHaveBeenCalled();
});
