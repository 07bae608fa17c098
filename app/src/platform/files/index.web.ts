/*
 * Keeps the app's files in the browser's database, as blobs under their relative paths. Absolute
 * paths only gain a prefix, which `open` cuts off again before it makes a temporary address for
 * the blob.
 */
import { blobStore } from "./blobStore.web";
import { fetchFile } from "./fetchFile.web";
import type { Files } from "./types";
import { unpack } from "./unpack.web";

export type { Download, Files, OpenFile } from "./types";

/** Marks paths on the device: no address of the club begins like this. */
const DOCUMENTS = "/documents/";

export const files: Files = {
  pathOf: (path) => DOCUMENTS + path,
  open: async (wholePath) => {
    const address = URL.createObjectURL(await blobStore.get(wholePath.slice(DOCUMENTS.length)));
    return { address, close: () => URL.revokeObjectURL(address) };
  },
  readFile: async (path) => (await blobStore.get(path)).text(),
  fileExists: blobStore.has,
  ls: async (path) => {
    const paths = await blobStore.pathsIn(path);
    // There are no real folders, so names come from the paths: for `Salt`, `Salt/contents/1.mp3`
    // gives `contents`, once for all files in it.
    return [...new Set(paths.map((one) => one.slice(path.length + 1).split("/")[0]!))];
  },
  df: async () => {
    const { quota = Number.POSITIVE_INFINITY, usage = 0 } = (await navigator.storage?.estimate?.()) ?? {};
    return quota - usage;
  },
  delete: blobStore.delete,
  downloadFile: async (address, path, download) => {
    const url = typeof address === "string" ? address : await address();
    // Stored only when complete, so a failed download leaves an earlier file as it was.
    await blobStore.put(path, await fetchFile(url, download));
  },
  unzip: async (archive, folder) =>
    blobStore.replaceFolder(folder, await unpack(await blobStore.get(archive), folder)),
};
