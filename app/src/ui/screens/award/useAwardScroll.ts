import { createContext, useContext } from "react";

/** Where the award's page is sent: the nominees, and the ballot after a pick and for a pick. */
export const places = { top: 1, nominees: 800, newPick: 330, ballot: 250 } as const;

export const AwardPageContext = createContext<(position: number) => void>(() => {});

/** Moves the award's page, also to the place that it was sent to before and has left since. */
export const useAwardScroll = () => useContext(AwardPageContext);
