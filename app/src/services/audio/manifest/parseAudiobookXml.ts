import { readXmlTree, type XmlNode } from "./xmlTree";

export interface ManifestChapter {
  title: string;
  filename: string;
  /** Whole seconds from the start of the book, as written. */
  startTime: string;
  endTime: string;
  /** Seconds, as written. */
  chapterTime: string;
  /** A heading: the chapters after it are one level deeper. */
  isSectionHeader: boolean;
  indentLevel: number;
}

/** The contents of the XML file that comes with a downloaded book. */
export interface AudiobookManifest {
  title: string;
  cover: string;
  background: string;
  animation?: string;
  /** Bytes. */
  size: number;
  length: number;
  authors: string[];
  narrators: string[];
  chapters: ManifestChapter[];
}

const textIn = ({ children: [first] }: XmlNode) => first?.text;

/** The text of the last element with this name that has one. */
const read = ({ children }: XmlNode, name: string) =>
  children.findLast((node) => node.type === name && textIn(node) !== undefined)?.children[0]?.text;

const chapterOf = (node: XmlNode, indentLevel: number): ManifestChapter => {
  const [title, filename, startTime, endTime, chapterTime] = [
    "title",
    "filename",
    "start",
    "end",
    "length",
  ].map((name) => read(node, name));
  if (!title || !filename || !startTime || !endTime || !chapterTime) throw new Error("Invalid chapter data");
  const isSectionHeader = node.type === "section";
  return { title, filename, startTime, endTime, chapterTime, isSectionHeader, indentLevel };
};

/** A section's own file comes before those of its chapters. */
const chaptersOf = ({ children }: XmlNode, level = 0): ManifestChapter[] =>
  children.flatMap((node) => {
    if (node.type === "chapter") return chapterOf(node, level);
    return node.type === "section" ? [chapterOf(node, level), ...chaptersOf(node, level + 1)] : [];
  });

const namesOf = (book: XmlNode, role: string) =>
  book.children
    .filter(({ type }) => type === "contributors")
    .flatMap(({ children }) => children)
    .flatMap((node) => (node.type === role && textIn(node)) || []);

export const parseAudiobookXml = (xml: string): AudiobookManifest => {
  const book = readXmlTree(xml).children.find(({ type }) => type === "audiobook");
  if (!book) throw new Error("Invalid XML: Root node must contain audiobook element");
  const title = read(book, "title");
  const cover = read(book, "cover");
  const background = read(book, "background");
  const writtenSize = read(book, "size");
  const writtenLength = read(book, "length");
  const content = book.children.findLast(({ type }) => type === "content");
  if (!title || !cover || !background || !writtenSize || !writtenLength || !content) {
    throw new Error("Invalid audiobook data: missing required fields");
  }
  const size = Number(writtenSize);
  const length = Number(writtenLength);
  if (Number.isNaN(size) || Number.isNaN(length)) {
    throw new Error("Invalid audiobook data: malformed size or length");
  }
  return {
    title,
    cover,
    background,
    animation: read(book, "animation"),
    size,
    length,
    authors: namesOf(book, "author"),
    narrators: namesOf(book, "narrator"),
    chapters: chaptersOf(content),
  };
};
