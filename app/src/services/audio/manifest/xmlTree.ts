/** An element with its name in lower case, or a run of text. */
export interface XmlNode {
  type: string;
  children: XmlNode[];
  text?: string;
}

/**
 * The name ends at the first character outside the class, and what follows lands in the third
 * group. That group excludes line breaks, so a tag spread over two lines isn't matched and stays
 * in the text.
 */
const TAG = /<(\/?)([A-Za-z0-9[\\\]^_`]+)([^>\r\n]*)>/g;
const characters: Record<string, string> = { quot: '"', amp: "&", mdash: "—", emdash: "—", nbsp: "" };

/**
 * One pass only, so "&amp;quot;" becomes "&quot;" and isn't read again.
 */
const readable = (text: string) =>
  text.replace(/&([a-z]+);/g, (_entity, name: string) => characters[name] ?? name);

/** Reads elements and their texts. Attributes and self-closing elements are ignored. */
export const readXmlTree = (xml: string): XmlNode => {
  const root: XmlNode = { type: "ROOT", children: [] };
  const open = [root];
  const top = () => open.at(-1)!;

  const addText = (from: number, to?: number) => {
    const text = xml.slice(from, to).trim();
    if (text) top().children.push({ type: "TEXT", children: [], text: readable(text) });
  };

  const close = (name: string) => {
    // The root must stay, as `top` relies on there being an open element.
    if (open.length === 1) throw new Error("Parse error: closing tag without opening tag");
    const node = open.pop()!;
    if (node.type !== name) {
      throw new Error(`Invalid XML: Saw </${name}>, but <${node.type}> was still open`);
    }
    // An element joins its parent only once it is closed, when its own children are complete.
    top().children.push(node);
  };

  let textStart = 0;
  for (const tag of xml.matchAll(TAG)) {
    const [whole, slash, rawName = "", rest = ""] = tag;
    const name = rawName.toLowerCase();
    addText(textStart, tag.index);
    textStart = tag.index + whole.length;
    if (slash) close(name);
    else if (!rest.endsWith("/")) open.push({ type: name, children: [] });
  }
  addText(textStart);
  return root;
};
