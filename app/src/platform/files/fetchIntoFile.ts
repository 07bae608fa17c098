import { DownloadTask, type DownloadTaskOptions, type File, Paths } from "expo-file-system";
import { Platform } from "react-native";
import { lifecycle } from "@/platform/lifecycle";
import { silence } from "./silence";
import type { Address, Download } from "./types";
import { watchWiFi } from "./watchWiFi";

/** Seconds without new data: after `PATIENCE` the download fails, after `DEAD` it may try a new connection. */
const PATIENCE = 30;
const DEAD = 10;
const RETRY_MS = 1000;
const HIDDEN_RETRY_MS = 60_000;
/** With less free space than this, a failed download is reported as a lack of space. */
const ROOM_BYTES = 50_000_000;

/** iOS reconnects by itself. Android waits a minute on a dead connection, and keeps what has arrived. */
const mendsItself = Platform.OS === "ios";

const isInView = () => lifecycle.current() === "active";

/**
 * An iOS background session goes on while the app is suspended, but iOS delays downloads that start in it while the app
 * is in the background. There the app only runs because it plays a book, and can use a foreground session.
 */
const sessionFor = (isBrief?: boolean) => (isBrief || !isInView() ? "foreground" : "background");

const timedOut = (cause?: unknown) => new Error("The request timed out.", { cause });

/**
 * Waits before the next attempt: longer in the background, where a phone may be offline for hours. Ends at once when
 * the member comes back.
 */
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

/** The native error's own message, without the text that the calls above it have put in front. */
const reasonOf = (error: unknown) =>
  String((error as Error).message)
    .split("Unable to download a file: ")
    .at(-1)!;

/** An HTTP error, or a file that can't be saved: a retry would change nothing. */
const isFinal = (error: unknown) =>
  "status" in (error as Error) || /^(server returned )?HTTP \d|^Failed to move/.test(reasonOf(error));

/** The file's host answers 403 when a signed address has expired. Errors of the club have a `status`. */
const isExpired = (error: unknown) => !("status" in (error as Error)) && /HTTP 403$/.test(reasonOf(error));

/** Resumes after the bytes that an earlier attempt has saved. */
const start = (url: string, file: File, options: DownloadTaskOptions) => {
  if (!file.exists || !file.size) return new DownloadTask(url, file, options).downloadAsync();
  const left = { url, fileUri: file.uri, isDirectory: false, resumeData: String(file.size) };
  return DownloadTask.fromSavable(left, options).resumeAsync();
};

const aborted = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => {
    signal.addEventListener("abort", () => reject(new Error("Nothing arrives")));
  });

/** Downloads a file of any size. Resumes after interruptions, also those while the app was in the background. */
export const fetchIntoFile = async (address: Address, file: File, download: Download = {}) => {
  const { headers, onProgress, isBrief, isWiFiOnly, signal: ending } = download;
  let isLost = false;
  /**
   * Whether silence means a dead connection: only after data has arrived, or the app was in the background. Before that
   * the server may just be slow.
   */
  let mayBeDead = false;
  let attempt = new AbortController();
  /**
   * Whether to retry once with a new address. An iPhone may wait so long for a connection that the signed address
   * expires.
   */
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
        // The promise of a cancelled task may never settle.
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
