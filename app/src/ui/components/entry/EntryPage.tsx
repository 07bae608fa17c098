import { type ReactNode, useEffect, useState } from "react";
import { Keyboard, View } from "react-native";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";

const KEYBOARD_ROOM = 300;

type EntryPageProps = { children: ReactNode; avoidsKeyboard?: boolean };

/** The scrolling page that every step of the entry flow is built on. */
export const EntryPage = ({ children, avoidsKeyboard = false }: EntryPageProps) => {
  const [bottom, setBottom] = useState(0);

  useEffect(() => {
    if (!avoidsKeyboard) return;
    const showing = Keyboard.addListener("keyboardWillShow", () => setBottom(KEYBOARD_ROOM));
    const hiding = Keyboard.addListener("keyboardWillHide", () => setBottom(0));
    return () => {
      showing.remove();
      hiding.remove();
    };
  }, [avoidsKeyboard]);

  return (
    <ErrorBoundary>
      <ScrollViewWithAnimatedPosition keyboardShouldPersistTaps="handled">
        <View style={{ marginBottom: bottom }}>{children}</View>
      </ScrollViewWithAnimatedPosition>
    </ErrorBoundary>
  );
};
