/** The names that the text styles refer to; each is one face, so no style sets a weight or a slant. */
export type FontName =
  | "FoldGrotesquePro-Bold"
  | "FoldGrotesquePro-BoldItalic"
  | "FoldGrotesquePro-Italic"
  | "FoldGrotesquePro-Medium"
  | "FoldGrotesquePro-MediumItalic"
  | "FoldGrotesquePro-Regular"
  | "LardentPro-ClassicRegular"
  | "LardentPro-SlabMedium"
  | "LardentPro-SlabMediumItalic"
  | "LardentPro-SlabRegular"
  | "LardentPro-SlabRegularItalic";
