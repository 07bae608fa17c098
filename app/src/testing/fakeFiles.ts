import type { Files } from "@/platform/files/types";

const contents = new Map<string, string>();

const isUnder = (path: string, folder: string) => path === folder || path.startsWith(`${folder}/`);
const contentOf = (path: string) => {
  const content = contents.get(path);
  if (content === undefined) throw new Error(`There is no file ${path}`);
  return content;
};

/** What a test puts on the device and finds there. */
export const device = {
  contents,
  freeBytes: Number.POSITIVE_INFINITY,
  /** Answers a download with the file's content, or fails. */
  download: async (_address: string, _headers?: Record<string, string>): Promise<string> => "",
  /** The files in an archive, by its content. */
  archives: {} as Record<string, Record<string, string>>,
};

/** The app's folder on a device that keeps texts in memory. */
export const files: Files = {
  pathOf: (path) => `/documents/${path}`,
  open: async (wholePath) => ({ address: `file://${wholePath}`, close: () => {} }),
  readFile: async (path) => contentOf(path),
  fileExists: async (path) => contents.has(path),
  ls: async (path) =>
    [...contents.keys()]
      .filter((one) => one.startsWith(`${path}/`))
      .map((one) => one.slice(path.length + 1).split("/")[0]!),
  df: async () => device.freeBytes,
  delete: async (path) => {
    for (const one of [...contents.keys()]) if (isUnder(one, path)) contents.delete(one);
  },
  downloadFile: async (address, path, { headers, onProgress } = {}) => {
    const content = await device.download(address, headers);
    onProgress?.(content.length);
    contents.set(path, content);
  },
  unzip: async (archive) => {
    const packed = device.archives[contentOf(archive)];
    if (!packed) throw new Error("The archive is damaged");
    for (const [path, content] of Object.entries(packed)) contents.set(path, content);
  },
};
