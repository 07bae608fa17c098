import { ColorPalette } from "@/ui/theme/ColorPalette";

/** A colour's name in the palette, or the colour itself. */
export type Paint = keyof typeof ColorPalette | (string & {});

/** One piece of a round badge, on a canvas of 60 by 60. A form without a paint leaves the piece out. */
export interface Piece {
  d: string;
  /** "fade" is the colour that the badge's record gives, once it is complete. */
  complete?: Paint;
  open?: Paint;
  /** In an open badge a count of so many gives the piece another paint. */
  lit?: { from: number; paint: Paint };
  /** Draws the edge alone, in this width. */
  line?: number;
  /** Rounds the ends of a line. */
  isRound?: boolean;
  id?: string;
  transform?: string;
  /** Only years before 2022 have it. */
  isEarly?: boolean;
}

/** The stroke that covers what is still to do of the ring. */
export interface ProgressStroke {
  progress: "open" | "always";
}

/** From the bottom to the top. */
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
