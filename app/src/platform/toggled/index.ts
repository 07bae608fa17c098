/** Tells screen readers whether a button that stays down is down. Phones call it selected, browsers pressed. */
export const toggled = (isOn: boolean): object => ({ "aria-selected": isOn });
