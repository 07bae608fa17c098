import { createContext, type ReactNode, useContext, useState } from "react";
import { Animated } from "react-native";

type ScrollPosition = { scrollPositionY: Animated.Value };

/** Without a provider the whole app shares one offset: that of the scrolling page in front. */
const ScrollPositionContext = createContext<ScrollPosition>({ scrollPositionY: new Animated.Value(0) });

export const useScrollPosition = () => useContext(ScrollPositionContext);

/** Gives its subtree a scroll offset of its own. */
export const ScrollPositionProvider = ({ children }: { children: ReactNode }) => {
  const [position] = useState<ScrollPosition>(() => ({ scrollPositionY: new Animated.Value(0) }));
  return <ScrollPositionContext value={position}>{children}</ScrollPositionContext>;
};
