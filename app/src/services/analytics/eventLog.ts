/*
 * Collects events in memory and posts them in batches to the log's server. `trackFarpointEvent`
 * adds to the queue, and a timer calls `flush`, which takes batches from the front and hands them
 * to `send` for repeated tries. A batch that fails goes back to the front, so the order holds. The
 * settings start with defaults, which the server's answer to the first event replaces.
 */
import { analyticsApi, type EventLogSettings } from "@/api/analyticsApi";
import { network } from "@/platform/network";
import { randomUuid } from "@/services/randomUuid";
import { wait } from "@/services/wait";
import { withAnswerLimit } from "@/services/withAnswerLimit";
import { settings as buildSettings } from "@/settings";

export type EventProperties = Record<string, unknown>;

type EventLogEntry = {
  eventName: string;
  eventId: string;
  clientSideTimestamp: number;
  eventData: EventProperties;
};

const settings: Omit<EventLogSettings, "FAR_POINT_DOMAIN"> & { FAR_POINT_DOMAIN?: string } = {
  MAX_QUEUE_LENGTH: 320000,
  MAX_BACKOFF: 64,
  MAX_RETRY_COUNT: 6,
  BATCH_SEND_COUNT: 500,
  TIME_INTERVAL: 1000,
};
const numericSettings = [
  "MAX_QUEUE_LENGTH",
  "MAX_BACKOFF",
  "MAX_RETRY_COUNT",
  "BATCH_SEND_COUNT",
  "TIME_INTERVAL",
] as const;

/** Oldest first. */
let queue: EventLogEntry[] = [];
/**
 * Stays false after a failed or empty answer, so the next event asks again.
 */
let settingsFetched = false;
let flushing = false;
let timer: ReturnType<typeof setInterval> | undefined;
let isConnected = false;

network.followSignal((isThere) => {
  isConnected = isThere;
});

/**
 * Takes only positive numbers: with a batch size of 0 the queue would never empty, and with an interval of 0 the timer
 * would run without a pause.
 */
const takeSettings = (answer: Partial<EventLogSettings>) => {
  for (const name of numericSettings) {
    // A missing setting becomes NaN and null becomes 0, so both leave the default in place.
    // Numeric text such as "500" is accepted.
    const value = Number(answer[name]);
    if (Number.isFinite(value) && value > 0) settings[name] = value;
  }
  if (answer.FAR_POINT_DOMAIN) settings.FAR_POINT_DOMAIN = answer.FAR_POINT_DOMAIN;
};

/**
 * An address from the build wins. Otherwise the domain is asked for again if the earlier answer
 * lacked it, and a failure here counts as a failed try in `send`.
 */
const findAddress = async () => {
  if (buildSettings.eventLogAddress) return buildSettings.eventLogAddress;
  if (!settings.FAR_POINT_DOMAIN) {
    const answer = await analyticsApi.getAnalyticsEnvVars();
    if (!answer?.FAR_POINT_DOMAIN) throw new Error("could not get default values");
    settings.FAR_POINT_DOMAIN = answer.FAR_POINT_DOMAIN;
  }
  return `https://${settings.FAR_POINT_DOMAIN}/api/app-logs`;
};

const post = async (batch: EventLogEntry[]) => {
  const address = await findAddress();
  const response = await withAnswerLimit((signal) =>
    fetch(address, {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      credentials: "omit",
      body: JSON.stringify({ data: batch }),
      signal,
    }),
  );
  // `fetch` also resolves for an error status. Without this throw, `send` would count the batch as
  // delivered.
  if (!response.ok) throw new Error("could not log events");
};

const send = async (batch: EventLogEntry[]) => {
  for (let attempt = 0; ; attempt++) {
    try {
      await post(batch);
      return true;
    } catch {
      // With a retry count of 6 the seventh failure is the last. An overfull queue ends the tries
      // sooner, so that `flush` can trim it.
      if (queue.length > settings.MAX_QUEUE_LENGTH || attempt >= settings.MAX_RETRY_COUNT) return false;
      // The pause doubles from try to try: 1 to 2, then 2 to 3, then 4 to 5, up to the cap. The
      // random part spreads out clients that failed together.
      await wait(Math.min(2 ** attempt + Math.random(), settings.MAX_BACKOFF));
    }
  }
};

const flush = async () => {
  // The timer ticks on while a batch is being retried. Without `flushing`, a second loop would
  // send later batches ahead of it.
  if (queue.length === 0 || flushing) return;
  flushing = true;
  while (isConnected && queue.length > 0) {
    const batch = queue.slice(0, settings.BATCH_SEND_COUNT);
    // The batch leaves the queue before the wait, so events that arrive meanwhile line up behind
    // it and are kept.
    queue = queue.slice(batch.length);
    if (!(await send(batch))) {
      queue = [...batch, ...queue];
      break;
    }
  }
  // Drops the oldest: with a limit of 3, a to e become c, d, e. This also runs while offline.
  if (queue.length > settings.MAX_QUEUE_LENGTH) queue = queue.slice(-settings.MAX_QUEUE_LENGTH);
  flushing = false;
};

/** Starts the flush timer, or starts it anew at the current period. */
export const startEventQueueManager = () => {
  clearInterval(timer);
  timer = setInterval(flush, settings.TIME_INTERVAL);
};

/** Queues one event for the club's own log. Throws, without queueing it, if the settings can't be read. */
export const trackFarpointEvent = async (
  eventName: string,
  properties: EventProperties,
  baseProperties: EventProperties,
) => {
  if (!settingsFetched) {
    const answer = await analyticsApi.getAnalyticsEnvVars();
    if (answer) {
      takeSettings(answer);
      settingsFetched = true;
      // A running interval keeps its old period, so a new `TIME_INTERVAL` needs a new timer.
      startEventQueueManager();
    }
  }
  // The id and the time are set once, here, so a repeated post carries the same ones.
  queue.push({
    eventName,
    eventId: randomUuid(),
    clientSideTimestamp: Date.now(),
    eventData: { ...baseProperties, ...properties },
  });
};
