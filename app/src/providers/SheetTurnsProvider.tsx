import { createContext, type ReactNode, use, useEffect, useRef, useState, useSyncExternalStore } from "react";
import { createShared } from "@/platform/createShared";

/** By then a frame that was told to close is off the screen. */
const LEAVING_MS = 600;

interface Turn {
  /** Asks the frame's owner to close it. */
  close: () => void;
}

/** The frames that want to lie over the same page; the first one does. */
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
      // What has just been told to close would take a second request for another one.
      if (!leaving.has(front)) front.close();
    },
    giveBack: (turn: Turn) => {
      const leave = () => {
        leaving.delete(turn);
        turns.set(turns.get().filter((other) => other !== turn));
      };
      // What still waits was never on the screen.
      if (turns.get()[0] === turn) leaving.set(turn, setTimeout(leave, LEAVING_MS));
      else leave();
    },
  };
};

const SheetTurnsContext = createContext<ReturnType<typeof createSheetTurns> | null>(null);

/** A page over which one frame may lie at a time: the app's screens, or a frame in which others are drawn. */
export const SheetTurnsProvider = ({ children }: { children?: ReactNode }) => {
  const [turns] = useState(createSheetTurns);
  return <SheetTurnsContext value={turns}>{children}</SheetTurnsContext>;
};

/** For what a frame holds: tells whether another frame lies over it at the moment. */
export const useHoldsFrame = () => {
  const turns = use(SheetTurnsContext);
  return () => Boolean(turns?.isTaken());
};

const listenToNothing = () => () => {};

/** Whether a frame that wants to be seen may be. */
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
