/*
 * Feeds small XML texts to `parseAudiobookXml` and checks the manifest or the error that comes
 * out. The last test passes a manifest on to `makePlaylist` and checks where the files of the
 * playlist lie. `chapter` and `book` build valid XML, and their `more` argument adds elements at
 * the end, which override earlier ones because the parser reads the last element of a name.
 */
import type { PurchasedAudiobook } from "@/types";
import { parseAudiobookXml } from "./parseAudiobookXml";
import { makePlaylist } from "./readXml";

/**
 * The file name is the length of the title, so "Gate" lies in 4.mp3.
 */
const chapter = (title: string, more = "") =>
  `<chapter><title>${title}</title><filename>${title.length}.mp3</filename>` +
  `<start>0</start><end>48</end><length>48</length>${more}</chapter>`;
/**
 * Holds the forms the parser has to cope with: a tag in capitals with an attribute, empty
 * elements, a size with an exponent, spaces around a number, and two groups of contributors.
 */
const book = (content: string, more = "") =>
  `<?xml version="1.0"?>
  <audiobook edition="2">
    <TITLE lang="en">Salt</TITLE><cover>c.png</cover><background>b.png</background><animation/>
    <size>1e6</size><length> 96 </length>
    <contributors><author>Ann</author><author/><narrator>Bo</narrator></contributors>
    <contributors><author>Cy</author></contributors>
    <content>${content}</content>${more}
  </audiobook>`;

test("reads a book, its sections before their chapters", () => {
  // Cuts off `<chapter>` (9 characters) and `</chapter>` (10), which leaves the heading's own
  // fields directly inside the section.
  const section = `<section>${chapter("The hill").slice(9, -10)}${chapter("Plain")}${chapter("Cipher")}</section>`;
  const manifest = parseAudiobookXml(book(chapter("Gate") + section));
  expect(manifest).toMatchObject({
    title: "Salt",
    size: 1_000_000,
    length: 96,
    authors: ["Ann", "Cy"],
    narrators: ["Bo"],
  });
  // An element without text counts as missing.
  expect(manifest.animation).toBeUndefined();
  expect(
    manifest.chapters.map(({ title, isSectionHeader, indentLevel }) => [title, isSectionHeader, indentLevel]),
  ).toEqual([
    ["Gate", false, 0],
    ["The hill", true, 0],
    ["Plain", false, 1],
    ["Cipher", false, 1],
  ]);
});

test.each([
  ["salt &amp; bread", "salt & bread"],
  ["one&nbsp;word", "oneword"],
  ["1 &lt; 2 &#62; 0", "1 lt 2 &#62; 0"],
  ["a &mdash; b &quot;c&quot;", 'a — b "c"'],
])("the title %s reads %s", (written, read) => {
  expect(parseAudiobookXml(book(chapter(written))).chapters[0]?.title).toBe(read);
});

// The cases run from broken XML to missing and malformed fields. In the last one, the added size
// of "12MB" wins over 1e6 and is not a number.
test.each([
  ["</chapter>", "Parse error: closing tag without opening tag"],
  [book("<chapter>"), "Invalid XML: Saw </content>, but <chapter> was still open"],
  ["<audiobook><title>Salt</title>", "Invalid XML: Root node must contain audiobook element"],
  [book(chapter("")), "Invalid chapter data"],
  ["<audiobook><title>Salt</title></audiobook>", "Invalid audiobook data: missing required fields"],
  [book("", "<size>12MB</size>"), "Invalid audiobook data: malformed size or length"],
])("%s fails", (xml, message) => {
  expect(() => parseAudiobookXml(xml)).toThrow(message);
});

const salt = {
  digitalAssetId: 7147,
  pdpId: 1,
  fileName: "Salt",
  audioBookImg: "a.png",
  backgroundImg: "bg.png",
} as PurchasedAudiobook;

test("the files of the playlist lie in the book's own folder", () => {
  // The cover comes from the manifest, but the background and the artwork come from the purchased
  // book.
  const playlist = makePlaylist(parseAudiobookXml(book(chapter("Gate"))), salt);
  expect(playlist).toMatchObject({
    id: 7147,
    cover: "/documents/Salt/c.png",
    backgroundImage: "/documents/Salt/bg.png",
    tracks: [
      { id: 0, url: "/documents/Salt/contents/4.mp3", artwork: "/documents/Salt/a.png", startTime: "0" },
    ],
  });
  // The second filename wins, and its path leads into another book's folder, so no playlist may
  // come of it.
  const elsewhere = chapter("Gate", "<filename>../../Other/1.mp3</filename>");
  expect(() => makePlaylist(parseAudiobookXml(book(elsewhere)), salt)).toThrow();
});
