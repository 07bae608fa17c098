/*
 * Lists a paw on a ring of six segments, one for each count. All shadows come first, so that no
 * pad is covered by the shadow of its neighbour, and the glints come last to stay visible on the
 * pads. The ring starts half a degree before twelve o'clock.
 */
import { paw } from "../emblems/paw";
import type { RoundDrawing } from "../roundDrawing";
import { area, band, disc, edged, outline, segments, steps, untilComplete } from "../roundPieces";

const primary = "rcAudiobooksPrimary";
const ink = { complete: "#000000", open: "rcIncompleteStroke" };

export const loyalListener: RoundDrawing = [
  disc("rcAudiobooksBg"),
  ...segments(steps(6, -0.5), { inner: 24.58, outer: 29.23 }, primary),
  untilComplete,
  { d: band(29.23, 29.83), ...ink },
  { d: band(24, 24.59), ...ink },
  area(paw.heelShadow, primary),
  area(paw.leftShadow, primary),
  area(paw.innerLeftShadow, primary),
  area(paw.innerRightShadow, primary),
  area(paw.rightShadow, primary),
  ...edged(paw.left, primary),
  ...edged(paw.innerLeft, primary),
  ...edged(paw.right, primary),
  ...edged(paw.innerRight, primary),
  ...edged(paw.heel, primary),
  outline(paw.glints, { complete: "rcAudiobooksBg", open: "white" }),
];
