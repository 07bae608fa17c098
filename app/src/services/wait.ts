/** Longer than the pause within a double tap. */
export const DOUBLE_TAP_MS = 500;

export const wait = (seconds: number) => new Promise<void>((resolve) => setTimeout(resolve, seconds * 1000));

/** Keeps a button busy that asks for another press: the second tap of a double tap confirms nothing unread. */
export const outlastDoubleTap = () => wait(DOUBLE_TAP_MS / 1000);
