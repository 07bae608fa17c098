const clamp = (value: number, highest: number) => Math.min(Math.max(value, 0), Math.max(highest, 0));

/** The part that has been heard, from 0 to 1. */
export const heardPart = (value: number, total: number) => (total > 0 ? clamp(value, total) / total : 0);

/** Where a drag of the handle starts, in points. Stays off the very end, where a finger couldn't reach the handle. */
export const startOfDrag = (part: number, width: number) => clamp(part * width, width - 10);

/** Converts a place on the track, in points, to seconds. */
export const secondsAt = (place: number, width: number, total: number) =>
  width > 0 ? (clamp(place, width) / width) * total : 0;
