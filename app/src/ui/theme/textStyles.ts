/*
 * Defines the app's text styles as plain objects, built from a font face, a size, a line height
 * and a letter spacing. `label` builds on `face`, so a change to `face` reaches every style here.
 * The type of style names is derived from the table, which makes the table the one place to add or
 * rename a style.
 */
import type { TextStyle } from "react-native";

/**
 * The line height is an absolute measure, not a multiple of the size, so both must change
 * together. A negative letter spacing draws the letters closer, as the larger headings do.
 */
const face = (fontFamily: string, fontSize: number, lineHeight: number, letterSpacing = 0) => ({
  fontFamily,
  fontSize,
  lineHeight,
  letterSpacing,
});

/**
 * Labels always have a letter spacing of 1: `label2` is 12 on 16, spaced and in capitals. The
 * capitals are only drawn, the text itself stays as written. `as const` keeps the literal type
 * that TextStyle asks for.
 */
const label = (fontFamily: string, fontSize: number, lineHeight: number) => ({
  ...face(fontFamily, fontSize, lineHeight, 1),
  textTransform: "uppercase" as const,
});

/** Weight and slant come from the face alone; colour comes from whoever draws the text. */
export const styles = {
  h1Hero: face("LardentPro-ClassicRegular", 52, 58, -1.5),
  h1: face("LardentPro-ClassicRegular", 40, 46, -1.5),
  h2: face("LardentPro-SlabRegular", 28, 34, -0.75),
  h2Alt: face("FoldGrotesquePro-Medium", 28, 34),
  bookHeaders: face("LardentPro-SlabRegular", 32, 38, -0.75),
  h3: face("LardentPro-SlabRegular", 24, 30, -0.5),
  h4: face("LardentPro-SlabMedium", 20, 26, -0.25),
  h4Alt: face("FoldGrotesquePro-Medium", 20, 26),
  h4AltEm: face("FoldGrotesquePro-MediumItalic", 20, 26),
  h5: face("LardentPro-SlabMedium", 16, 22),
  h5Alt: face("FoldGrotesquePro-Medium", 16, 22),
  h5AltEm: face("FoldGrotesquePro-MediumItalic", 16, 22),
  h6: face("LardentPro-SlabMedium", 14, 20),
  h6Alt: face("FoldGrotesquePro-Medium", 14, 20),
  inputs: face("FoldGrotesquePro-Regular", 16, 22),
  formLabel: face("FoldGrotesquePro-Regular", 12, 16),
  label1: label("FoldGrotesquePro-Medium", 16, 22),
  label2: label("FoldGrotesquePro-Medium", 12, 16),
  label3: label("FoldGrotesquePro-Bold", 10, 13),
  label4: label("FoldGrotesquePro-Bold", 8, 10),
  p1: face("LardentPro-SlabRegular", 16, 22),
  p1Alt: face("FoldGrotesquePro-Regular", 16, 22),
  p1AltEm: face("FoldGrotesquePro-Italic", 16, 22),
  p2: face("LardentPro-SlabRegular", 14, 20),
  p2Alt: face("FoldGrotesquePro-Regular", 14, 20),
  p2AltBold: face("FoldGrotesquePro-Medium", 14, 20),
  p2AltEm: face("FoldGrotesquePro-Italic", 14, 20),
  p3: face("FoldGrotesquePro-Regular", 12, 16),
  p3Em: face("FoldGrotesquePro-Italic", 12, 16),
  p4: face("FoldGrotesquePro-Regular", 10, 13),
  p5: face("FoldGrotesquePro-Regular", 8, 12),
  linkP1: face("FoldGrotesquePro-Medium", 16, 22),
  linkP1Alt: face("LardentPro-SlabMedium", 16, 22),
  linkP2: face("FoldGrotesquePro-Medium", 14, 20),
  linkP2Alt: face("LardentPro-SlabMedium", 14, 20),
  linkP3: face("FoldGrotesquePro-Medium", 12, 16),
  linkP4: face("FoldGrotesquePro-Medium", 10, 13),
  linkP5: face("FoldGrotesquePro-Medium", 8, 12),
} satisfies Record<string, TextStyle>;

/**
 * An exact union of the keys above. It works because the table uses `satisfies`; a `Record<string,
 * TextStyle>` annotation would widen it to any string.
 */
export type TextStyleName = keyof typeof styles;
