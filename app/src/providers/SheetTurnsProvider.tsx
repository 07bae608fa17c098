import { createContext, type ReactNode, use, useEffect, useRef, useState, useSyncExternalStore } from "react";
import { createShared } from "@/platform/createShared";

/** After this time, a closing modal has left the screen. */
const LEAVING_MS = 600;

interface Turn {
  /** Asks the modal's owner to close it. */
  close: () => void;
}

/** The queue of the modals that want to open over the same page. Only the first is shown. */
const createSheetTurns = () => {
  const turns = createShared<readonly Turn[]>([]);
  const leaving = new Map<Turn, ReturnType<typeof setTimeout>>();
  return {
    subscribe: turns.subscribe,
    isFirst: (turn: Turn) => turns.get()[0] === turn,
    isTaken: () => turns.get().length > 0,
    take: (turn: Turn, closesOthers: boolean) => {
      clearTimeout(leaving.get(turn));
      leaving.delete(turn);
      if (turns.get().includes(turn)) return;
      const [front, ...waiting] = turns.get();
      if (!front || !closesOthers) return turns.set([...turns.get(), turn]);
      turns.set([front, turn, ...waiting]);
      // If it is closing already, a second `close()` could close the next sheet.
      if (!leaving.has(front)) front.close();
    },
    giveBack: (turn: Turn) => {
      const leave = () => {
        leaving.delete(turn);
        turns.set(turns.get().filter((other) => other !== turn));
      };
      // Only the first was on the screen, and needs time for its closing animation.
      if (turns.get()[0] === turn) leaving.set(turn, setTimeout(leave, LEAVING_MS));
      else leave();
    },
  };
};

const SheetTurnsContext = createContext<ReturnType<typeof createSheetTurns> | null>(null);

/** Lets one modal at a time open over its children: the app's screens, or a modal that contains others. */
export const SheetTurnsProvider = ({ children }: { children?: ReactNode }) => {
  const [turns] = useState(createSheetTurns);
  return <SheetTurnsContext value={turns}>{children}</SheetTurnsContext>;
};

/** For a modal's content: returns a function that tells whether another modal is open over it. */
export const useHoldsFrame = () => {
  const turns = use(SheetTurnsContext);
  return () => Boolean(turns?.isTaken());
};

const listenToNothing = () => () => {};

/** Whether a modal that wants to be `visible` may be shown now, or has to wait for another one to close. */
export const useSheetTurn = (visible: boolean, closesOthers: boolean, close?: () => void) => {
  const turns = use(SheetTurnsContext);
  const latest = useRef(close);
  const [turn] = useState<Turn>(() => ({ close: () => latest.current?.() }));
  useEffect(() => {
    latest.current = close;
  });

  useEffect(() => {
    if (!visible || !turns) return;
    turns.take(turn, closesOthers);
    return () => turns.giveBack(turn);
  }, [visible, closesOthers, turns, turn]);
  const isFirst = useSyncExternalStore(
    turns?.subscribe ?? listenToNothing,
    () => !turns || turns.isFirst(turn),
  );
  return visible && isFirst;
};
