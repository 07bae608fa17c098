import { useEffect, useState } from "react";
import { Keyboard } from "react-native";

/** Whether the keyboard covers the lower half of the page. Only iOS announces that. */
export const useHasKeyboard = () => {
  const [hasKeyboard, setHasKeyboard] = useState(false);
  useEffect(() => {
    const showing = Keyboard.addListener("keyboardWillShow", () => setHasKeyboard(true));
    const hiding = Keyboard.addListener("keyboardWillHide", () => setHasKeyboard(false));
    return () => {
      showing.remove();
      hiding.remove();
    };
  }, []);
  return hasKeyboard;
};
