const TAP = 6;

interface Drag {
  scroller: HTMLElement;
  /** Where the mouse and the row were at the start. */
  x: number;
  left: number;
  isMoving: boolean;
}

const scrollerOf = (target: EventTarget | null) => {
  for (let node = target as HTMLElement | null; node; node = node.parentElement) {
    if (node.scrollWidth > node.clientWidth + 1 && /auto|scroll/.test(getComputedStyle(node).overflowX)) {
      return node;
    }
  }
  return undefined;
};

/** The scroll positions at which a row can stop, one for each page or card that snaps to its edge. */
const restingPlaces = (scroller: HTMLElement) => {
  const padding = Number.parseFloat(getComputedStyle(scroller).scrollPaddingLeft) || 0;
  const origin = scroller.getBoundingClientRect().left + padding - scroller.scrollLeft;
  return [...(scroller.firstElementChild?.children ?? [])]
    .filter((child) => getComputedStyle(child).scrollSnapAlign !== "none")
    .map((child) => child.getBoundingClientRect().left - origin);
};

/** A mouse cannot swipe. This lets it pull every row that scrolls sideways, and settles those that snap. */
export const dragToScroll = () => {
  let drag: Drag | undefined;

  const move = ({ clientX }: MouseEvent) => {
    if (!drag) return;
    const distance = drag.x - clientX;
    if (!drag.isMoving && Math.abs(distance) < TAP) return;
    if (!drag.isMoving) {
      drag.isMoving = true;
      drag.scroller.style.scrollSnapType = "none";
    }
    drag.scroller.scrollLeft = drag.left + distance;
  };

  const settle = ({ scroller, left }: Drag) => {
    const release = () => scroller.style.removeProperty("scroll-snap-type");
    const places = restingPlaces(scroller);
    // A short pull is enough to turn the page.
    const enough = 0.15 * ((places[1] ?? 0) - (places[0] ?? 0));
    const now = scroller.scrollLeft;
    const next =
      now > left
        ? places.find((place) => place > now - enough)
        : places.findLast((place) => place < now + enough);
    if (next === undefined) return release();
    // Not `scrollTo`, which React Native replaces on the element with a function of its own.
    scroller.scroll({ left: next, behavior: "smooth" });
    setTimeout(release, 500);
  };

  const end = () => {
    const ended = drag;
    drag = undefined;
    if (!ended?.isMoving) return;
    settle(ended);
    // Drops the click that follows a drag: the member didn't press what now lies under the mouse.
    const swallow = (event: Event) => {
      event.stopPropagation();
      event.preventDefault();
    };
    window.addEventListener("click", swallow, { capture: true, once: true });
    setTimeout(() => window.removeEventListener("click", swallow, { capture: true }), 0);
  };

  window.addEventListener("mousedown", (event) => {
    const scroller = event.button === 0 ? scrollerOf(event.target) : undefined;
    const isTyping = (event.target as HTMLElement | null)?.closest?.("input, textarea, select");
    if (scroller && !isTyping) {
      drag = { scroller, x: event.clientX, left: scroller.scrollLeft, isMoving: false };
    }
  });
  window.addEventListener("mousemove", move);
  window.addEventListener("mouseup", end);
  window.addEventListener("blur", end);
  // The browser's own dragging of pictures and links would end the mouse's events.
  window.addEventListener("dragstart", (event) => drag && event.preventDefault());
};
