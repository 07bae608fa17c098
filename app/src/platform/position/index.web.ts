/*
 * Counts x from the body's left edge: 300 becomes 100 when the body starts at 200.
 */
import type { MeasurePosition } from "./types";

export const measurePosition: MeasurePosition = (view, tell) =>
  view?.measureInWindow((x, ...rest) => tell(x - document.body.getBoundingClientRect().left, ...rest));
