const RATE = 8000;
const SECONDS = 24;

/** A slow tune over two chords, in notes of half a second. */
const NOTES = [
  261.63, 329.63, 392, 493.88, 440, 392, 329.63, 293.66, 220, 261.63, 329.63, 392, 349.23, 329.63, 293.66,
  246.94,
];

/** Half a minute of music box, which stands for every recording of the club. */
const compose = () => {
  const samples = new Int16Array(RATE * SECONDS);
  for (let index = 0; index < samples.length; index += 1) {
    const time = index / RATE;
    const note = NOTES[Math.floor(time * 2) % NOTES.length]!;
    const since = time % 0.5;
    const tone = Math.sin(2 * Math.PI * note * time) + 0.4 * Math.sin(4 * Math.PI * note * time);
    samples[index] = 5000 * tone * Math.exp(-4 * since) * Math.min(1, since * 200);
  }
  const header = Buffer.alloc(44);
  header.write("RIFF", 0);
  header.writeUInt32LE(36 + samples.byteLength, 4);
  header.write("WAVEfmt ", 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(RATE * 2, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write("data", 36);
  header.writeUInt32LE(samples.byteLength, 40);
  return Buffer.concat([header, Buffer.from(samples.buffer)]);
};

let composed: Buffer | undefined;

export const recording = () => {
  composed ??= compose();
  return composed;
};
