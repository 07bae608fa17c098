const clamp = (value: number, highest: number) => Math.min(Math.max(value, 0), Math.max(highest, 0));

/** The part that has been heard, from 0 to 1. */
export const heardPart = (value: number, total: number) => (total > 0 ? clamp(value, total) / total : 0);

/** Keeps a handle at the very end within reach of the finger. */
export const startOfDrag = (part: number, width: number) => clamp(part * width, width - 10);

/** Seconds at a place of the track. */
export const secondsAt = (place: number, width: number, total: number) =>
  width > 0 ? (clamp(place, width) / width) * total : 0;
