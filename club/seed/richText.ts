import type { HtmlNode } from "@/types";

/** Copy in the form of parsed HTML. Words between asterisks are emphasised; paragraphs run on with a gap. */
export const richText = (...paragraphs: string[]): HtmlNode[] => [
  {
    nodeType: "ROOT",
    children: paragraphs.map((paragraph, index) => ({
      nodeType: "p",
      children: `${paragraph}${index < paragraphs.length - 1 ? "\n\n" : ""}`
        .split("*")
        .map((text, position): HtmlNode => {
          const node = { nodeType: "TEXT", text };
          return position % 2 ? { nodeType: "em", children: [node] } : node;
        })
        .filter((node) => node.text !== ""),
    })),
  },
];
