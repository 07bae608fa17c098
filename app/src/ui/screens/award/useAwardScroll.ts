import { createContext, useContext } from "react";

/** Scroll positions of the award's page. The ballot has two: `newPick` after a pick, `ballot` to see former picks. */
export const places = { top: 1, nominees: 800, newPick: 330, ballot: 250 } as const;

export const AwardPageContext = createContext<(position: number) => void>(() => {});

/** Scrolls the award's page, also to the same position again after the member has scrolled away. */
export const useAwardScroll = () => useContext(AwardPageContext);
