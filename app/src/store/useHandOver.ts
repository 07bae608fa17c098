import { useEffect, useState } from "react";
import { useTempDataState } from "@/store/useTempDataState";
import type { TempData } from "@/types";

interface Options {
  /** Shows from so many ms after the word came until it is closed, in place of while the word stands. */
  delay?: number;
  /** What closing leaves in `tempData`. */
  next?: TempData;
}

/** For a success sheet: the flow before it leaves word in `tempData`, and closing the sheet takes it away. */
export const useHandOver = (isMine: (word: TempData) => unknown, { delay = 0, next = {} }: Options = {}) => {
  const { tempData, setTempData } = useTempDataState();
  const hasWord = Boolean(tempData && isMine(tempData));
  const [isDue, setIsDue] = useState(false);
  const [lastShown, setLastShown] = useState<TempData>({});

  useEffect(() => {
    if (!hasWord || delay === 0) return;
    const timer = setTimeout(() => setIsDue(true), delay);
    return () => clearTimeout(timer);
  }, [hasWord, delay]);

  const isVisible = delay === 0 ? hasWord : isDue;
  if (isVisible && tempData && tempData !== lastShown) setLastShown(tempData);
  const close = () => {
    setIsDue(false);
    setTempData(next);
  };
  /** `word` stays as it was until the sheet has slid out. */
  return { isVisible, word: isVisible ? (tempData ?? {}) : lastShown, close };
};
