/** The size steps of jackets, placeholders and their icons. */
export const JacketSizes = {
  XLarge: "xlarge",
  Large: "large",
  Medium: "medium",
  Small: "small",
  XSmall: "xsmall",
  Mini: "mini",
  MiniXs: "miniXs",
} as const;

export type JacketSize = (typeof JacketSizes)[keyof typeof JacketSizes];

/** Book widths, for screens that lay jackets out in rows. */
export const jacketWidths: Record<JacketSize, number> = {
  xlarge: 200,
  large: 152,
  medium: 120,
  small: 96,
  xsmall: 80,
  mini: 56,
  miniXs: 41,
};

export const IconSizes: Record<JacketSize, number> = {
  xlarge: 46,
  large: 40,
  medium: 32,
  small: 30,
  xsmall: 26,
  mini: 23,
  miniXs: 23,
};

export const LockIconSizes: Record<JacketSize, number> = { ...IconSizes, mini: 34.5 };

export const getIconSize = (size: string) => IconSizes[size as JacketSize] ?? IconSizes.large;

export const ShadowStyles = { None: "none", Default: "default", Thin: "thin" } as const;

export type ShadowStyle = (typeof ShadowStyles)[keyof typeof ShadowStyles];

/** The shadow of a jacket that asks for one. */
export const shadowStepOf = (size: JacketSize): ShadowStyle =>
  jacketWidths[size] < jacketWidths.medium ? ShadowStyles.Thin : ShadowStyles.Default;
