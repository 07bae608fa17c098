// Lists every control and title that can't be scrolled into view, or that something covers there. The status and
// navigation bars count too, if the walk has set safe-area insets.
const controls =
  'h1, [role="button"], [role="link"], [role="tab"], [role="checkbox"], [role="radio"], a, button, input, select, textarea';
const apart = '[inert], [aria-hidden="true"], [aria-disabled="true"]';

const nameOf = (control) =>
  control.getAttribute("aria-label") ||
  control.textContent?.trim() ||
  control.getAttribute("placeholder") ||
  control.tagName;

const isShown = (control) =>
  !control.closest(apart) &&
  control.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
  // Some titles are for screen readers only, and one pixel wide.
  control.getBoundingClientRect().width > 1;

// `scrollIntoView` also scrolls frames with hidden overflow, which a person can't.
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
  // A link in a paragraph may have several lines; one that can be pressed is enough.
  return [...control.getClientRects()].some(({ left, top, width, height }) => {
    // A sheet covers most of its backdrop; the part above the sheet is enough.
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

// Lists every field that a phone's keyboard may cover.
window.belowKeyboard = () =>
  [...document.querySelectorAll('input:not([type="checkbox"]), textarea')]
    .filter((field) => {
      let frame = field.parentElement;
      while (frame && !keepsFieldsInView(frame) && !scrolls(frame)) frame = frame.parentElement;
      return isShown(field) && !(frame && keepsFieldsInView(frame));
    })
    .map(nameOf);
