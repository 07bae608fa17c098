import { AppState, Platform } from "react-native";
import { connection } from "./phoneNetwork";

/**
 * A response of which only the first `arrives` characters arrive. Then the connection fails, or stays open without data
 * (`isSilent`).
 */
export class BrokenOff {
  constructor(
    readonly content: string,
    readonly arrives: number,
    readonly isSilent = false,
  ) {}
}

/** What a test puts on the device and finds there: files by their paths in the app's own folder. */
export const device = {
  contents: new Map<string, string>(),
  freeBytes: Number.POSITIVE_INFINITY,
  /** Answers a download with the file's content, or refuses it with "HTTP 403". */
  download: async (_address: string, _headers: Record<string, string> = {}): Promise<string | BrokenOff> =>
    "",
  /** The files in an archive, by its content. */
  archives: {} as Record<string, Record<string, string>>,
};

const { contents } = device;
const DOCUMENTS = "file:///documents/";
const folders = new Set<string>();
const pathOf = (uri: string) => decodeURIComponent(uri.slice(DOCUMENTS.length)).replace(/\/$/, "");
const isIn = (folder: string) => (path: string) => !folder || path.startsWith(`${folder}/`);
/** The real function, which tests with fake timers replace. */
const { setImmediate: soon } = globalThis;
const moment = () => new Promise((resolve) => soon(resolve));

class NativePath {
  constructor(public uri: string) {}
  validatePath() {}
  get path() {
    return pathOf(this.uri);
  }
  get exists() {
    return false;
  }
  delete() {
    if (!this.exists) throw new Error("Unable to delete file or directory: path does not exist");
    for (const path of [...contents.keys(), ...folders]) {
      if (path !== this.path && !isIn(this.path)(path)) continue;
      contents.delete(path);
      folders.delete(path);
    }
  }
  /** Phones move files asynchronously. */
  async move(to: NativePath) {
    await moment();
    if (!this.exists) throw new Error("The source has gone");
    if (to.exists) throw new Error("Destination already exists");
    for (const [path, content] of [...contents]) {
      if (path !== this.path && !isIn(this.path)(path)) continue;
      contents.delete(path);
      contents.set(to.path + path.slice(this.path.length), content);
    }
    folders.delete(this.path);
    this.uri = to.uri;
  }
}

class FileSystemFile extends NativePath {
  override get exists() {
    return contents.has(this.path);
  }
  get size() {
    return contents.get(this.path)?.length ?? 0;
  }
  async text() {
    if (!this.exists) throw new Error(`There is no file ${this.path}`);
    return contents.get(this.path);
  }
}

class FileSystemDirectory extends NativePath {
  override get exists() {
    return !this.path || folders.has(this.path) || [...contents.keys()].some(isIn(this.path));
  }
  create() {
    folders.add(this.path);
  }
  listAsRecords() {
    if (!this.exists) throw new Error("The folder doesn't exist");
    const inside = [...contents.keys(), ...folders].filter(isIn(this.path));
    const names = new Set(inside.map((path) => path.slice(this.path.length + 1).split("/")[0]!));
    return [...names].map((name) => {
      const path = `${this.path}/${name}`;
      return {
        isDirectory: !contents.has(path),
        uri: DOCUMENTS + path.split("/").map(encodeURIComponent).join("/"),
      };
    });
  }
}

interface TaskOptions {
  headers?: Record<string, string>;
  sessionType?: string;
}

const failed = (reason: string) => {
  const isAnswer = Platform.OS === "ios" && reason.startsWith("HTTP ");
  const text = `Unable to download a file: ${isAnswer ? "server returned " : ""}${reason}`;
  const call = "Call to function 'FileSystemDownloadTask.start' has been rejected.\n→ Caused by: ";
  return new Error(Platform.OS === "ios" ? text : call + text);
};

class FileSystemDownloadTask {
  private report = (_progress: object) => {};
  private cancelled = () => {};
  private isCancelled = false;

  addListener(_event: string, listener: (progress: object) => void) {
    this.report = listener;
    return {
      remove: () => {
        this.report = () => {};
      },
    };
  }
  start(address: string, to: FileSystemFile, options: TaskOptions) {
    return this.fetch(address, to, options, 0);
  }
  resume(address: string, to: FileSystemFile, received: string, options: TaskOptions) {
    return this.fetch(address, to, options, Number(received));
  }
  cancel() {
    this.isCancelled = true;
    this.cancelled();
  }

  /** A response that arrives after the cancellation is dropped. */
  private async ask(address: string, headers?: Record<string, string>) {
    const answer = await device.download(address, headers);
    if (this.isCancelled) await new Promise(() => {});
    return answer;
  }

  private fetch(address: string, to: FileSystemFile, options: TaskOptions, offset: number) {
    return new Promise<string>((resolve, reject) => {
      // On Android a cancelled download may never settle.
      this.cancelled = () => Platform.OS === "ios" && reject(new Error("Download was cancelled"));
      const fetching =
        Platform.OS === "ios"
          ? this.asIPhone(address, to, options)
          : this.asAndroid(address, to, options, offset);
      fetching.then(
        () => resolve(to.uri),
        (error) => reject(failed(error.message)),
      );
    });
  }

  /** Writes data into the file as it arrives, and leaves it there when the download fails. */
  private async asAndroid(address: string, to: FileSystemFile, { headers }: TaskOptions, offset: number) {
    if (!connection.isConnected()) throw new Error("Unable to resolve host");
    const range = offset ? { Range: `bytes=${offset}-` } : undefined;
    const answer = await this.ask(address, { ...headers, ...range });
    const isWhole = typeof answer === "string";
    const content = isWhole ? answer : answer.content.slice(0, answer.arrives);
    contents.set(to.path, content);
    this.report({ bytesWritten: content.length, totalBytes: -1 });
    if (!isWhole && answer.isSilent) await new Promise(() => {});
    if (!isWhole) throw new Error("unexpected end of stream");
  }

  /**
   * A background session doesn't fail when the connection breaks or is missing: it waits, without an event. iOS delays
   * what starts in it while the app is in the background; here it never arrives.
   */
  private async asIPhone(address: string, to: FileSystemFile, { headers, sessionType }: TaskOptions) {
    const isPatient = sessionType !== "foreground";
    if (isPatient && AppState.currentState !== "active") await new Promise(() => {});
    for (;;) {
      if (isPatient) await connection.isBack();
      else if (!connection.isConnected()) throw new Error("The Internet connection appears to be offline.");
      const answer = await this.ask(address, headers);
      if (typeof answer === "string") {
        contents.set(to.path, answer);
        return;
      }
      this.report({ bytesWritten: answer.arrives, totalBytes: -1 });
      if (!isPatient) throw new Error("The network connection was lost.");
    }
  }
}

/** Expo's file system as the phones behave, over a folder in memory. */
export const nativeFileSystem = {
  documentDirectory: DOCUMENTS,
  get availableDiskSpace() {
    return device.freeBytes;
  },
  FileSystemFile,
  FileSystemDirectory,
  FileSystemDownloadTask,
  FileSystemUploadTask: class {},
  FileSystemWatcher: class {},
};

/** Unpacks a moment later. */
export const unzip = async (archive: string, folder: string) => {
  await moment();
  const within = (path: string) => path.slice("/documents/".length);
  const packed = device.archives[contents.get(within(archive)) ?? ""];
  if (!packed) throw new Error("The archive is damaged");
  for (const [path, content] of Object.entries(packed)) contents.set(`${within(folder)}/${path}`, content);
};
