import { jest } from "@jest/globals";
import { act } from "@testing-library/react-native";
import { type ReactNode, type Ref, useImperativeHandle, useRef } from "react";
import { DeviceEventEmitter, Platform, ScrollView, type ScrollViewProps } from "react-native";

/** Only iOS tells of the keyboard before it moves. */
const tell = (event: "Show" | "Hide", height: number) =>
  act(() => {
    const told = { endCoordinates: { height } };
    if (Platform.OS === "ios") DeviceEventEmitter.emit(`keyboardWill${event}`, told);
    DeviceEventEmitter.emit(`keyboardDid${event}`, told);
  });
export const openKeyboard = () => tell("Show", 336);
export const closeKeyboard = () => tell("Hide", 0);

/** Called for each time that a page asks for the field that is written in. */
export const assureFocusedInputVisible = jest.fn();

// What follows stands for react-native-keyboard-controller.
export const KeyboardProvider = ({ children }: { children: ReactNode }) => children;

type Props = ScrollViewProps & { ref?: Ref<ScrollView> };

export const KeyboardAwareScrollView = ({ ref, ...props }: Props) => {
  const scroller = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => Object.assign(scroller.current!, { assureFocusedInputVisible }));
  return <ScrollView {...props} ref={scroller} />;
};
