/** A held key presses one control, and not the next one that takes its place: that may confirm an order. */
export const pressOncePerKey = () => {
  const ignoreRepeats = (event: KeyboardEvent) => {
    const control = (event.target as HTMLElement | null)?.closest?.("a, button, [role='button']");
    if (control && event.repeat && event.key === "Enter") event.preventDefault();
  };
  window.addEventListener("keydown", ignoreRepeats, { capture: true });
};
