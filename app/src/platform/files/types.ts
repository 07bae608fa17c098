/** A player or a picture can read the file at the address until `close` is called. */
export interface OpenFile {
  address: string;
  close: () => void;
}

/** An address that expires is given as a function, which is called right before the download. */
export type Address = string | (() => Promise<string>);

export interface Download {
  headers?: Record<string, string>;
  /** Called often. */
  onProgress?: (bytesReceived: number) => void;
  /** A small file, for which a phone without a connection fails at once. */
  isBrief?: boolean;
  /** Pauses on other networks. If Wi-Fi doesn't return in time, the download fails, as without a connection. */
  isWiFiOnly?: boolean;
  /** Aborts the download. */
  signal?: AbortSignal;
}

/** The app's own folder on the device. Paths are relative to it, except those that `pathOf` yields. */
export interface Files {
  /** The absolute path, as playlists store it. */
  pathOf: (path: string) => string;
  /** Takes an absolute path. */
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
  /** Downloads into a file, and resumes after interruptions. A download that fails leaves no partial file. */
  downloadFile: (address: Address, path: string, download?: Download) => Promise<void>;
  /** Unpacks an archive that holds only this folder, whole or not at all. */
  unzip: (archive: string, folder: string) => Promise<void>;
}
