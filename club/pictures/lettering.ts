/*
 * Sets a text into a rectangle as SVG. It breaks the words into one to six lines, works out the
 * size each breaking allows, and keeps the one that can be set largest.
 */
import { attributes, escaped, type Face, widthOf } from "./render";

export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface Lettering extends Area {
  font: Face;
  color: string;
  anchor?: "start" | "middle" | "end";
  /** The distance of lines, in units of the size. */
  leading?: number;
  largest?: number;
  /** Where the lines stand when they leave some height free. */
  stand?: "top" | "middle" | "bottom";
}

/** Breaks the words into this many lines, as even in width as possible. */
const broken = (words: string[], lines: number, font: Face): string[] => {
  if (lines === 1) return [words.join(" ")];
  let best: string[] = [];
  let least = Number.POSITIVE_INFINITY;
  // The first line tries each length that leaves at least one word for every other line; the rest
  // is broken by recursion. The split with the shortest longest line wins.
  for (let end = 1; end <= words.length - lines + 1; end += 1) {
    const split = [words.slice(0, end).join(" "), ...broken(words.slice(end), lines - 1, font)];
    const longest = Math.max(...split.map((line) => widthOf(line, font)));
    if (longest < least) [best, least] = [split, longest];
  }
  return best;
};

/** Text set as large as its area allows. */
export const lettering = (text: string, area: Lettering) => {
  const {
    x,
    y,
    width,
    height,
    font,
    color,
    anchor = "start",
    leading = 1.05,
    largest = 96,
    stand = "top",
  } = area;
  const words = text.split(" ");
  // Widths are measured in units of the size, so 300 wide over a longest line of 5 allows 60; a
  // height of 100 for two lines with leading 1 allows 50, and 50 is taken.
  const settings = Array.from({ length: Math.min(words.length, 6) }, (_, index) => {
    const lines = broken(words, index + 1, font);
    const longest = Math.max(...lines.map((line) => widthOf(line, font)));
    return { lines, size: Math.min(largest, width / longest, height / (lines.length * leading)) };
  });
  // More lines have to gain over half a unit to win.
  const { lines, size } = settings.reduce((best, next) => (next.size > best.size + 0.5 ? next : best));
  const free = height - lines.length * size * leading;
  const top = y + (stand === "top" ? 0 : stand === "middle" ? free / 2 : free);
  const left = x + (anchor === "start" ? 0 : anchor === "middle" ? width / 2 : width);
  return lines
    .map(
      (line, index) =>
        `<text x="${left}" y="${(top + size * (0.82 + index * leading)).toFixed(1)}" font-size="${size.toFixed(1)}" text-anchor="${anchor}" fill="${color}" ${attributes(font)}>${escaped(line)}</text>`,
    )
    .join("");
};
