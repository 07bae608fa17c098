/*
 * Keeps the app's files in the document folder of a phone. Downloads go straight into their final
 * place and are removed if they fail, while archives are first unpacked into a folder beside them
 * and moved when their content has been checked.
 */
import { Directory, File, Paths } from "expo-file-system";
import { unzip } from "react-native-zip-archive";
import { fetchIntoFile } from "./fetchIntoFile";
import { fileAddress } from "./fileAddress";
import type { Files } from "./types";

export type { Download, Files, OpenFile } from "./types";

const SCHEME = "file://";
const plainPath = ({ uri }: File | Directory) =>
  decodeURIComponent(uri.slice(SCHEME.length)).replace(/\/$/, "");

const fileAt = (path: string) => new File(Paths.document, path);
const folderAt = (path: string) => new Directory(Paths.document, path);

/** Where an archive is unpacked. If the app ended while unpacking, `delete` of the archive removes this folder too. */
const unpackedFrom = (archive: string) => folderAt(`${archive}-unpacked`);

const removeIfThere = (item: File | Directory) => {
  if (item.exists) item.delete();
};

export const files: Files = {
  pathOf: (path) => `${plainPath(Paths.document)}/${path}`,
  open: async (wholePath) => ({ address: fileAddress(wholePath), close: () => {} }),
  readFile: (path) => fileAt(path).text(),
  fileExists: async (path) => fileAt(path).exists,
  ls: async (path) =>
    folderAt(path)
      .list()
      .map(({ name }) => name),
  df: async () => Paths.availableDiskSpace,
  delete: async (path) => {
    removeIfThere(unpackedFrom(path));
    removeIfThere(folderAt(path));
    removeIfThere(fileAt(path));
  },
  downloadFile: async (address, path, download) => {
    const file = fileAt(path);
    file.parentDirectory.create({ intermediates: true, idempotent: true });
    // `fetchIntoFile` resumes after the bytes that it finds in the file, so an older file would be
    // taken for the start of this download.
    removeIfThere(file);
    try {
      await fetchIntoFile(address, file, download);
    } catch (error) {
      // Half a file would pass for a whole one.
      removeIfThere(file);
      throw error;
    }
  },
  unzip: async (archive, folder) => {
    const unpacked = unpackedFrom(archive);
    removeIfThere(unpacked);
    try {
      await unzip(plainPath(fileAt(archive)), plainPath(unpacked));
      const [only, ...others] = unpacked.list();
      // An empty archive has no `only` and fails here too.
      if (others.length || only?.name !== folder) throw new Error("The archive holds another folder");
      // The old folder goes only now, so an archive that fails to unpack or holds something else
      // leaves it untouched.
      removeIfThere(folderAt(folder));
      await only.move(folderAt(folder));
    } finally {
      removeIfThere(unpacked);
    }
  },
};
