import { ColorPalette } from "./ColorPalette";

/** White on a dark background and black on a light one. A background that is no hexadecimal colour counts as light. */
export const inkOn = (ground: string) => {
  const hex = /^#([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})$/i.exec(ground);
  const [red = 255, green = 255, blue = 255] = (hex?.slice(1) ?? []).map((part) => Number.parseInt(part, 16));
  return 0.299 * red + 0.587 * green + 0.114 * blue < 140 ? ColorPalette.white : ColorPalette.black;
};
