/*
 * Lists a helmet on a ring of three segments. With the overlap the first one spans 121 degrees,
 * from -0.5 to 120.5. Fewer segments would break the limit of 180 degrees in `sector`. Shadows
 * come before the parts that cover them.
 */
import { helmet } from "../emblems/helmet";
import type { RoundDrawing } from "../roundDrawing";
import { area, disc, edged, outline, rims, segments, steps, untilComplete } from "../roundPieces";

const primary = "rcAudiobooksPrimary";
const locked = "rcChallengeCrusherBgLocked";

export const nobleNarrator: RoundDrawing = [
  disc("rcAudiobooksBg"),
  ...segments(steps(3), { inner: 24.72, outer: 29.39, centre: [30, 29.88] }, primary),
  untilComplete,
  ...rims(),
  area(helmet.helmetShadow, primary),
  area(helmet.plumeShadow, primary),
  ...edged(helmet.plume, primary),
  ...edged(helmet.shell, primary),
  ...edged(helmet.lowerPlate, primary, locked),
  ...edged(helmet.upperPlate, primary, locked),
  ...edged(helmet.rivet, primary, locked),
  outline(helmet.slits),
  ...edged(helmet.collar, primary),
  outline(helmet.glints, { complete: "rcAudiobooksBg", open: "white" }),
];
