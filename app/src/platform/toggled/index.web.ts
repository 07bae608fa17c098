/**
 * Sets `aria-pressed` to false as well, so an off button stays a toggle.
 */
export const toggled = (isOn: boolean): object => ({ "aria-pressed": isOn });
