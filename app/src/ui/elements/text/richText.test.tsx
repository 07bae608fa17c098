/*
 * Checks the way of rich text from an HTML string or a server tree to styled runs, and from there
 * into whole records. Small builders make the trees, and two readers reduce the resulting elements
 * to their words or flattened styles, so nothing has to be rendered. The last group runs the
 * record converters on top of the parser, which makes it depend on the parser's refusals as well
 * as on its results.
 */
import { StyleSheet, type TextStyle } from "react-native";
import type { HtmlNode } from "@/types";
import { styles } from "@/ui/theme/textStyles";
import { reactifyPdpFields, reactifyTextImageCardFields } from "./reactify";
import { extractFields, htmlToReact, parseHtmlTree, type StyledRun } from "./richText";

const text = (value: string): HtmlNode => ({ nodeType: "TEXT", text: value });
const element = (nodeType: string, ...children: HtmlNode[]): HtmlNode => ({ nodeType, children });
const texts = (runs: unknown) => (runs as StyledRun[]).map((run) => run.props.children);
const runStyles = (runs: StyledRun[]) =>
  runs.map((run) => StyleSheet.flatten(run.props.style) as TextStyle | undefined);

describe("styled runs", () => {
  // Six texts give six runs in document order, which the expected lists below follow by index.
  const tree = element(
    "ROOT",
    element(
      "p",
      text("plain"),
      element("em", text("italic")),
      element("strong", element("em", text("inner"))),
    ),
    element("h2", text("heading")),
    element("strong", text("medium")),
    element("b", text("plain too")),
  );

  // "inner" lies in `em` within `strong` and comes out italic, not medium, because only the
  // nearest tag counts. `p` and `b` have no style of their own and fall back to `p1`.
  test.each([
    ["LardentPro", "LardentPro-SlabRegularItalic", "LardentPro-SlabMedium"],
    ["SansSerif", "FoldGrotesquePro-Italic", "FoldGrotesquePro-Medium"],
  ])("under %s the direct parent alone picks the style", (font, italic, medium) => {
    expect(runStyles(parseHtmlTree(tree, font))).toEqual([
      styles.p1,
      { fontFamily: italic },
      { fontFamily: italic },
      styles.h2,
      { fontFamily: medium },
      styles.p1,
    ]);
  });

  // Run 0 is "plain" and run 3 is the `h2` text, so the override also beats a heading's style.
  // Emphasised runs are decided before the override is looked at.
  test("an override, even an empty one, replaces the style of plain runs", () => {
    expect(runStyles(parseHtmlTree(tree, "Serif", {}))[0]).toEqual({});
    expect(runStyles(parseHtmlTree(tree, "Serif", { fontSize: 9 }))[3]).toEqual({ fontSize: 9 });
  });

  // References are replaced in a fixed order, one after the other. "&amp;mdash;" first becomes
  // "&mdash;" and then the dash, while the turn of "&quot;" is over by the time "&amp;quot;" is
  // decoded. A reference outside the table, such as "&copy;", stays as written.
  test.each([
    ["a &amp; b&nbsp;c &copy;", "a & bc &copy;"],
    ["&amp;mdash; &amp;quot; &emdash;", "— &quot; —"],
  ])("decodes %s", (source, shown) => {
    expect(texts(parseHtmlTree(element("ROOT", text(source))))).toEqual([shown]);
  });

  // The parser has to test for a text node before it looks for children, or the empty list would
  // swallow the word.
  test("a text keeps its words when it has a list of children too", () => {
    const both = { ...text("plain"), children: [] };
    expect(texts(parseHtmlTree(element("ROOT", element("p", both))))).toEqual(["plain"]);
  });

  // `convert` relies on this throw to tell a tree from a plain value.
  test.each([["text"], [3], [undefined], [text("alone")]])("refuses %p", (value) => {
    expect(() => parseHtmlTree(value as HtmlNode)).toThrow();
  });
});

// Tags split the text even where they make no node, as `br` does. An unclosed tag is closed at the
// end, and a closing tag with nothing open is ignored. "<" before a space and a tag broken by a
// newline remain text.
test.each([
  ["no tags", ["no tags"]],
  ["Save 20% with<br>code X", ["Save 20% with", "code X"]],
  ["<p>a<br>b</p>", ["a", "b"]],
  ["a<br/>b<hr />c", ["a", "b", "c"]],
  ["one <strong>two", ["one ", "two"]],
  ["a</p>b<em>c</em>d", ["a", "b", "c", "d"]],
  ["1 < 2 <b\n>", ["1 < 2 <b\n>"]],
])("every text of %p comes out in order", (html, expected) => {
  expect(texts(parseHtmlTree(htmlToReact(html)[0]))).toEqual(expected);
});

// The tag name ends at the first digit, so the "2" is dropped with the attributes.
test("htmlToReact names a heading `h`, without its level", () => {
  expect(htmlToReact("<h2>x</h2>")).toEqual([element("ROOT", element("h", text("x")))]);
});

// Only the first two parts of a dotted name are used, so "judge.role.name" still gives
// `judgeRole`. "note.length" gives nothing, since a string is not a record to read from.
test("extractFields reads one level down and keeps empty fields", () => {
  const record = { title: null, judge: { role: "Author", "a.b": 1 }, note: "x", other: 1 };
  expect(extractFields(["title", "judge.role.name", "note.length", "missing"], record)).toEqual({
    title: null,
    judgeRole: "Author",
  });
});

describe("record converters", () => {
  const field = (value: string) => [element("ROOT", element("p", text(value)))];

  // Runs have no children of their own, so without the mark the second pass would turn each
  // converted text into undefined. The plain string is cleared in the first pass, because product
  // fields have undefined as their fallback.
  test("a product record keeps its texts when it is converted twice", () => {
    const product = {
      pdpId: 1,
      abstract: field("blurb"),
      synopsis: "a plain string",
      preview: null,
      judge: { role: field("Critic") },
      audiobook: { delayedDeliveryMessage: { memberMessage: field("Soon") } },
    };
    const converted = reactifyPdpFields(reactifyPdpFields(product)) as typeof product & {
      judgeRole: unknown;
    };
    expect(converted).toBe(product);
    expect(texts(converted.abstract)).toEqual(["blurb"]);
    expect(texts(converted.judgeRole)).toEqual(["Critic"]);
    expect(texts(converted.audiobook.delayedDeliveryMessage.memberMessage)).toEqual(["Soon"]);
    expect(converted.synopsis).toBeUndefined();
    expect(converted.preview).toBeNull();
  });

  // The `ROOT` without children is an object that fails to parse, so it is cleared; the string,
  // number and boolean fail too but are handed back.
  test("a text-and-image card keeps what is not a tree, but no broken tree", () => {
    const webCaption = [{ nodeType: "ROOT" }];
    const plain = { imagePath: "a.png", pdpId: 5, addToBox: true, header: "Plain" };
    const [card] = reactifyTextImageCardFields([{ ...plain, copy: field("Read"), webCaption }]);
    expect(texts(card?.copy)).toEqual(["Read"]);
    expect(card?.webCaption).toBeUndefined();
    expect(card).toMatchObject(plain);
  });
});
