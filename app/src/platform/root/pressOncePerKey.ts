/** A held Enter key must not press the next control that takes the focus: that may confirm an order. */
export const pressOncePerKey = () => {
  const ignoreRepeats = (event: KeyboardEvent) => {
    const control = (event.target as HTMLElement | null)?.closest?.("a, button, [role='button']");
    if (control && event.repeat && event.key === "Enter") event.preventDefault();
  };
  window.addEventListener("keydown", ignoreRepeats, { capture: true });
};
