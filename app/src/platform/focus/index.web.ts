/*
 * Moves the keyboard focus in a browser: to a new screen's heading, or into a cover and back.
 * Screens may appear late, so `toScreen` looks repeatedly, and all calls share one timer so that a
 * newer search replaces the older.
 */
import type { Focus } from "./types";

const isInFront = (element: Element) =>
  !element.closest(`[aria-hidden="true"], [inert]`) &&
  element.getClientRects().length > 0 &&
  getComputedStyle(element).visibility !== "hidden";

const isHeld = () => {
  const holder = document.activeElement;
  return holder !== null && holder !== document.body && isInFront(holder);
};

const heading = () => {
  const all = [...document.querySelectorAll<HTMLElement>("h1, h2, h3")].filter(isInFront);
  return all.find(({ tagName }) => tagName === "H1") ?? all[0];
};

const step = 100;
/** If no heading has appeared by then, the focus stays where it is. */
const patience = 5000;

let watch: ReturnType<typeof setInterval> | undefined;

export const focus: Focus = {
  toScreen: () => {
    clearInterval(watch);
    const end = Date.now() + patience;
    watch = setInterval(() => {
      if (Date.now() > end) clearInterval(watch);
      // Doesn't end the search: if the focused element disappears within the five seconds, the
      // heading still gets the focus.
      if (isHeld()) return;
      const target = heading();
      if (!target) return;
      clearInterval(watch);
      // A heading can't take the focus without a `tabIndex`, and -1 keeps it out of the Tab order.
      target.tabIndex = -1;
      target.style.outline = "none";
      target.focus({ preventScroll: true });
    }, step);
  },

  into: (cover) => {
    const before = document.activeElement as HTMLElement | null;
    const element = cover.current as unknown as HTMLElement | null;
    element?.querySelector<HTMLElement>('button, [tabindex="0"]')?.focus({ preventScroll: true });
    return () => {
      if (before && before !== document.body && isInFront(before)) before.focus({ preventScroll: true });
    };
  },
};
