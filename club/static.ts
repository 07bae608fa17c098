import type { Context } from "hono";
import type { Club } from "./club";
import { pictures } from "./pictures";
import { recording } from "./sound";

const CACHED = { "cache-control": "public, max-age=3600" };

/** Players ask for a piece of a recording when the listener jumps ahead. */
const audio = (c: Context) => {
  const content = recording();
  const headers = { ...CACHED, "content-type": "audio/wav", "accept-ranges": "bytes" };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(c.req.header("range") ?? "") ?? [];
  if (from === undefined) return c.body(new Uint8Array(content), 200, headers);
  const start = Math.min(Number(from), content.length - 1);
  const end = Math.min(to ? Number(to) : content.length - 1, content.length - 1);
  const range = { "content-range": `bytes ${start}-${end}/${content.length}` };
  return c.body(new Uint8Array(content.subarray(start, end + 1)), 206, { ...headers, ...range });
};

/** The host of covers, artwork, icons and recordings. */
export const staticFiles = (club: Club) => {
  const draw = pictures(club);
  return (c: Context) => {
    const path = decodeURIComponent(c.req.path).slice("/static/".length);
    if (/\.(mp3|m4a|wav)$/.test(path)) return audio(c);
    const { type, content } = draw(path);
    return c.body(typeof content === "string" ? content : new Uint8Array(content), 200, {
      ...CACHED,
      "content-type": type,
    });
  };
};
