import { createContext, useContext } from "react";
import { useUIContext } from "@/providers/UIProvider";

/** Where the award's page is sent: the nominees, and the ballot after a pick and for a pick. */
export const places = { top: 1, nominees: 800, newPick: 330, ballot: 250 } as const;

type ScrollPage = (position: number) => void;

export const AwardPageContext = createContext<ScrollPage>(() => {});

/** Moves the award's page, also to the place that it was sent to before and has left since. */
export const useAwardScroll = (): ScrollPage => {
  const { setScrollToPosition } = useUIContext();
  const scrollPage = useContext(AwardPageContext);
  return (position) => {
    setScrollToPosition(position);
    scrollPage(position);
  };
};
