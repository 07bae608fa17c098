import { setTimeout as pause } from "node:timers/promises";
import type { Context } from "hono";

/** Bytes that are generated only when they are requested. */
export interface Content {
  size: number;
  /** The bytes from `from` up to, but not including, `to`. */
  piece: (from: number, to: number) => Buffer;
}

const PIECE = 65_536;

export const contentOf = (bytes: Buffer): Content => ({
  size: bytes.length,
  piece: (from, to) => bytes.subarray(from, to),
});

/** Sends a content or the range of it that was asked for: players jump ahead, and downloads go on where they ended. */
export const send = (
  c: Context,
  content: Content,
  headers: Record<string, string>,
  bytesPerSecond: number | null = null,
) => {
  const [, from = "", to = ""] = /^bytes=(\d*)-(\d*)$/.exec(c.req.header("range") ?? "") ?? [];
  const isRange = Boolean(from || to);
  const last = content.size - 1;
  // "bytes=-500" asks for the last 500.
  const start = from ? Number(from) : to ? Math.max(0, content.size - Number(to)) : 0;
  const end = from && to ? Math.min(Number(to), last) : last;
  if (start > end) {
    return c.body(null, 416, { "content-range": `bytes */${content.size}` });
  }
  let at = start;
  const stream = new ReadableStream<Uint8Array>({
    pull: async (controller) => {
      const next = Math.min(at + PIECE, end + 1);
      if (bytesPerSecond) await pause(((next - at) / bytesPerSecond) * 1000);
      controller.enqueue(new Uint8Array(content.piece(at, next)));
      at = next;
      if (at > end) controller.close();
    },
  });
  return c.body(stream, isRange ? 206 : 200, {
    ...headers,
    "accept-ranges": "bytes",
    "content-length": String(end - start + 1),
    ...(isRange ? { "content-range": `bytes ${start}-${end}/${content.size}` } : {}),
  });
};
