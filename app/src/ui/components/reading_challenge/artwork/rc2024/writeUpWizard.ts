/*
 * Lists a wizard's hat on a ring of five unequal segments, the last from 289.9 to 360.3 degrees.
 * The same figure serves both states, but in an open badge it sits half a unit further to the
 * right.
 */
import { hat } from "../emblems/hat";
import type { RoundDrawing } from "../roundDrawing";
import { area, disc, edged, only, placed, rims, segments, untilComplete } from "../roundPieces";

const primary = "rcBothGenresPrimary";
const pale = "rcBothGenresBg";
const locked = "rcChallengeCrusherBgLocked";

const figure = [
  area(hat.flank, primary),
  ...edged(hat.brim, pale),
  ...edged(hat.hat, primary),
  ...edged(hat.bigStar, pale, locked),
  ...edged(hat.smallStar, pale, locked),
  ...edged(hat.moon, pale, locked),
];

export const writeUpWizard: RoundDrawing = [
  disc(pale),
  ...segments([0.3, 70.3, 144.4, 215.3, 289.9], { inner: 24.4, outer: 29.5 }, primary),
  untilComplete,
  ...rims(),
  ...only("complete", figure),
  ...placed("translate(.5 0)", only("open", figure)),
];
