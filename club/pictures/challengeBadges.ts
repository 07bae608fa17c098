/*
 * Turns the drawings of the app's reading challenge badges into SVG text. `challengeBadge` finds a
 * drawing by its file name, while `wonBadge` takes a year and a tier and fits the badge into a
 * larger picture. The two years have different drawing formats, so each has its own function, and
 * both build their shapes with `path`.
 */
import { type FilledDrawing, lineOf, pathOf } from "@/ui/components/reading_challenge/artwork/filledDrawing";
import * as round from "@/ui/components/reading_challenge/artwork/rc2024/data";
import * as filled from "@/ui/components/reading_challenge/artwork/rc2025/data";
import { colorOf, paintOf, type RoundDrawing } from "@/ui/components/reading_challenge/artwork/roundDrawing";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { svg } from "./render";

const { rcIncompleteBars: pale, rcIncompleteStroke: ink, rcChallengeCrusherBgLocked: locked } = ColorPalette;
/**
 * The colours that a round badge keeps while it is incomplete; its others turn white.
 */
const greys: string[] = [pale, ink, locked];

interface Shape {
  d: string;
  color: string;
  line?: number;
  dashes?: string;
  transform?: string;
}

const path = ({ d, color, line, dashes = "none", transform = "" }: Shape) => {
  // A shape with a line width is only stroked. One without it, or with 0, is only filled, and
  // "evenodd" can leave holes where its outlines nest.
  const paint = line
    ? `fill="none" stroke="${color}" stroke-width="${line}" stroke-dasharray="${dashes}"`
    : `fill="${color}" fill-rule="evenodd"`;
  return `<path d="${d}" transform="${transform}" ${paint}/>`;
};

const roundBadge = (drawing: RoundDrawing, isComplete: boolean) => {
  const shapes = drawing.map((piece) => {
    // Pieces without a path, or without paint in this state, draw nothing.
    const paint = "d" in piece && paintOf(piece, { isComplete });
    if (!paint) return "";
    const color = colorOf(paint);
    return path({ ...piece, color: isComplete || greys.includes(color) ? color : "#FFFFFF" });
  });
  return svg(60, 60, shapes.join(""));
};

/** The complete badge, in its colour or without it. */
const filledBadge = (drawing: FilledDrawing, isLocked: boolean) => {
  const { width, height } = drawing.complete;
  const [lines, ground] = isLocked ? [ink, pale] : [ColorPalette.black, ColorPalette[drawing.color]];
  const shapes = drawing.complete.layers.map((layer) => {
    if (layer === "fill") return "";
    const { d, transform } = pathOf(drawing, drawing.complete, layer);
    const line = lineOf(drawing.complete, layer);
    return path({
      d,
      transform,
      line,
      dashes: layer.dashes,
      color: layer.paint === "black" ? lines : ground,
    });
  });
  return svg(width, height, shapes.join(""));
};

/** "write_up_wizard" finds `writeUpWizard`. */
const named = <Drawing>(drawings: Record<string, Drawing>, file: string) =>
  Object.entries(drawings).find(([name]) => name.toLowerCase() === file.replaceAll("_", ""))?.[1];

/** The picture of a badge that a member can't earn yet, or of one that is complete; none for other files. */
export const challengeBadge = (file: string) => {
  // "Reading_Challenge/write_up_wizard_locked_final.svg" gives the name "write_up_wizard" and the
  // state "locked". Without a match, `folder` is undefined.
  const [, folder, name = "", state] =
    /^(svgs\/rc2024|Reading_Challenge)\/(\w+)_(locked|complete)(?:_final)?\.svg$/.exec(file) ?? [];
  if (!folder) return undefined;
  if (folder === "Reading_Challenge") {
    // Only the drawing's name is lowercased for the comparison, so a file name with capitals finds
    // nothing.
    const drawing = named<FilledDrawing>(filled, name);
    return drawing && filledBadge(drawing, state === "locked");
  }
  const drawing = named<RoundDrawing>(round, name);
  return drawing && roundBadge(drawing, false);
};

interface Place {
  /** `x` and `y` are the badge's middle. */
  x: number;
  y: number;
  /**
   * Serves as the width too, so the badge gets a square box.
   */
  height: number;
}

/** The badge with which a tier was finished, as a part of a larger picture. */
export const wonBadge = (year: 2024 | 2025, tier: 1 | 2, { x, y, height }: Place) => {
  const badge =
    year === 2024
      ? roundBadge(tier === 1 ? round.bookBoss : round.challengeCrusher, true)
      : filledBadge(tier === 1 ? filled.bookBoss : filled.pagePulverizer, false);
  // SVG places a nested picture by its top left corner: a middle of 100, 80 with height 40 gives
  // 80, 60.
  const place = `x="${x - height / 2}" y="${y - height / 2}"`;
  // Replaces only the first size, that of the outer element. The pattern allows decimals because
  // filled badges bring their own sizes.
  return badge.replace(/width="[\d.]+" height="[\d.]+"/, `${place} width="${height}" height="${height}"`);
};
