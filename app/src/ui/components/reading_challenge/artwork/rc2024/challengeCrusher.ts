/*
 * Lists a hammer on a ring of thirty segments, 12 degrees for each count. Segments and rims share
 * a centre slightly below that of the disc, so the two must move together.
 */
import { hammer } from "../emblems/hammer";
import type { RoundDrawing } from "../roundDrawing";
import { area, disc, edged, outline, rims, segments, steps, untilComplete } from "../roundPieces";

const primary = "rcBookBossPrimary";
const pale = "rcChallengeCrusherBg";
const locked = "rcChallengeCrusherBgLocked";

/**
 * Passes its own edge paints, since `outline` would otherwise use the black and grey ink.
 */
const bolt = (d: string) => [area(d, primary), outline(d, { complete: pale, open: "white" })];

export const challengeCrusher: RoundDrawing = [
  disc("rcChallengeCrusherBgDark", pale),
  ...segments(steps(30), { inner: 24.7, outer: 29.4, centre: [30, 30.25] }, primary),
  untilComplete,
  ...rims([30, 30.25]),
  ...bolt(hammer.lowerBolt),
  area(hammer.side, pale, locked),
  ...edged(hammer.handle, pale, locked),
  ...edged(hammer.head, pale, locked),
  outline(hammer.gripLines),
  ...bolt(hammer.largeBolt),
  ...bolt(hammer.upperBolt),
  ...bolt(hammer.smallBolt),
  outline(hammer.groundLine, { complete: pale, open: locked }),
  outline(hammer.glints, { complete: primary, open: "white" }),
];
