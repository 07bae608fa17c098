import { DownloadTask, type DownloadTaskOptions, type File, Paths } from "expo-file-system";
import { Platform } from "react-native";
import { lifecycle } from "@/platform/lifecycle";
import { silence } from "./silence";
import type { Address, Download } from "./types";
import { watchWiFi } from "./watchWiFi";

/** Seconds without anything new after which a download is given up, and a connection may be taken for dead. */
const PATIENCE = 30;
const DEAD = 10;
const RETRY_MS = 1000;
const HIDDEN_RETRY_MS = 60_000;
/** With less than this left, what failed was the device. */
const ROOM_BYTES = 50_000_000;

/** An iPhone mends a broken connection itself; Android waits a minute for one, and leaves what has arrived. */
const mendsItself = Platform.OS === "ios";

const isInView = () => lifecycle.current() === "active";

/**
 * An iPhone's background session goes on without the app. What is begun there while the app is hidden waits until it
 * suits the phone; then the app plays a book, and can fetch by itself.
 */
const sessionFor = (isBrief?: boolean) => (isBrief || !isInView() ? "foreground" : "background");

const timedOut = (cause?: unknown) => new Error("The request timed out.", { cause });

/** Hidden, for a whole flight perhaps, a phone tries seldom, and at once when the member comes back. */
const pause = () =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const timer = setTimeout(end, isInView() ? RETRY_MS : HIDDEN_RETRY_MS);
    const unsubscribe = lifecycle.subscribe(end);
  });

/** What the phone says, without the calls that led there. */
const reasonOf = (error: unknown) =>
  String((error as Error).message)
    .split("Unable to download a file: ")
    .at(-1)!;

/** The server has answered, or the file can't be kept: to ask again would change nothing. */
const isFinal = (error: unknown) =>
  "status" in (error as Error) || /^(server returned )?HTTP \d|^Failed to move/.test(reasonOf(error));

/** The file's own server refuses an address that held only for a while; a refusal by the club has a status. */
const isExpired = (error: unknown) => !("status" in (error as Error)) && /HTTP 403$/.test(reasonOf(error));

/** Goes on behind what an earlier attempt has left. */
const start = (url: string, file: File, options: DownloadTaskOptions) => {
  if (!file.exists || !file.size) return new DownloadTask(url, file, options).downloadAsync();
  const left = { url, fileUri: file.uri, isDirectory: false, resumeData: String(file.size) };
  return DownloadTask.fromSavable(left, options).resumeAsync();
};

const aborted = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => {
    signal.addEventListener("abort", () => reject(new Error("Nothing arrives")));
  });

/** Fetches a file of any size. After a break it goes on, also one that the app was hidden for. */
export const fetchIntoFile = async (address: Address, file: File, download: Download = {}) => {
  const { headers, onProgress, isBrief, isWiFiOnly, signal: ending } = download;
  let isLost = false;
  /** It has brought something, or the phone has slept since it began. Before that a server may take its time. */
  let mayBeDead = false;
  let attempt = new AbortController();
  /** An iPhone that waits long for a connection asks with the address that it was given before. */
  let mayRenewAddress = typeof address !== "string";

  const fetchOnce = async (signal: AbortSignal) => {
    const url = typeof address === "string" ? address : await address();
    await start(url, file, {
      headers,
      signal,
      sessionType: sessionFor(isBrief),
      onProgress: ({ bytesWritten }) => {
        silence.broken();
        mayBeDead = true;
        onProgress?.(bytesWritten);
      },
    });
  };

  const end = () => attempt.abort();
  ending?.addEventListener("abort", end);
  const unsubscribe = lifecycle.subscribe(() => {
    mayBeDead = true;
  });
  const wiFi = watchWiFi(isWiFiOnly, end);
  const unfollow = silence.follow((seconds) => {
    isLost = seconds >= PATIENCE;
    if (isLost || (!mendsItself && mayBeDead && seconds >= DEAD)) attempt.abort();
  });
  try {
    for (;;) {
      while (!wiFi.isHere() && !isLost && !ending?.aborted) await pause();
      if (isLost || ending?.aborted) throw timedOut();
      mayBeDead = false;
      attempt = new AbortController();
      const { signal } = attempt;
      try {
        // A task that is cancelled may never say so.
        return await Promise.race([fetchOnce(signal), aborted(signal)]);
      } catch (error) {
        if (mayRenewAddress && isExpired(error)) {
          mayRenewAddress = false;
          continue;
        }
        if (isFinal(error)) throw new Error(reasonOf(error), { cause: error });
        if (Paths.availableDiskSpace < ROOM_BYTES) throw new Error("Not enough space", { cause: error });
        if (isLost || isBrief || ending?.aborted) throw timedOut(error);
        await pause();
      }
    }
  } finally {
    unfollow();
    unsubscribe();
    wiFi.stop();
    ending?.removeEventListener("abort", end);
  }
};
