import { type ColorName, ColorPalette } from "./ColorPalette";

/** Callers name a colour by its token or by its value; a token wins where both read the same ("red"). */
export const paletteColor = (color: string): string => ColorPalette[color as ColorName] ?? color;
