/*
 * Lists a book on a ring of four segments, 90 degrees for each count. The segments begin at radius
 * 24.2, just inside the disc's edge, and the inner rim covers that overlap. Patch and ribbon come
 * last, over the page lines.
 */
import { book, pageLines } from "../emblems/book";
import type { RoundDrawing } from "../roundDrawing";
import { area, disc, edged, outline, rims, segments, steps, untilComplete } from "../roundPieces";

const primary = "rcHardcoverPrimary";
const pale = "rcHardcoverBg";
const dark = "rcHardcoverDark";
const locked = "rcChallengeCrusherBgLocked";

export const pagePusher: RoundDrawing = [
  disc(pale),
  ...segments(steps(4), { inner: 24.2, outer: 29.4 }, primary),
  untilComplete,
  ...rims(),
  area(book.loop, primary),
  ...edged(book.board, pale),
  area(book.pages, pale),
  outline(book.pagesEdge),
  ...edged(book.front, primary),
  area(book.smudge, dark, locked),
  outline(book.spine),
  ...pageLines.map((line) => outline(line)),
  ...edged(book.patch, dark, locked),
  ...edged(book.ribbon, dark, locked),
];
