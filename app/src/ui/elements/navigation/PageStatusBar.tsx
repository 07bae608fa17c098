import { StatusBar } from "react-native";
import { useIsPageInFront } from "@/navigation/useIsPageInFront";

/** Colours the phone's clock for its page, for as long as that lies in front: the one drawn last would win. */
export const PageStatusBar = ({ onDark = false }: { onDark?: boolean }) =>
  useIsPageInFront() && <StatusBar barStyle={onDark ? "light-content" : "dark-content"} />;
