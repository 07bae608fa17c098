import type { PdpAudiobook } from "@/types";
import { recordingSize } from "../sound";
import { archiveSize } from "../zip";

/** The fields of an audiobook that its archive is made from. */
export type Recorded = Pick<
  PdpAudiobook,
  "id" | "title" | "fileName" | "coverImage" | "backgroundImg" | "narrators"
> & {
  authors: string[];
};

interface Track {
  title: string;
  filename: string;
  start: number;
  end: number;
  /** Whether the chapter belongs to the section before it. */
  isInside: boolean;
}

/** Chapters with names of their own; a list in a list is a section with its chapters. */
const written: Record<number, (string | string[])[]> = {
  7147: [
    "No beds free",
    "The girl at the gate",
    "Tomas’s ring",
    "What the stove knew",
    ["The other side of the hill", "A ledger in plain words", "A ledger in cipher"],
    "Soup for eleven",
    "The excise men dance",
    "Every door unlocked",
    "Her good name",
    "Morning, with smoke",
  ],
  7148: ["Wolves and better manners", "A line through the kitchen", "Thaw"],
};

const numbered = (id: number) => Array.from({ length: 5 + (id % 4) }, (_, index) => `Chapter ${index + 1}`);

/** The files of a recording in their order: about a minute each, and the last two of one length. */
export const tracksOf = ({ id, fileName }: Pick<Recorded, "id" | "fileName">): Track[] => {
  const chapters = (written[id] ?? numbered(id)).flatMap((chapter) =>
    [chapter].flat().map((title, index) => ({ title, isInside: index > 0 })),
  );
  let start = 0;
  return chapters.map((chapter, index) => {
    const seconds = index >= chapters.length - 2 ? 60 : 48 + ((index * 7) % 5) * 6;
    const filename = `${fileName}_${String(index + 1).padStart(2, "0")}.mp3`;
    const track = { ...chapter, filename, start, end: start + seconds };
    start = track.end;
    return track;
  });
};

const inXml = (text: string) => text.replaceAll("&", "&amp;").replaceAll("<", "").replaceAll(">", "");
const element = (name: string, value: string | number) => `<${name}>${inXml(String(value))}</${name}>`;
const fields = ({ title, filename, start, end }: Track) =>
  element("title", title) +
  element("filename", filename) +
  element("start", start) +
  element("end", end) +
  element("length", end - start);

/** The XML file that lists the chapters, which the archive holds beside the recording. */
export const manifestOf = (book: Recorded) => {
  const tracks = tracksOf(book);
  const size = tracks.reduce((sum, { start, end }) => sum + recordingSize(end - start), 0);
  const content = tracks.flatMap((track, index) => {
    if (track.isInside) return [];
    const next = tracks.findIndex(({ isInside }, position) => position > index && !isInside);
    const inside = tracks.slice(index + 1, next === -1 ? undefined : next);
    if (!inside.length) return `<chapter>${fields(track)}</chapter>`;
    return `<section>${fields(track)}${inside.map((one) => `<chapter>${fields(one)}</chapter>`).join("")}</section>`;
  });
  return [
    '<?xml version="1.0" encoding="UTF-8"?>',
    "<audiobook>",
    element("title", book.title ?? ""),
    element("cover", book.coverImage ?? ""),
    element("background", book.backgroundImg ?? ""),
    element("size", size),
    element("length", tracks.at(-1)!.end),
    `<contributors>${book.authors.map((name) => element("author", name)).join("")}${(book.narrators ?? []).map((name) => element("narrator", name)).join("")}</contributors>`,
    `<content>\n${content.join("\n")}\n</content>`,
    "</audiobook>",
    "",
  ].join("\n");
};

/** Pictures are filled up to this size, so that an archive's size is known before anything is drawn. */
export const PICTURE_SIZE = 65_536;

/** What the archive of a recording holds. */
export const filesOf = (book: Recorded) => [
  { name: `${book.fileName}/${book.fileName}.xml`, size: Buffer.byteLength(manifestOf(book)) },
  { name: `${book.fileName}/${book.coverImage}`, size: PICTURE_SIZE },
  { name: `${book.fileName}/${book.backgroundImg}`, size: PICTURE_SIZE },
  ...tracksOf(book).map(({ filename, start, end }) => ({
    name: `${book.fileName}/contents/${filename}`,
    size: recordingSize(end - start),
  })),
];

export const downloadSize = (book: Recorded) => archiveSize(filesOf(book));
