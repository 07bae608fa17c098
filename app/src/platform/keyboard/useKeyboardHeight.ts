import { useEffect, useState } from "react";
import { KeyboardEvents } from "react-native-keyboard-controller";

/**
 * The height of the keyboard on the screen, 0 without one. React Native's own events won't do: on Android they only
 * report the keyboard of the app's window, and each `Modal` has a window of its own.
 */
export const useKeyboardHeight = () => {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    // When a `Modal` closes together with its keyboard, only the "Did" event is sent.
    const listeners = [
      ...(["keyboardWillShow", "keyboardDidShow"] as const).map((event) =>
        KeyboardEvents.addListener(event, (keyboard) => setHeight(keyboard.height)),
      ),
      ...(["keyboardWillHide", "keyboardDidHide"] as const).map((event) =>
        KeyboardEvents.addListener(event, () => setHeight(0)),
      ),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return height;
};
