// Names every control that no scrolling brings into view, or that something else covers there: the phone's clock and
// its own bar at the foot, where the walk gives the window such.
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

const edges = () => {
  const probe = document.createElement("div");
  probe.style.cssText = "padding: env(safe-area-inset-top) 0 env(safe-area-inset-bottom)";
  document.body.append(probe);
  const { paddingTop, paddingBottom } = getComputedStyle(probe);
  probe.remove();
  return { top: Number.parseFloat(paddingTop), bottom: innerHeight - Number.parseFloat(paddingBottom) };
};

const isReachable = (control) => {
  control.scrollIntoView({ block: "center", inline: "center", behavior: "instant" });
  undoHiddenScrolling(control);
  const room = edges();
  // The box of a link in a paragraph spans its lines; a line of it is enough.
  return [...control.getClientRects()].some(({ left, top, width, height }) => {
    // Of a backdrop the part above its sheet is enough.
    const isBackdrop = height >= innerHeight;
    const y = isBackdrop ? 10 : top + height / 2;
    const hit = document.elementFromPoint(left + width / 2, y);
    const isInRoom = isBackdrop || (y >= room.top && y <= room.bottom);
    return isInRoom && hit && (control.contains(hit) || hit.contains(control));
  });
};

window.unreachable = () =>
  [...document.querySelectorAll(controls)]
    .filter((control) => isShown(control) && !isReachable(control))
    .map(nameOf);

const keepsFieldsInView = (frame) => frame.dataset.keyboardScroll !== undefined;
const scrolls = (frame) => /auto|scroll/.test(getComputedStyle(frame).overflowY);

// Names every field that no phone would keep above its keyboard.
window.belowKeyboard = () =>
  [...document.querySelectorAll('input:not([type="checkbox"]), textarea')]
    .filter((field) => {
      let frame = field.parentElement;
      while (frame && !keepsFieldsInView(frame) && !scrolls(frame)) frame = frame.parentElement;
      return isShown(field) && !(frame && keepsFieldsInView(frame));
    })
    .map(nameOf);
