/*
 * Describes a round badge with a gown inside a ring of three segments, listed from the bottom
 * layer to the top.
 */
import { gown } from "../emblems/gown";
import type { RoundDrawing } from "../roundDrawing";
import { area, disc, outline, placed, rims, segments, spokes, untilComplete } from "../roundPieces";

/**
 * The spokes have angles of their own, close to the segments' starts, so moving a segment means
 * adjusting both lists.
 */
export const debutDarling: RoundDrawing = [
  disc("fade"),
  ...segments([0.4, 119.7, 238.5], { inner: 24.43, outer: 29.71 }, "rcHardcoverPrimary", "#FFD7D7"),
  { id: "dressBg", ...area(gown.fill, "#FBCCC2") },
  { id: "bow", ...area(gown.bow, "rcHardcoverDark", "#9fa5b1") },
  ...placed("translate(-2.7 -2.7) scale(1.09)", [{ id: "dressLines", ...outline(gown.lines) }]),
  outline(gown.bowLines),
  ...rims(),
  untilComplete,
  { d: spokes([0.3, 119, 239.3], 24.2, 29.9), line: 0.6, open: "rcIncompleteStroke", isEarly: true },
];
