import { useEffect, useState } from "react";
import { KeyboardEvents } from "react-native-keyboard-controller";

/**
 * The height of the keyboard on the screen, 0 without one. On Android, React Native's own events know of the app's
 * window alone, and each frame has one of its own.
 */
export const useKeyboardHeight = () => {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    // A keyboard that leaves with its frame is told of only afterwards.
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
