import { book, pageLines } from "../emblems/book";
import type { Piece, RoundDrawing } from "../roundDrawing";
import { band, circle, disc, edged, only, outline, rims, untilComplete } from "../roundPieces";

const green = "#9ECC7F";
const pale = "rcBothGenresBg";
const grey = "#97A0B2";

/** One book lights the whole ring. */
const ring: Piece = {
  id: "color_outer_circle",
  d: band(24.4, 29.7),
  complete: pale,
  open: "rcIncompleteBars",
  lit: { from: 1, paint: "#CDE5BD" },
};

const block = [...edged(book.board, pale), ...edged(book.pages, pale), ...edged(book.front, green, grey)];
const ribbon = edged(book.ribbon, green, grey);
const patch = edged(book.patch, green, grey);
const [first, second, third, last] = pageLines.map((line) => outline(line)) as [Piece, Piece, Piece, Piece];

export const pagePusher: RoundDrawing = [
  disc("fade"),
  { d: circle(24.4), line: 0.5, open: "#000000" },
  ring,
  ...rims(undefined, { complete: "#231F20", open: "rcIncompleteStroke" }),
  { d: book.loop, complete: green },
  ...block,
  { d: book.smudge, complete: green },
  outline(book.spine),
  first,
  second,
  third,
  // In an open badge the last line crosses the ribbon's foot.
  ...only("open", ribbon),
  last,
  ...patch,
  ...only("complete", ribbon),
  untilComplete,
];
