import { crc32 } from "node:zlib";

interface Entry {
  name: string;
  bytes: Buffer;
}

const LOCAL_HEADER = 30;
const DIRECTORY_HEADER = 46;
const END = 22;
const NAMES_IN_UTF8 = 0x800;
/** January 1st 2025, in the date format of ZIP files. */
const DAY = ((2025 - 1980) << 9) | (1 << 5) | 1;

/** How large an archive of files with these names and sizes is. */
export const archiveSize = (files: { name: string; size: number }[]) =>
  files.reduce(
    (sum, { name, size }) => sum + size + 2 * Buffer.byteLength(name) + LOCAL_HEADER + DIRECTORY_HEADER,
    END,
  );

/** Packs files without compression, which would hardly shrink sound and pictures. */
export const archive = (entries: Entry[]): Buffer => {
  const files: Buffer[] = [];
  const directory: Buffer[] = [];
  let offset = 0;
  for (const { name, bytes } of entries) {
    const title = Buffer.from(name);
    // The fields that both headers of a file share: version, flags, method, time, day, checksum, two sizes, length of
    // the name.
    const facts = Buffer.alloc(26);
    facts.writeUInt16LE(10, 0);
    facts.writeUInt16LE(NAMES_IN_UTF8, 2);
    facts.writeUInt16LE(DAY, 8);
    facts.writeUInt32LE(crc32(bytes), 10);
    facts.writeUInt32LE(bytes.length, 14);
    facts.writeUInt32LE(bytes.length, 18);
    facts.writeUInt16LE(title.length, 22);
    const place = Buffer.alloc(14);
    place.writeUInt32LE(offset, 10);
    const file = [Buffer.from("PK\x03\x04"), facts, title, bytes];
    directory.push(Buffer.from("PK\x01\x02\x0a\x00"), facts, place, title);
    files.push(...file);
    offset += LOCAL_HEADER + title.length + bytes.length;
  }
  const list = Buffer.concat(directory);
  const end = Buffer.alloc(END);
  end.write("PK\x05\x06", 0, "latin1");
  end.writeUInt16LE(entries.length, 8);
  end.writeUInt16LE(entries.length, 10);
  end.writeUInt32LE(list.length, 12);
  end.writeUInt32LE(offset, 16);
  return Buffer.concat([...files, list, end]);
};
