import type { GiftLandingPage, HtmlNode, RichText } from "@/types";

const usualTheme = 1;

/** The landing page of this theme, or the usual theme's if it has none. */
export const giftPageFor = (
  pages: (GiftLandingPage | null)[] | null | undefined,
  themeId = usualTheme,
): Partial<GiftLandingPage> =>
  pages?.find((page) => page?.themeIds?.includes(themeId)) ??
  pages?.find((page) => page?.themeIds?.includes(usualTheme)) ??
  {};

const wordsOf = ({ text, children }: HtmlNode): string =>
  (text ?? "") + (children?.map(wordsOf).join("") ?? "");

/** The text without its styles. For buttons, which apply their own. */
export const plainWords = (text: RichText | undefined) =>
  typeof text === "string" ? text : text?.[0] ? wordsOf(text[0]) : "";
