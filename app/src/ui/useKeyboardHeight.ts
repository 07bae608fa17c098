import { useEffect, useState } from "react";
import { Keyboard } from "react-native";

/** The height of the keyboard on the screen, 0 without one. */
export const useKeyboardHeight = () => {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    // iOS tells before the keyboard moves, Android only afterwards.
    const listeners = [
      ...(["keyboardWillShow", "keyboardDidShow"] as const).map((event) =>
        Keyboard.addListener(event, ({ endCoordinates }) => setHeight(endCoordinates.height)),
      ),
      ...(["keyboardWillHide", "keyboardDidHide"] as const).map((event) =>
        Keyboard.addListener(event, () => setHeight(0)),
      ),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return height;
};
