import { book, pageLines } from "../emblems/book";
import type { Piece, RoundDrawing } from "../roundDrawing";
import { area, band, circle, disc, edged, only, outline, placed, rims, untilComplete } from "../roundPieces";

const green = "#9ECC7F";
const pale = "rcBothGenresBg";
const grey = "#97A0B2";

/** A count of one colours the whole ring. */
const ring: Piece = {
  id: "color_outer_circle",
  d: band(24.4, 29.7),
  complete: pale,
  open: "rcIncompleteBars",
  lit: { from: 1, paint: "#CDE5BD" },
};

const onBadge = (pieces: Piece[]) => placed("translate(-.2 -.3)", pieces);

const block = onBadge([
  ...edged(book.board, pale),
  area(book.pages, pale),
  outline(book.pagesEdge),
  ...edged(book.front, green, grey),
]);
const ribbon = onBadge(edged(book.ribbon, green, grey));
const patch = onBadge(edged(book.patch, green, grey));
const lines = onBadge(pageLines.map((line) => outline(line)));

export const pagePusher: RoundDrawing = [
  disc("fade"),
  { d: circle(24.4), line: 0.5, open: "#000000" },
  ring,
  ...rims(undefined, { complete: "#231F20", open: "rcIncompleteStroke" }),
  ...onBadge([{ d: book.loop, complete: green }]),
  ...block,
  ...onBadge([{ d: book.smudge, complete: green }]),
  outline("M31.6 27.4V44.3"),
  ...lines.slice(0, 3),
  // In an open badge the last line is painted over the ribbon, in a complete one the ribbon over all lines.
  ...only("open", ribbon),
  ...lines.slice(3),
  ...patch,
  ...only("complete", ribbon),
  untilComplete,
];
