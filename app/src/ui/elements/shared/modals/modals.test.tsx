import { act, fireEvent, screen } from "@testing-library/react-native";
import { AppState, type AppStateStatus, Text } from "react-native";
import { renderInApp } from "@/testing/renderInApp";
import { EditModal } from "./EditModal";
import { PopupWithBackground } from "./PopupWithBackground";
import { SlideModal } from "./SlideModal";

it("asks only the visible sheet to close when the app turns inactive", () => {
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, "addEventListener").mockImplementation((_type, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  const [closeVisible, closeHidden] = [jest.fn(), jest.fn()];
  renderInApp(
    <>
      <SlideModal visible closeAction={closeVisible} />
      <SlideModal visible={false} closeAction={closeHidden} />
    </>,
  );
  for (const listener of listeners) listener("inactive");
  expect([closeVisible.mock.calls.length, closeHidden.mock.calls.length]).toEqual([1, 0]);
});

it("closes a sheet by a press beside it only when told so", () => {
  const close = jest.fn();
  const sheet = (closeByTouchOutside: boolean) => (
    <SlideModal visible closeAction={close} closeByTouchOutside={closeByTouchOutside} title="Sort by" />
  );
  const { rerender } = renderInApp(sheet(false));
  expect(screen.queryByRole("button", { name: "Close" })).toBeNull();
  rerender(sheet(true));
  fireEvent.press(screen.getByRole("button", { name: "Close" }));
  expect(close).toHaveBeenCalledTimes(1);
});

it("tells the hosting screen of an edit page until the page is gone", () => {
  const { rerender, params } = renderInApp(<EditModal editHeader="Edit email" closeAction={() => {}} />);
  expect(params()).toEqual({ isModal: true });
  rerender(<Text>Box</Text>);
  expect(params()).toEqual({ isModal: false });
});

it("tells the hosting screen of a popup, and of its end by the system's back action", () => {
  const { params } = renderInApp(<PopupWithBackground visible closeAction={() => {}} />);
  expect(params()).toEqual({ isModal: true });
  act(() => screen.getByLabelText("PopupWithBackground").props.onRequestClose());
  expect(params()).toEqual({ isModal: false });
});
