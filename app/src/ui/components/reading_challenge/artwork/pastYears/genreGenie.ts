/*
 * Describes a round badge with a lamp inside a ring of five segments, with the dividing lines
 * painted last.
 */
import { lamp } from "../emblems/lamp";
import type { RoundDrawing } from "../roundDrawing";
import { area, disc, outline, placed, rims, segments, spokes, untilComplete } from "../roundPieces";

/**
 * The steps between these angles are uneven: 70, 74, 71, 75 and, back round to 360, 70. Segments
 * and spokes share the list, so the dividers follow the segments.
 */
const from = [0, 70, 144, 215, 290];
const centre: [number, number] = [30.2, 29.95];
const sparkle = "#EBF4E4";
/**
 * The same white for both states, so these lines don't change on completion.
 */
const shine = { complete: "#FFFFFF", open: "#FFFFFF" };
const dividers = { open: "rcIncompleteStroke", id: "segmentedOutline" };

/**
 * Reversing the segments changes which of two neighbours lies on top where they overlap.
 */
export const genreGenie: RoundDrawing = [
  disc("fade"),
  ...segments(from, { inner: 24.4, outer: 29.7, centre }, "#CDE5BD", "rcBothGenresBg").reverse(),
  ...placed("translate(.1 .1)", [
    { id: "lampBg", ...area(lamp.fill, "#9ECC7F") },
    { id: "sparkle1", ...area(lamp.bigSparkle, sparkle, sparkle) },
    { id: "sparkle2", ...area(lamp.smallSparkle, sparkle, sparkle) },
    { id: "shine1", ...outline(lamp.gleam, shine) },
    { id: "shine2", ...outline(lamp.tick, shine) },
    outline(lamp.bigEdge),
    outline(lamp.smallEdge),
    outline(lamp.lines),
  ]),
  ...rims(centre),
  untilComplete,
  { d: spokes(from, 24.1, 30, centre), line: 0.6, ...dividers },
  ...rims(centre).map(({ d }) => ({ d, ...dividers })),
];
