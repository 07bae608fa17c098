import { act } from "@testing-library/react-native";
import { createRef } from "react";
import type { ScrollView } from "react-native";
import { KeyboardScrollView } from "@/platform/keyboard";
import { assureFocusedInputVisible, openKeyboard } from "@/testing/fakeKeyboard";
import { renderInApp } from "@/testing/renderInApp";
import { useKeyboardScroll } from "./useKeyboardScroll";

const page = createRef<ScrollView>();
const Page = () => {
  useKeyboardScroll(page, { y: 135, animated: true, isOff: false });
  return <KeyboardScrollView ref={page} />;
};

it("brings the field back that the page's jump has taken out of view", () => {
  jest.useFakeTimers();
  renderInApp(<Page />);
  const scrollTo = jest.spyOn(page.current!, "scrollTo");
  openKeyboard();
  act(() => jest.advanceTimersByTime(100));
  expect(scrollTo).toHaveBeenCalledWith({ y: 135, animated: true });
  expect(assureFocusedInputVisible).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1000));
  expect(assureFocusedInputVisible).toHaveBeenCalledTimes(1);
});
