import { useEffect, useState } from "react";
import { useTempDataState } from "@/store/useTempDataState";
import type { TempData } from "@/types";

interface Options {
  /** Shows from so many ms after the word came until it is closed, in place of while the word stands. */
  delay?: number;
  /** What closing leaves in `tempData`. */
  next?: TempData | ((word: TempData) => TempData);
}

/** For a success sheet: the flow before it leaves word in `tempData`, and closing the sheet takes it away. */
export const useHandOver = (isMine: (word: TempData) => unknown, { delay = 0, next = {} }: Options = {}) => {
  const { tempData, setTempData } = useTempDataState();
  const held = tempData && isMine(tempData) ? tempData : undefined;
  const [due, setDue] = useState<TempData>();
  const [lastShown, setLastShown] = useState<TempData>({});

  useEffect(() => {
    if (!held || delay === 0) return;
    const timer = setTimeout(() => setDue(held), delay);
    return () => clearTimeout(timer);
  }, [held, delay]);

  const shown = delay === 0 ? held : due;
  if (shown && shown !== lastShown) setLastShown(shown);
  const word = shown ?? lastShown;
  const close = () => {
    setDue(undefined);
    setTempData(typeof next === "function" ? next(word) : next);
  };
  /** `word` stays as it was until the sheet has slid out, whatever other flows write meanwhile. */
  return { isVisible: Boolean(shown), word, close };
};
