import { jest } from "@jest/globals";
import { act } from "@testing-library/react-native";
import { type ReactNode, type Ref, useImperativeHandle, useRef } from "react";
import { DeviceEventEmitter, Platform, ScrollView, type ScrollViewProps } from "react-native";

const CONTROLLER = "KeyboardController::";

/**
 * Sends the keyboard's events, for a field on the page or in a `Modal` (`isInFrame`). React Native sends its "Will"
 * events on iOS only, and on Android nothing at all for a `Modal`.
 */
const tell = (event: "Show" | "Hide", height: number, isInFrame: boolean) =>
  act(() => {
    for (const when of ["Will", "Did"]) {
      const name = `keyboard${when}${event}`;
      if (Platform.OS === "ios" || (when === "Did" && !isInFrame)) {
        DeviceEventEmitter.emit(name, { endCoordinates: { height } });
      }
      DeviceEventEmitter.emit(CONTROLLER + name, { height });
    }
  });
export const openKeyboard = ({ isInFrame = false } = {}) => tell("Show", 336, isInFrame);
export const closeKeyboard = ({ isInFrame = false } = {}) => tell("Hide", 0, isInFrame);

/** Called each time a page scrolls the focused field into view. */
export const assureFocusedInputVisible = jest.fn();

// What follows stands for react-native-keyboard-controller.
export const KeyboardProvider = ({ children }: { children: ReactNode }) => children;

export const KeyboardEvents = {
  addListener: (event: string, listener: (keyboard: { height: number }) => void) =>
    DeviceEventEmitter.addListener(CONTROLLER + event, listener),
};

type Props = ScrollViewProps & { ref?: Ref<ScrollView> };

export const KeyboardAwareScrollView = ({ ref, ...props }: Props) => {
  const scroller = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => Object.assign(scroller.current!, { assureFocusedInputVisible }));
  return <ScrollView {...props} ref={scroller} />;
};
