import { useEffect, useState } from "react";
import { useTempDataState } from "@/store/useTempDataState";
import type { TempData } from "@/types";

interface Options {
  /**
   * Opens the sheet this many ms after `tempData` was set, and keeps it open until the member closes it. Without a
   * delay it shows only while `isMine` accepts `tempData`.
   */
  delay?: number;
  /** The new `tempData` after the sheet has closed. */
  next?: TempData | ((word: TempData) => TempData);
}

/** For a success sheet: the flow before it sets `tempData`, which opens the sheet. Closing the sheet resets it. */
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
  /**
   * `word` is the `tempData` that opened the sheet. It stays the same until the sheet has slid out, even if `tempData`
   * changes meanwhile.
   */
  return { isVisible: Boolean(shown), word, close };
};
