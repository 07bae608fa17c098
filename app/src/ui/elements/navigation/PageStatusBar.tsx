import { StatusBar } from "react-native";
import { useIsPageInFront } from "@/navigation/useIsPageInFront";

/**
 * Sets the status bar's colour, only while its page is in front. Otherwise the page that rendered last would set it.
 */
export const PageStatusBar = ({ onDark = false }: { onDark?: boolean }) =>
  useIsPageInFront() && <StatusBar barStyle={onDark ? "light-content" : "dark-content"} />;
