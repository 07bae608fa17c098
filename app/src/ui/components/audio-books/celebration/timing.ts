/** Milliseconds before the first Hearbit fills, and from each to the next. */
export const DELAY_BEFORE_ANIMATION_START = 600;
export const DELAY_FOR_EACH_ELEMENT = 700;
