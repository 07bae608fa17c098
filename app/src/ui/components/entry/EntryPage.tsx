import type { ReactNode } from "react";
import { View } from "react-native";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { useHasKeyboard } from "@/ui/containers/frames/useHasKeyboard";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";

const KEYBOARD_ROOM = 300;

type EntryPageProps = { children: ReactNode; avoidsKeyboard?: boolean };

/** The scrolling page that every step of the entry flow is built on. */
export const EntryPage = ({ children, avoidsKeyboard = false }: EntryPageProps) => {
  const hasKeyboard = useHasKeyboard();
  return (
    <ErrorBoundary>
      <ScrollViewWithAnimatedPosition keyboardShouldPersistTaps="handled">
        <View style={{ marginBottom: avoidsKeyboard && hasKeyboard ? KEYBOARD_ROOM : 0 }}>{children}</View>
      </ScrollViewWithAnimatedPosition>
    </ErrorBoundary>
  );
};
