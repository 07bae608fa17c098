import type { ReactNode } from "react";

/** A node of the server's parsed HTML: an element has `children`, a text node ("TEXT") has `text`. */
export interface HtmlNode {
  nodeType: string;
  children?: HtmlNode[];
  text?: string;
}

/** Copy as the server sends it: plain text, or a list whose first entry is the root of a tree. */
export type RichText = string | HtmlNode[];

/** Copy after its conversion into styled text runs, to be placed inside a text component. */
export type StyledText = ReactNode;
