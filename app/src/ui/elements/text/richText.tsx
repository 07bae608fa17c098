import type { ReactElement } from "react";
import { type StyleProp, Text, type TextStyle } from "react-native";
import type { HtmlNode } from "@/types";
import { styles } from "@/ui/theme/textStyles";

type ElementNode = HtmlNode & { children: HtmlNode[] };

/** One styled text element; a converted field is the list of its runs in document order. */
export type StyledRun = ReactElement<{ style?: StyleProp<TextStyle>; children?: string }>;

// The order matters: "&amp;mdash;" becomes a dash, "&amp;quot;" stays the reference "&quot;".
const entities = [
  ["&quot;", '"'],
  ["&amp;", "&"],
  ["&mdash;", "—"],
  ["&emdash;", "—"],
  ["&nbsp;", ""],
] as const;

const serifFaces = { italic: "LardentPro-SlabRegularItalic", medium: "LardentPro-SlabMedium" };
const sansFaces = { italic: "FoldGrotesquePro-Italic", medium: "FoldGrotesquePro-Medium" };

const decode = (text: string) =>
  entities.reduce((decoded, [reference, character]) => decoded.replaceAll(reference, character), text);

const isElementNode = (node: unknown): node is ElementNode =>
  typeof node === "object" && node !== null && Array.isArray((node as HtmlNode).children);

const runStyle = (
  parentTag: string | undefined,
  font: string,
  override?: StyleProp<TextStyle>,
): StyleProp<TextStyle> => {
  const faces = font === "Serif" || font === "LardentPro" ? serifFaces : sansFaces;
  if (parentTag === "em" || parentTag === "i") return { fontFamily: faces.italic };
  if (parentTag === "strong") return { fontFamily: faces.medium };
  if (override) return override;
  return parentTag && Object.hasOwn(styles, parentTag) ? styles[parentTag as keyof typeof styles] : styles.p1;
};

/**
 * Turns a rich-text tree into styled runs, to be placed as the children of a text component.
 * Throws when it is handed anything but an element with children.
 */
export const parseHtmlTree = (
  root: HtmlNode | null | undefined,
  font = "Serif",
  override?: StyleProp<TextStyle>,
): StyledRun[] => {
  if (!isElementNode(root)) throw new TypeError("Rich text must be an element with children");
  const runs: StyledRun[] = [];
  const walk = (nodes: HtmlNode[], parentTag?: string) => {
    for (const node of nodes) {
      if (node?.nodeType === "TEXT") {
        if (!node.text) continue;
        runs.push(
          <Text key={runs.length} style={runStyle(parentTag, font, override)}>
            {decode(node.text)}
          </Text>,
        );
      } else if (isElementNode(node)) {
        walk(node.children, node.nodeType);
      }
    }
  };
  walk(root.children);
  return runs;
};

const tagPattern = /<(\/?)([A-Za-z[\\\]^_`]+)(?![A-Za-z[\\\]^_`])([^>\n\r\u2028\u2029]*)>/g;
const emptyTags = new Set(["br", "hr", "img"]);

/** Builds from an HTML string the same list that the server sends for a rich-text field. */
export const htmlToReact = (html: string): HtmlNode[] => {
  const root: ElementNode = { nodeType: "ROOT", children: [] };
  const open = [root];
  const top = () => open[open.length - 1]!;
  const close = () => {
    const closed = open.length > 1 && open.pop();
    if (closed) top().children.push(closed);
  };
  const addText = (text: string) => {
    if (text) top().children.push({ nodeType: "TEXT", text });
  };

  let textStart = 0;
  for (const { 0: tag, 1: slash, 2: name = "", 3: rest = "", index } of html.matchAll(tagPattern)) {
    addText(html.slice(textStart, index));
    textStart = index + tag.length;
    if (rest.endsWith("/")) continue;
    if (slash) close();
    else if (!emptyTags.has(name)) open.push({ nodeType: name, children: [] });
  }
  addText(html.slice(textStart));
  while (open.length > 1) close();
  return [root];
};

export default htmlToReact;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null;

/**
 * Picks the named fields that a record has into a new flat object. A dotted name reads one level down:
 * "judge.role" gives `judgeRole`.
 */
export const extractFields = (names: readonly string[], record: object): Record<string, unknown> => {
  const source = record as Record<string, unknown>;
  const picked: Record<string, unknown> = {};
  for (const name of names) {
    const [outer = "", inner] = name.split(".");
    const nested = source[outer];
    if (inner !== undefined && isRecord(nested) && inner in nested) {
      picked[outer + inner.charAt(0).toUpperCase() + inner.slice(1)] = nested[inner];
    } else if (name in source) {
      picked[name] = source[name];
    }
  }
  return picked;
};
