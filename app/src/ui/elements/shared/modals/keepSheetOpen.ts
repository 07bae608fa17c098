import { createContext, use, useEffect } from "react";

export const KeepSheetOpenContext = createContext((_isKept: boolean) => {});

/**
 * For what is written in a sheet and not saved yet. Sheets close when something lies over the app, such as a call;
 * the one around this stays.
 */
export const useKeepSheetOpen = (isNeeded: boolean) => {
  const keepOpen = use(KeepSheetOpenContext);
  useEffect(() => {
    if (!isNeeded) return;
    keepOpen(true);
    return () => keepOpen(false);
  }, [isNeeded, keepOpen]);
};
