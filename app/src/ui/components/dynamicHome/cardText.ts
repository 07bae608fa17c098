import type { ReactNode } from "react";
import type { CardText } from "@/types";
import { parseHtmlTree } from "@/ui/elements/text/richText";

/** A card's copy, ready to be placed inside a text component: plain text as it is, of rich text the first node. */
export const cardText = (text: CardText | undefined, font = "LardentPro"): ReactNode => {
  if (typeof text === "string") return text;
  const root = Array.isArray(text) ? text[0] : undefined;
  if (!root?.children) return "";
  const runs = parseHtmlTree(root, font);
  return runs.length ? runs : "";
};
