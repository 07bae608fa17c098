/*
 * Builds the drawing of a sword badge as a list of pieces in painting order. The sword comes from
 * one recipe, run once with paths for the complete badge and once with paths for the open one, and
 * `only` keeps each result out of the other state. The flames have no open paint, so they show in
 * a complete badge alone, behind the sword.
 */
import { sword } from "../emblems/sword";
import { flames } from "../flameShapes";
import type { Piece, RoundDrawing } from "../roundDrawing";
import { area, band, circle, disc, only, placed } from "../roundPieces";

const gold = "#E5B745";
const cream = "#F4EAC3";
const grey = "#97A0B2";
const ink = { complete: "#000000", open: "rcIncompleteStroke" };

/** A shape with its edge. */
const edged = (d: string, complete: string, open: string): Piece[] => [
  area(d, complete, open),
  { d, line: 0.5, ...ink },
];
const stroke = (d: string, line: number, paints: Pick<Piece, "complete" | "open">): Piece => ({
  d,
  line,
  isRound: true,
  ...paints,
});

/**
 * The two edges are 0.6 wide each and leave the space between radius 24.5 and 29.1 free.
 */
const rings = (centre: [number, number]): Piece[] =>
  [band(29.1, 29.7, centre), band(23.9, 24.5, centre)].map((d) => ({ d, ...ink }));

/**
 * The paths that are written out for each state. The other shapes come from `sword` and are
 * shared.
 */
interface Lines {
  grip: string;
  facets: string;
  rivets: string;
  wraps: string;
  glints: string;
}

/**
 * `shift` moves only the shared shapes, so the paths in `Lines` must already include it. With
 * "translate(.2 -.1)" the facets start at 29.6 12.5 instead of 29.4 12.6.
 */
const drawn = ({ grip, facets, rivets, wraps, glints }: Lines, shift: string): Piece[] => [
  ...placed(shift, [area(sword.hiltWash, gold, grey), area(sword.bladeWash, cream)]),
  ...edged(grip, gold, grey),
  ...placed(shift, [...edged(sword.guard, gold, grey), ...edged(sword.blade, cream, "rcIncompleteBars")]),
  stroke(facets, 0.5, ink),
  ...placed(shift, edged(sword.pommel, gold, grey)),
  area(rivets, "#FFFFFF"),
  stroke(wraps, 0.75, { complete: "#FFFFFF", open: "rcIncompleteBars" }),
  stroke(glints, 1, { complete: "#FFFFFF", open: "#FFFFFF" }),
];

const complete = drawn(
  {
    grip: "M27.8 39.7L31.7 39.8L31.9 47.9L27.6 48.1Z",
    facets: "M29.4 12.6L28.9 15.5M26.1 16.6L27.9 15.9M28.9 15.5L31.8 16.6M29.1 16.8L29.7 36.8",
    rivets: circle(0.7, [33.8, 39.3]) + circle(0.7, [26.1, 38.9]),
    wraps: "M29 42.9H30.6M29 44.5H30.6M29 46H30.6",
    glints: "M30.9 25.8L30.8 26.2M31.6 19.3L31 24.4",
  },
  "",
);

const open = drawn(
  {
    grip: "M28 39.7L31.9 39.8L32.1 47.8L27.9 48Z",
    facets: "M29.6 12.5L29.1 15.4M26.3 16.5L28.1 15.8M29.1 15.4L32 16.5M29.3 16.7L29.9 36.7",
    rivets: circle(0.7, [34, 39.2]) + circle(0.7, [26.3, 38.8]),
    wraps: "M29.2 42.8L30.8 42.9M29.2 44.4H30.8M29.2 46H30.8",
    glints: "M31.1 25.7L31 26.2M31.8 19.3L31.2 24.3",
  },
  "translate(.2 -.1)",
);

/** Draws only the two edges of the ring. The ring between them is the `DonutChart` around the badge. */
export const shelfSlayer: RoundDrawing = [
  disc("fade"),
  ...only("open", [...rings([30.1, 30]), ...open]),
  ...only("complete", rings([29.9, 30])),
  ...flames.flatMap(({ d, fill, stroke: edge }): Piece[] => [
    { id: "fire", d, complete: fill },
    ...(edge ? [stroke(d, 1, { complete: edge })] : []),
  ]),
  ...only("complete", complete),
];
