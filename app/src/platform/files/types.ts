/** Until it is closed a player or a picture finds the file under the address. */
export interface OpenFile {
  address: string;
  close: () => void;
}

export interface Download {
  headers?: Record<string, string>;
  /** Called often. */
  onProgress?: (bytesReceived: number) => void;
}

/** The app's own folder on the device. Paths are named from there on, except those that `pathOf` yields. */
export interface Files {
  /** The whole path, as playlists hold it. */
  pathOf: (path: string) => string;
  /** Takes a whole path. */
  open: (wholePath: string) => Promise<OpenFile>;
  /** Fails when there is no such file. */
  readFile: (path: string) => Promise<string>;
  fileExists: (path: string) => Promise<boolean>;
  /** The names in a folder. */
  ls: (path: string) => Promise<string[]>;
  /** Free bytes on the device. */
  df: () => Promise<number>;
  /** Removes a file, or a folder with everything in it. */
  delete: (path: string) => Promise<void>;
  /** Puts what the address answers into a file; fails unless it came whole. */
  downloadFile: (address: string, path: string, download?: Download) => Promise<void>;
  /** Puts the one folder that the archive may hold in place, whole or not at all. */
  unzip: (archive: string, folder: string) => Promise<void>;
}
