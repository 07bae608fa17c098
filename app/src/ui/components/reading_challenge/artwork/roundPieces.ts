import type { Paint, Piece, RoundDrawing } from "./roundDrawing";

type Point = [x: number, y: number];

const middle: Point = [30, 30];

const short = (value: number) => Number(value.toFixed(2));

/** Angles run clockwise from twelve o'clock. */
const on = (angle: number, radius: number, [x, y]: Point) => {
  const turn = (angle * Math.PI) / 180;
  return `${short(x + radius * Math.sin(turn))} ${short(y - radius * Math.cos(turn))}`;
};

export const circle = (radius: number, [x, y] = middle) => {
  const half = `a${radius} ${radius} 0 1 1`;
  return `M${short(x - radius)} ${y}${half} ${2 * radius} 0${half} ${-2 * radius} 0z`;
};

export const band = (inner: number, outer: number, centre = middle) =>
  circle(outer, centre) + circle(inner, centre);

/** Lines across the band, at these angles. */
export const spokes = (angles: number[], inner: number, outer: number, centre = middle) =>
  angles.map((angle) => `M${on(angle, inner, centre)}L${on(angle, outer, centre)}`).join("");

interface Band {
  inner: number;
  outer: number;
  centre?: Point;
}

/** The part of a band between two angles, which must be less than 180 degrees apart. */
export const sector = (from: number, to: number, { inner, outer, centre = middle }: Band) => {
  const edge = `M${on(from, outer, centre)}A${outer} ${outer} 0 0 1 ${on(to, outer, centre)}`;
  return `${edge}L${on(to, inner, centre)}A${inner} ${inner} 0 0 0 ${on(from, inner, centre)}Z`;
};

/** "parts" equal steps around the ring. */
export const steps = (parts: number, first = 0) =>
  Array.from({ length: parts }, (_, place) => first + (place * 360) / parts);

/** How many degrees segments overlap. Otherwise a thin gap would show between them. */
const seam = 0.5;

/** The ring's segments, which begin at these angles. The member's count colours one after the other. */
export const segments = (from: number[], shape: Band, paint: Paint, complete = paint): Piece[] =>
  from.map((start, place) => {
    const next = from[place + 1];
    const begin = place === 0 ? start - seam : start;
    return {
      d: sector(begin, next === undefined ? from[0]! + 360 : next + seam, shape),
      complete,
      open: "rcIncompleteBars",
      lit: { from: place + 1, paint },
    };
  });

export const disc = (complete: Paint, open = complete): Piece => ({
  id: "innerCircle",
  d: circle(24.4),
  complete,
  open,
});

/** Lines are black in a complete badge and grey in an open one. */
const ink = { complete: "#000000", open: "rcIncompleteStroke" };

/** The lines on either side of the ring. */
export const rims = (centre = middle, paints = ink): Piece[] => [
  { id: "outerCircleLine", d: band(29.4, 30, centre), ...paints },
  { id: "innerCircleLine", d: band(24.13, 24.73, centre), ...paints },
];

export const area = (d: string, complete: Paint, open: Paint = "rcIncompleteBars"): Piece => ({
  d,
  complete,
  open,
});

export const outline = (d: string, paints = ink): Piece => ({ d, line: 0.5, isRound: true, ...paints });

/** An area with its edge drawn over it. */
export const edged = (d: string, complete: Paint, open?: Paint) => [area(d, complete, open), outline(d)];

/** Draws the pieces only in a complete badge, or only in an open one. */
export const only = (form: "complete" | "open", pieces: Piece[]): Piece[] =>
  pieces.map((piece) => ({ ...piece, [form === "open" ? "complete" : "open"]: undefined }));

export const placed = (transform: string, pieces: Piece[]): Piece[] =>
  pieces.map((piece) => ({ ...piece, transform }));

export const untilComplete: RoundDrawing[number] = { progress: "open" };
