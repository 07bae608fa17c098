/*
 * Lists a lamp on a ring of six segments. They start at -0.49 degrees, so the last one ends at
 * 359.51, where the first has already begun at -0.99. The two bands of ink touch the segments'
 * edges exactly.
 */
import { lamp } from "../emblems/lamp";
import type { RoundDrawing } from "../roundDrawing";
import { area, band, disc, outline, segments, steps, untilComplete } from "../roundPieces";

const primary = "rcBothGenresPrimary";
const pale = "rcBothGenresBg";
const ink = { complete: "#000000", open: "rcIncompleteStroke" };
const gleam = { complete: pale, open: pale };

export const genreGenie: RoundDrawing = [
  disc(pale),
  ...segments(steps(6, -0.49), { inner: 24.58, outer: 29.23 }, primary),
  untilComplete,
  { d: band(29.23, 29.83), ...ink },
  { d: band(24, 24.59), ...ink },
  area(lamp.fill, primary),
  area(lamp.bigSparkle, pale),
  area(lamp.smallSparkle, pale),
  outline(lamp.gleam, gleam),
  outline(lamp.tick, gleam),
  outline(lamp.bigEdge),
  outline(lamp.smallEdge),
  outline(lamp.lines),
];
