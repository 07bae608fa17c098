import { readFileSync } from "node:fs";
import { join } from "node:path";
import type { Context } from "hono";
import type { Club } from "./club";
import { contentOf, send } from "./content";
import { pictures } from "./pictures";
import { signedRecording } from "./routes/downloads";
import { recording } from "./sound";

const CACHED = { "cache-control": "public, max-age=3600" };

/** Stands in for every film. As WebM it also plays in browsers that can't play the real club's `.m3u8` playlists. */
const clip = contentOf(readFileSync(join(process.cwd(), "club/pictures/clip.webm")));

/** The host of covers, artwork, icons, recordings and films. */
export const staticFiles = (club: Club) => {
  const draw = pictures(club);
  const sendSigned = signedRecording(club);
  return (c: Context) => {
    const path = decodeURIComponent(c.req.path).slice("/static/".length);
    if (path.startsWith("recordings/")) return sendSigned(c);
    if (/\.(mp3|m4a|wav)$/.test(path)) {
      const episode = club.state.episodes.find(({ fileName }) => path.endsWith(`/${fileName}`));
      return send(c, recording(episode?.fileLength), { ...CACHED, "content-type": "audio/wav" });
    }
    if (/\.(mp4|m3u8|webm)$/.test(path)) return send(c, clip, { ...CACHED, "content-type": "video/webm" });
    const { type, content } = draw(path);
    return c.body(typeof content === "string" ? content : new Uint8Array(content), 200, {
      ...CACHED,
      "content-type": type,
    });
  };
};
