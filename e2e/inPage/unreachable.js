// Names every control that no scrolling brings into view, or that something else covers there.
const controls =
  '[role="button"], [role="link"], [role="tab"], [role="checkbox"], [role="radio"], a, button, input, select, textarea';
const apart = '[inert], [aria-hidden="true"], [aria-disabled="true"]';

const nameOf = (control) =>
  control.getAttribute("aria-label") ||
  control.textContent?.trim() ||
  control.getAttribute("placeholder") ||
  control.tagName;

const isShown = (control) =>
  !control.closest(apart) &&
  control.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
  control.getBoundingClientRect().width > 0;

// A script can scroll what is merely cut off; a person can't.
const undoHiddenScrolling = (control) => {
  for (let frame = control.parentElement; frame; frame = frame.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(frame);
    if (overflowY === "hidden") frame.scrollTop = 0;
    if (overflowX === "hidden") frame.scrollLeft = 0;
  }
};

const isReachable = (control) => {
  control.scrollIntoView({ block: "center", inline: "center", behavior: "instant" });
  undoHiddenScrolling(control);
  // The box of a link in a paragraph spans its lines; a line of it is enough.
  return [...control.getClientRects()].some(({ left, top, width, height }) => {
    // Of a backdrop the part above its sheet is enough.
    const middle = height < innerHeight ? height / 2 : 10;
    const hit = document.elementFromPoint(left + width / 2, top + middle);
    return hit && (control.contains(hit) || hit.contains(control));
  });
};

window.unreachable = () =>
  [...document.querySelectorAll(controls)]
    .filter((control) => isShown(control) && !isReachable(control))
    .map(nameOf);
