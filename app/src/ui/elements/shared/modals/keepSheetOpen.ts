import { createContext, use, useEffect } from "react";

export const KeepSheetOpenContext = createContext((_isKept: boolean) => {});

/**
 * Keeps the sheet around the caller open while it holds unsaved text. Other sheets close when something covers the app,
 * such as a phone call.
 */
export const useKeepSheetOpen = (isNeeded: boolean) => {
  const keepOpen = use(KeepSheetOpenContext);
  useEffect(() => {
    if (!isNeeded) return;
    keepOpen(true);
    return () => keepOpen(false);
  }, [isNeeded, keepOpen]);
};
