/** Until it is closed a player or a picture finds the file under the address. */
export interface OpenFile {
  address: string;
  close: () => void;
}

/** One that holds only for a while is asked for when it is needed. */
export type Address = string | (() => Promise<string>);

export interface Download {
  headers?: Record<string, string>;
  /** Called often. */
  onProgress?: (bytesReceived: number) => void;
  /** A small file, for which a phone without a connection fails at once. */
  isBrief?: boolean;
  /** Waits for Wi-Fi where another network takes over, as long as for a connection. */
  isWiFiOnly?: boolean;
  /** Gives the download up. */
  signal?: AbortSignal;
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
  /**
   * Puts what the address answers into a file. Goes on after a break; when nothing comes any more, or only a part, it
   * fails and leaves nothing.
   */
  downloadFile: (address: Address, path: string, download?: Download) => Promise<void>;
  /** Puts the one folder that the archive may hold in place, whole or not at all. */
  unzip: (archive: string, folder: string) => Promise<void>;
}
