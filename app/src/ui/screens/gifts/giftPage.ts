import type { GiftLandingPage, HtmlNode, RichText } from "@/types";

const usualTheme = 1;

/** The club's page for the theme, else the usual one. */
export const giftPageFor = (
  pages: (GiftLandingPage | null)[] | null | undefined,
  themeId = usualTheme,
): Partial<GiftLandingPage> =>
  pages?.find((page) => page?.themeIds?.includes(themeId)) ??
  pages?.find((page) => page?.themeIds?.includes(usualTheme)) ??
  {};

const wordsOf = ({ text, children }: HtmlNode): string =>
  (text ?? "") + (children?.map(wordsOf).join("") ?? "");

/** The text without its styles, for a button, which has its own. */
export const plainWords = (text: RichText | undefined) =>
  typeof text === "string" ? text : text?.[0] ? wordsOf(text[0]) : "";
