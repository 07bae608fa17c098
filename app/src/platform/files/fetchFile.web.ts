import { silence } from "./silence";
import type { Download } from "./types";
import { watchWiFi } from "./watchWiFi";

/** After `PATIENCE` seconds without data a download fails. After `SILENCE_MS` it tries a new connection. */
const PATIENCE = 30;
const SILENCE_MS = 10_000;
const RETRY_MS = 1000;
/**
 * Received data is moved into a `Blob` each time that it reaches this size: browsers can move a `Blob` from memory to
 * disk.
 */
const PART_BYTES = 4_000_000;

class RefusedError extends Error {}

/** Aborts its signal when `heard` hasn't been called for `SILENCE_MS`. */
const createSilenceLimit = () => {
  const limit = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = () => clearTimeout(timer);
  const heard = () => {
    stop();
    timer = setTimeout(() => limit.abort(), SILENCE_MS);
  };
  heard();
  return { signal: limit.signal, heard, stop, end: () => limit.abort() };
};

/** Downloads a file of any size. After an interruption it resumes where it was. */
export const fetchFile = async (
  address: string,
  { headers, onProgress, isWiFiOnly, signal }: Download = {},
) => {
  let parts: Blob[] = [];
  let chunks: Uint8Array<ArrayBuffer>[] = [];
  let held = 0;
  let received = 0;
  let isLost = false;
  /** Ends the attempt, or the pause before the next one. */
  let endStep = () => {};
  const end = () => endStep();
  signal?.addEventListener("abort", end);
  const wiFi = watchWiFi(isWiFiOnly, end);
  // Counts the seconds with the app in view, not the time on the clock. Otherwise a sleeping computer would make its
  // downloads fail.
  const unfollow = silence.follow((seconds) => {
    isLost = seconds >= PATIENCE;
  });

  const putAside = () => {
    parts.push(new Blob(chunks));
    chunks = [];
    held = 0;
  };

  const keep = (chunk: Uint8Array<ArrayBuffer>) => {
    chunks.push(chunk);
    held += chunk.length;
    received += chunk.length;
    silence.broken();
    if (held > PART_BYTES) putAside();
    onProgress?.(received);
  };

  const attempt = async () => {
    const limit = createSilenceLimit();
    endStep = limit.end;
    if (!wiFi.isHere() || signal?.aborted) end();
    const range = received ? { Range: `bytes=${received}-` } : undefined;
    try {
      const response = await fetch(address, { headers: { ...headers, ...range }, signal: limit.signal });
      if (!response.ok || !response.body) throw new RefusedError(`The club answered ${response.status}`);
      if (response.status !== 206) {
        parts = [];
        chunks = [];
        held = 0;
        received = 0;
      }
      const reader = response.body.getReader();
      for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
        limit.heard();
        keep(piece.value);
      }
    } finally {
      limit.stop();
    }
  };

  const pause = () =>
    new Promise<void>((resolve) => {
      endStep = resolve;
      setTimeout(resolve, RETRY_MS);
    });

  const goOn = async () => {
    for (;;) {
      try {
        await attempt();
        putAside();
        return new Blob(parts);
      } catch (error) {
        if (error instanceof RefusedError) throw error;
        if (signal?.aborted || isLost) throw new Error("The request timed out.", { cause: error });
        await pause();
      }
    }
  };
  return goOn().finally(() => {
    unfollow();
    wiFi.stop();
    signal?.removeEventListener("abort", end);
  });
};
