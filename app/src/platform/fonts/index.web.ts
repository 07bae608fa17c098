import { Asset } from "expo-asset";
import type { FontName } from "./types";

export type { FontName } from "./types";

/** The same faces as on phones, cut in two: most pages need nothing beyond the Latin letters. */
const faces: Record<FontName, [latin: number, latinExtended: number]> = {
  "FoldGrotesquePro-Bold": [
    require("@fontsource/schibsted-grotesk/files/schibsted-grotesk-latin-700-normal.woff2"),
    require("@fontsource/schibsted-grotesk/files/schibsted-grotesk-latin-ext-700-normal.woff2"),
  ],
  "FoldGrotesquePro-BoldItalic": [
    require("@fontsource/schibsted-grotesk/files/schibsted-grotesk-latin-700-italic.woff2"),
    require("@fontsource/schibsted-grotesk/files/schibsted-grotesk-latin-ext-700-italic.woff2"),
  ],
  "FoldGrotesquePro-Italic": [
    require("@fontsource/schibsted-grotesk/files/schibsted-grotesk-latin-400-italic.woff2"),
    require("@fontsource/schibsted-grotesk/files/schibsted-grotesk-latin-ext-400-italic.woff2"),
  ],
  "FoldGrotesquePro-Medium": [
    require("@fontsource/schibsted-grotesk/files/schibsted-grotesk-latin-500-normal.woff2"),
    require("@fontsource/schibsted-grotesk/files/schibsted-grotesk-latin-ext-500-normal.woff2"),
  ],
  "FoldGrotesquePro-MediumItalic": [
    require("@fontsource/schibsted-grotesk/files/schibsted-grotesk-latin-500-italic.woff2"),
    require("@fontsource/schibsted-grotesk/files/schibsted-grotesk-latin-ext-500-italic.woff2"),
  ],
  "FoldGrotesquePro-Regular": [
    require("@fontsource/schibsted-grotesk/files/schibsted-grotesk-latin-400-normal.woff2"),
    require("@fontsource/schibsted-grotesk/files/schibsted-grotesk-latin-ext-400-normal.woff2"),
  ],
  "LardentPro-ClassicRegular": [
    require("@fontsource/dm-serif-display/files/dm-serif-display-latin-400-normal.woff2"),
    require("@fontsource/dm-serif-display/files/dm-serif-display-latin-ext-400-normal.woff2"),
  ],
  "LardentPro-SlabMedium": [
    require("@fontsource/zilla-slab/files/zilla-slab-latin-500-normal.woff2"),
    require("@fontsource/zilla-slab/files/zilla-slab-latin-ext-500-normal.woff2"),
  ],
  "LardentPro-SlabMediumItalic": [
    require("@fontsource/zilla-slab/files/zilla-slab-latin-500-italic.woff2"),
    require("@fontsource/zilla-slab/files/zilla-slab-latin-ext-500-italic.woff2"),
  ],
  "LardentPro-SlabRegular": [
    require("@fontsource/zilla-slab/files/zilla-slab-latin-400-normal.woff2"),
    require("@fontsource/zilla-slab/files/zilla-slab-latin-ext-400-normal.woff2"),
  ],
  "LardentPro-SlabRegularItalic": [
    require("@fontsource/zilla-slab/files/zilla-slab-latin-400-italic.woff2"),
    require("@fontsource/zilla-slab/files/zilla-slab-latin-ext-400-italic.woff2"),
  ],
};

/** The letters of the second file; the browser fetches it when a text holds one of them. */
const extended =
  "U+0100-0130,U+0132-0151,U+0154-02BA,U+02BD-02C5,U+02C7-02D9,U+02DB,U+02DD-02FF,U+1D00-1DBF,U+1E00-1EFF,U+20A0-20AB,U+20AD-20C0,U+2C60-2C7F,U+A720-A7FF";

/** What the first screens are written in. */
const firstFaces = [
  "FoldGrotesquePro-Bold",
  "FoldGrotesquePro-Medium",
  "FoldGrotesquePro-Regular",
  "LardentPro-ClassicRegular",
];

const pause = 10_000;

/**
 * Registers a font file. The browser fetches it for the first text that uses it, which shows in another face until
 * then.
 */
const add = (name: string, file: number, unicodeRange?: string) => {
  const source = `url(${Asset.fromModule(file).uri})`;
  const face = new FontFace(name, source, { unicodeRange, display: "swap" });
  document.fonts.add(face);
  const renew = () => {
    document.fonts.delete(face);
    add(name, file, unicodeRange);
  };
  // Browsers never retry a font that failed to load.
  face.loaded.catch(() => setTimeout(renew, pause));
  return face;
};

/** Registers the eleven faces, and fetches those of the first screens; fails when one of these can't be read. */
export const loadFonts = async (): Promise<void> => {
  const needed = Object.entries(faces).map(([name, [basic, more]]) => {
    add(name, more, extended);
    const face = add(name, basic);
    return firstFaces.includes(name) && face.load();
  });
  await Promise.all(needed);
};
