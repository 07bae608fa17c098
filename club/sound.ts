import type { Content } from "./content";

const RATE = 8000;
const BYTES_PER_SECOND = RATE * 2;
const TUNE_SECONDS = 24;
const HEADER = 44;

/** A slow tune over two chords, in notes of half a second. */
const NOTES = [
  261.63, 329.63, 392, 493.88, 440, 392, 329.63, 293.66, 220, 261.63, 329.63, 392, 349.23, 329.63, 293.66,
  246.94,
];

/** Half a minute of music box, which every recording of the club repeats to its end. */
const compose = () => {
  const samples = new Int16Array(RATE * TUNE_SECONDS);
  for (let index = 0; index < samples.length; index += 1) {
    const time = index / RATE;
    const note = NOTES[Math.floor(time * 2) % NOTES.length]!;
    const since = time % 0.5;
    const tone = Math.sin(2 * Math.PI * note * time) + 0.4 * Math.sin(4 * Math.PI * note * time);
    samples[index] = 5000 * tone * Math.exp(-4 * since) * Math.min(1, since * 200);
  }
  return Buffer.from(samples.buffer);
};

let tune: Buffer | undefined;

const headerFor = (bytes: number) => {
  const header = Buffer.alloc(HEADER);
  header.write("RIFF", 0);
  header.writeUInt32LE(36 + bytes, 4);
  header.write("WAVEfmt ", 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(BYTES_PER_SECOND, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write("data", 36);
  header.writeUInt32LE(bytes, 40);
  return header;
};

/** How many bytes a recording of this length has. */
export const recordingSize = (seconds: number) => HEADER + seconds * BYTES_PER_SECOND;

/** A recording of any length. Only the parts that are requested are generated. */
export const recording = (seconds: number = TUNE_SECONDS): Content => {
  tune ??= compose();
  const music = tune;
  const size = recordingSize(seconds);
  const header = headerFor(size - HEADER);
  const piece = (from: number, to: number) => {
    const bytes = Buffer.alloc(Math.max(0, to - from));
    let at = from;
    if (at < HEADER) at += header.copy(bytes, 0, from, Math.min(to, HEADER));
    while (at < to) at += music.copy(bytes, at - from, (at - HEADER) % music.length);
    return bytes;
  };
  return { size, piece };
};
