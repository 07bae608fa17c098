import { readFileSync } from "node:fs";
import { SourceMap } from "node:module";
import { join } from "node:path";
import { gzipSync } from "node:zlib";

/** The limit, in KB, for what a browser loads before the first screen. */
export const bundleLimit = 560;

const size = (text: string) => gzipSync(text).length / 1024;

/** The scripts that the page names are those loaded before anything shows. */
const scripts = (folder: string) =>
  [...readFileSync(join(folder, "index.html"), "utf8").matchAll(/<script src="([^"]+)"/g)].map(([, file]) =>
    join(folder, file ?? ""),
  );

/** The size of the first bundle in KB, compressed. */
export const firstBundleSize = (folder: string) =>
  scripts(folder).reduce((sum, file) => sum + size(readFileSync(file, "utf8")), 0);

/** "react-dom" for a package's module, "app/src/ui/elements" for one of the app's own. */
const groupOf = (source: string) => {
  const [, name] = /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(source) ?? [];
  return name ?? source.split("/").slice(1, -1).slice(0, 5).join("/");
};

/** What the first bundle is made of: KB by package and by folder, the largest first. Needs its source maps. */
export const firstBundleContents = (folder: string) => {
  const groups = new Map<string, string>();
  for (const file of scripts(folder)) {
    const map = new SourceMap(JSON.parse(readFileSync(`${file}.map`, "utf8")));
    let line = 0;
    // Each module begins on a line of its own.
    for (const module of readFileSync(file, "utf8").split(/^(?=__d\()/m)) {
      const lines = module.split("\n");
      const entries = lines.flatMap((text, i) =>
        [0.5, 0.8, 0.2].map((part) => map.findEntry(line + i, Math.floor(text.length * part))),
      );
      const source = entries.find((entry) => "originalSource" in entry && entry.originalSource);
      const group = source && "originalSource" in source ? groupOf(source.originalSource) : "bundler";
      groups.set(group, (groups.get(group) ?? "") + module);
      line += lines.length - 1;
    }
  }
  return [...groups].map(([name, text]) => ({ name, size: size(text) })).sort((a, b) => b.size - a.size);
};
