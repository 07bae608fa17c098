/*
 * Describes a round badge with spectacles as a list of pieces, which are painted in order, so
 * later ones cover earlier ones.
 */
import { spectacles } from "../emblems/spectacles";
import type { RoundDrawing } from "../roundDrawing";
import { area, band, disc, outline, placed, rims, sector } from "../roundPieces";

const lens = "#93CCE5";
const grey = "#9fa5b1";

/** Twelve windows of 28.8 degrees each, parted by thin lines. */
const windows = Array.from({ length: 12 }, (_, place) => {
  // The first window runs from 0.6 to 29.4 degrees and the second starts at 30.6, which leaves a
  // bar of 1.2 degrees between them.
  const from = place * 30 + 0.6;
  return sector(from, from + 28.8, { inner: 24.72, outer: 29.4 });
});

/**
 * The segmented outline is one path filled by the even-odd rule, so the windows are holes in the
 * band through which the progress stroke beneath shows.
 */
export const bookBoss: RoundDrawing = [
  disc("fade"),
  ...placed("translate(2.74 2.56) scale(.91)", [
    { id: "framesBG", ...area(spectacles.body, "#E1F0FC") },
    { id: "RtLens", ...area(spectacles.rightLens, lens, grey) },
    { id: "LftLens", ...area(spectacles.leftLens, lens, grey) },
    { id: "rtLensOutline", ...outline(spectacles.leftEdge) },
    { id: "rtLensOutline", ...outline(spectacles.rightEdge) },
    { id: "framesOuline", ...outline(spectacles.frame) },
  ]),
  { progress: "always" },
  {
    id: "segmentedOutline",
    d: band(24.12, 30) + windows.join(""),
    open: "rcIncompleteStroke",
    isEarly: true,
  },
  ...rims(),
];
