/** In browsers the space bar only presses buttons. This adds check boxes, radio buttons and tabs. */
export const pressOnSpace = () => {
  const press = (event: KeyboardEvent) => {
    const control = event.target as HTMLElement | null;
    if (event.key !== " " || !control?.matches?.("[role='checkbox'], [role='radio'], [role='tab']")) return;
    // The page would scroll.
    event.preventDefault();
    if (!event.repeat) control.click();
  };
  window.addEventListener("keydown", press, { capture: true });
};
