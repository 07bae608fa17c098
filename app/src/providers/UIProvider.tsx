import { createContext, type ReactNode, useContext, useState } from "react";

type UIContextValue = {
  /** 0: no request; any other value asks the current page to scroll there (1 is the top). */
  scrollToPosition: number;
  setScrollToPosition: (position: number) => void;
};

export const UIContext = createContext<UIContextValue>({
  scrollToPosition: 0,
  setScrollToPosition: () => {},
});

export const useUIContext = () => useContext(UIContext);

export const UIProvider = ({ children }: { children: ReactNode }) => {
  const [scrollToPosition, setScrollToPosition] = useState(0);
  return <UIContext value={{ scrollToPosition, setScrollToPosition }}>{children}</UIContext>;
};
