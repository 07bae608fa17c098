/*
 * Lists a gown on a ring of five segments of unequal length, the last from 290 to 360 degrees. In
 * a complete badge a whole band and a circle cover the segments, and the rims come after the gown
 * instead of before it.
 */
import { gown } from "../emblems/gown";
import type { RoundDrawing } from "../roundDrawing";
import {
  area,
  band,
  circle,
  disc,
  only,
  outline,
  placed,
  rims,
  segments,
  untilComplete,
} from "../roundPieces";

const primary = "rcHardcoverPrimary";

const figure = [
  area(gown.fill, primary),
  area(gown.bow, "rcHardcoverDark", "rcChallengeCrusherBgLocked"),
  outline(gown.lines),
  outline(gown.bowLines),
];

export const debutDarling: RoundDrawing = [
  disc("rcHardcoverBg"),
  ...segments([0, 70, 144, 215, 290], { inner: 24.4, outer: 29.5 }, primary),
  untilComplete,
  { d: band(24.7, 29.4), complete: primary },
  { d: circle(24.43), complete: "rcHardcoverBg" },
  ...only("complete", [...figure, ...rims()]),
  ...only("open", [...rims(), ...placed("translate(.2 .4)", figure)]),
];
