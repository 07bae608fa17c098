const FIRST_MS = 4000;
/** Limits the delay to a good hour. A browser's timer that is set weeks ahead fires at once. */
const MOST_DOUBLINGS = 10;

/** The milliseconds until a page's read is retried, after this many failures. */
export const retryDelay = (failures: number) => FIRST_MS * 2 ** Math.min(failures - 1, MOST_DOUBLINGS);
