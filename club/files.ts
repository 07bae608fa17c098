import { readFile } from "node:fs/promises";
import { extname, join, normalize, sep } from "node:path";
import type { Context } from "hono";

const TYPES: Record<string, string> = {
  ".css": "text/css; charset=utf-8",
  ".html": "text/html; charset=utf-8",
  ".ico": "image/x-icon",
  ".jpg": "image/jpeg",
  ".js": "text/javascript; charset=utf-8",
  ".json": "application/json",
  ".map": "application/json",
  ".mp3": "audio/mpeg",
  ".png": "image/png",
  ".svg": "image/svg+xml",
  ".ttf": "font/ttf",
  ".wasm": "application/wasm",
  ".webp": "image/webp",
  ".woff2": "font/woff2",
};

const NOT_BUILT =
  "<!doctype html><title>Readvane</title><p>The club is running, but the app has not been built yet. Run <code>npm start</code>.</p>";

/** Serves the built app. A path without a file gets the app's page, where the app opens the screen for that path. */
export const appFiles = (dist: string | undefined) => async (c: Context) => {
  if (!dist) return c.html(NOT_BUILT);
  const file = normalize(join(dist, decodeURIComponent(c.req.path)));
  if (file.startsWith(dist + sep) && extname(file)) {
    const content = await readFile(file).catch(() => null);
    if (content) {
      // Names under these folders hold a hash of the content.
      const isHashed = /^\/(_expo|assets)\//.test(c.req.path);
      return c.body(content, 200, {
        "content-type": TYPES[extname(file)] ?? "application/octet-stream",
        "cache-control": isHashed ? "public, max-age=31536000, immutable" : "no-cache",
      });
    }
    if (/^\/(_expo|assets)\//.test(c.req.path)) return c.text("Not found", 404);
  }
  const page = await readFile(join(dist, "index.html"), "utf8").catch(() => NOT_BUILT);
  return c.html(page, 200, { "cache-control": "no-cache" });
};
