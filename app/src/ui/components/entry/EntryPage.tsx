/*
 * Wraps its children in an error boundary and an animated scroll view. If the page asks for it,
 * empty room is added below the content while the keyboard is up, so that the content can be
 * scrolled further.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { useKeyboardHeight } from "@/platform/keyboard";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";

/**
 * A fixed amount: the keyboard's measured height is compared with 0 but doesn't change the room.
 */
const KEYBOARD_ROOM = 300;

type EntryPageProps = { children: ReactNode; avoidsKeyboard?: boolean };

/** The scrolling page that every step of the entry flow is built on. */
export const EntryPage = ({ children, avoidsKeyboard = false }: EntryPageProps) => {
  const hasKeyboard = useKeyboardHeight() > 0;
  return (
    <ErrorBoundary>
      <ScrollViewWithAnimatedPosition>
        <View style={{ marginBottom: avoidsKeyboard && hasKeyboard ? KEYBOARD_ROOM : 0 }}>{children}</View>
      </ScrollViewWithAnimatedPosition>
    </ErrorBoundary>
  );
};
