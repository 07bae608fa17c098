/** Longer than the pause between the taps of a double tap. */
export const DOUBLE_TAP_MS = 500;

export const wait = (seconds: number) => new Promise<void>((resolve) => setTimeout(resolve, seconds * 1000));

/** Delays a message that asks for another press. Otherwise the second tap of a double tap would confirm it unread. */
export const outlastDoubleTap = () => wait(DOUBLE_TAP_MS / 1000);
