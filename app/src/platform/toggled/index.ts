/** Tells screen readers whether a toggle button is on. Phones call this state selected, browsers pressed. */
export const toggled = (isOn: boolean): object => ({ "aria-selected": isOn });
