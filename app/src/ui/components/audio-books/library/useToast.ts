import { useEffect, useRef } from "react";

const SHOWN_MS = 3000;

/** Shows a toast for some seconds, counted from the last call. A new `setIsShown` function would hide it at once. */
export const useToast = (setIsShown: (isShown: boolean) => void) => {
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      setIsShown(false);
    },
    [setIsShown],
  );
  return () => {
    clearTimeout(timer.current);
    setIsShown(true);
    timer.current = setTimeout(() => setIsShown(false), SHOWN_MS);
  };
};
