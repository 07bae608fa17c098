/*
 * Lists a pair of spectacles on a ring of fifteen segments, in painting order. In an open badge
 * each count colours another 360 / 15 = 24 degrees. The rims lie under the spectacles while the
 * badge is open and over them once it is complete.
 */
import { spectacles } from "../emblems/spectacles";
import type { RoundDrawing } from "../roundDrawing";
import { area, circle, only, outline, rims, segments, steps, untilComplete } from "../roundPieces";

const primary = "rcBookBossPrimary";
const background = area(circle(24.4), "rcBookBossBg", "rcBookBossBg");

export const bookBoss: RoundDrawing = [
  background,
  ...segments(steps(15), { inner: 24.72, outer: 29.41 }, primary),
  untilComplete,
  ...only("complete", [background]),
  ...only("open", rims()),
  area(spectacles.body, "rcBookBossBg"),
  area(spectacles.rightLens, primary, "rcChallengeCrusherBgLocked"),
  area(spectacles.leftLens, primary, "rcChallengeCrusherBgLocked"),
  outline(spectacles.leftEdge),
  outline(spectacles.rightEdge),
  outline(spectacles.frame),
  ...only("complete", rims()),
];
