/*
 * Hands on the window's coordinates as they are; without a view, `tell` isn't called.
 */
import type { MeasurePosition } from "./types";

export const measurePosition: MeasurePosition = (view, tell) => view?.measureInWindow(tell);
