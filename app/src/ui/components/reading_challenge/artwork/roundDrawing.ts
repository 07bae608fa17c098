import { ColorPalette } from "@/ui/theme/ColorPalette";

/** A colour's name in the palette, or the colour itself. */
export type Paint = keyof typeof ColorPalette | (string & {});

/** One piece of a round badge, on a canvas of 60 by 60. A complete or open badge without a paint leaves it out. */
export interface Piece {
  d: string;
  /** "fade" is the colour from the badge's record, which fades in. */
  complete?: Paint;
  open?: Paint;
  /** The paint in an open badge once the member's count has reached `from`. */
  lit?: { from: number; paint: Paint };
  /** Draws only the outline, in this width. */
  line?: number;
  /** Rounds the ends of a line. */
  isRound?: boolean;
  id?: string;
  transform?: string;
  /** Drawn only for years before 2022. */
  isEarly?: boolean;
}

/** The stroke that covers the unfinished part of the ring. */
export interface ProgressStroke {
  progress: "open" | "always";
}

/** In painting order: later pieces cover earlier ones. */
export type RoundDrawing = (Piece | ProgressStroke)[];

export interface BadgeState {
  hasAchieved?: number;
  isComplete: boolean;
  year?: number;
}

export const colorOf = (paint: Paint): string =>
  Object.hasOwn(ColorPalette, paint) ? ColorPalette[paint as keyof typeof ColorPalette] : paint;

/** The paint of a piece in this state; none when it isn't drawn. */
export const paintOf = (piece: Piece, { hasAchieved = 0, isComplete, year }: BadgeState) => {
  if (piece.isEarly && !(year && year < 2022)) return undefined;
  if (isComplete) return piece.complete;
  return piece.lit && hasAchieved >= piece.lit.from ? piece.lit.paint : piece.open;
};
