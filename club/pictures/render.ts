/*
 * Wraps SVG content in a root element, escapes and measures text, and renders drawings to PNG or
 * to outlines through Resvg. Measuring and rendering share one set of font options, so a width
 * from `widthOf` belongs to the same letters that are later drawn.
 */
import { createRequire } from "node:module";
import { dirname, join } from "node:path";
import { Resvg, type ResvgRenderOptions } from "@resvg/resvg-js";

/**
 * Font packages are resolved from the working directory, not from this module's place. The paths
 * are looked up while the module loads, so a font package that cannot be found fails the import
 * itself.
 */
const require = createRequire(join(process.cwd(), "package.json"));
const face = (family: string, file: string) =>
  join(dirname(require.resolve(`@expo-google-fonts/${family}/package.json`)), file);

/** The families that drawings name. */
export const DISPLAY = "DM Serif Display";
export const SLAB = "Zilla Slab";
export const SANS = "Schibsted Grotesk";

const options: ResvgRenderOptions = {
  font: {
    loadSystemFonts: false,
    defaultFontFamily: SANS,
    fontFiles: [
      face("dm-serif-display", "400Regular/DMSerifDisplay_400Regular.ttf"),
      face("dm-serif-display", "400Regular_Italic/DMSerifDisplay_400Regular_Italic.ttf"),
      face("zilla-slab", "500Medium/ZillaSlab_500Medium.ttf"),
      face("zilla-slab", "700Bold/ZillaSlab_700Bold.ttf"),
      face("schibsted-grotesk", "500Medium/SchibstedGrotesk_500Medium.ttf"),
      face("schibsted-grotesk", "900Black/SchibstedGrotesk_900Black.ttf"),
    ],
  },
};

/**
 * `inset` in the scenes finds `width` and `height` by pattern, side by side and as plain numbers,
 * and rewrites them. Keep that form, or an inset drawing stays at its own size.
 */
export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`;

export const png = (drawing: string) => new Resvg(drawing, options).render().asPng();

/** A drawing whose letters are outlines: a picture element has no fonts of its own. */
export const outlined = (drawing: string) =>
  drawing.includes("<text") ? new Resvg(drawing, options).toString() : drawing;

/**
 * Each character in the pattern of `escaped` needs an entry here, or the text would receive the
 * word undefined.
 */
const ENTITIES: Record<string, string> = { "&": "&amp;", "<": "&lt;", ">": "&gt;", '"': "&quot;" };
export const escaped = (text: string) => text.replace(/[&<>"]/g, (character) => ENTITIES[character]!);

export interface Face {
  family: string;
  weight?: number;
  isItalic?: boolean;
}

export const attributes = ({ family, weight = 400, isItalic }: Face) =>
  `font-family="${family}" font-weight="${weight}"${isItalic ? ' font-style="italic"' : ""}`;

const widths = new Map<string, number>();

/** The width of a line of text, in units of its size. */
export const widthOf = (text: string, font: Face): number => {
  const key = `${attributes(font)} ${text}`;
  const known = widths.get(key);
  if (known !== undefined) return known;
  const line = `<text y="100" font-size="100" ${attributes(font)}>${escaped(text)}</text>`;
  const width = (new Resvg(svg(4000, 200, line), options).getBBox()?.width ?? 0) / 100;
  widths.set(key, width);
  return width;
};
