import { Directory, DownloadTask, File, Paths } from "expo-file-system";
import { unzip } from "react-native-zip-archive";
import type { Files } from "./types";

export type { Files, OpenFile } from "./types";

const SCHEME = "file://";
const plainPath = ({ uri }: File | Directory) =>
  decodeURIComponent(uri.slice(SCHEME.length)).replace(/\/$/, "");

const fileAt = (path: string) => new File(Paths.document, path);
const folderAt = (path: string) => new Directory(Paths.document, path);

const removeIfThere = (item: File | Directory) => {
  if (item.exists) item.delete();
};

export const files: Files = {
  pathOf: (path) => `${plainPath(Paths.document)}/${path}`,
  open: async (wholePath) => ({ address: SCHEME + wholePath, close: () => {} }),
  readFile: (path) => fileAt(path).text(),
  fileExists: async (path) => fileAt(path).exists,
  ls: async (path) =>
    folderAt(path)
      .list()
      .map(({ name }) => name),
  df: async () => Paths.availableDiskSpace,
  delete: async (path) => {
    const folder = folderAt(path);
    if (folder.exists) folder.delete();
    else fileAt(path).delete();
  },
  downloadFile: async (address, path, { headers, onProgress } = {}) => {
    const file = fileAt(path);
    file.parentDirectory.create({ intermediates: true, idempotent: true });
    removeIfThere(file);
    const task = new DownloadTask(address, file, {
      headers,
      onProgress: ({ bytesWritten }) => onProgress?.(bytesWritten),
    });
    if (!(await task.downloadAsync())) throw new Error("The download was given up");
  },
  unzip: async (archive, folder) => {
    const unpacked = folderAt(`${folder}-unpacked`);
    removeIfThere(unpacked);
    try {
      await unzip(plainPath(fileAt(archive)), plainPath(unpacked));
      const [only, ...others] = unpacked.list();
      if (others.length || only?.name !== folder) throw new Error("The archive holds another folder");
      removeIfThere(folderAt(folder));
      only.move(folderAt(folder));
    } finally {
      removeIfThere(unpacked);
    }
  },
};
