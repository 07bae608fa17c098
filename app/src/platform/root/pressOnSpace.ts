/** In a browser only buttons answer the space bar by themselves. So does everything that is ticked or chosen. */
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
