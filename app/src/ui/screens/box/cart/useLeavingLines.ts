import { useEffect, useState } from "react";
import type { BoxItem, BoxRecord } from "@/types";

/** How long a line that has left the box takes to close up. */
export const LEAVE_MS = 500;

const isIn = (items: BoxItem[], { product }: BoxItem) => items.some((item) => item.product.id === product.id);

/** The box, together with the lines that were just removed from it, until their closing animation has ended. */
export const useLeavingLines = (box?: BoxRecord | null) => {
  const items = box?.items ?? [];
  const [held, setHeld] = useState({ box, shown: items, leaving: [] as BoxItem[] });

  let { shown, leaving } = held;
  if (box !== held.box) {
    const isSameBox = box?.id === held.box?.id;
    // A new selection replaces the last one without an animation.
    leaving = isSameBox ? held.shown.filter((item) => !item.isSelection && !isIn(items, item)) : [];
    shown = [...items];
    for (const [place, item] of held.shown.entries())
      if (leaving.includes(item)) shown.splice(place, 0, item);
    setHeld({ box, shown, leaving });
  }

  useEffect(() => {
    if (leaving.length === 0) return;
    const close = () =>
      setHeld((last) => ({ ...last, shown: last.shown.filter((item) => !isIn(leaving, item)), leaving: [] }));
    const timer = setTimeout(close, LEAVE_MS);
    return () => clearTimeout(timer);
  }, [leaving]);

  return { shownBox: box && { ...box, items: shown }, isLeaving: (item: BoxItem) => leaving.includes(item) };
};
