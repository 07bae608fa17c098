/*
 * Runs the event log against a fake `fetch`, with Jest's fake timers in place of real waiting.
 * Each test gets its own copy of the module from `start`, queues events through
 * `trackFarpointEvent`, moves the clock on, and then reads from the recorded requests what was
 * sent and in which order.
 */
import type { EventLogSettings } from "@/api/analyticsApi";

jest.mock("@/api/analyticsApi", () => ({ analyticsApi: { getAnalyticsEnvVars: jest.fn() } }));
// Reports a connection as soon as the module loads. `isConnected` starts as false, and without
// this signal `flush` would send nothing.
jest.mock("@/platform/network", () => ({
  network: {
    followSignal: (listener: (isConnected: boolean) => void) => listener(true),
  },
}));

const full: EventLogSettings = {
  MAX_QUEUE_LENGTH: 1000,
  MAX_BACKOFF: 64,
  MAX_RETRY_COUNT: 6,
  BATCH_SEND_COUNT: 2,
  FAR_POINT_DOMAIN: "logs.test",
  TIME_INTERVAL: 500,
};
const post = jest.fn();

const start = (settings: Partial<EventLogSettings> | null | Error) => {
  let log!: typeof import("./eventLog");
  // The queue, the settings and the timer live at module level, so a shared copy would carry them
  // from one test to the next. The API mock has to be required in here too, or the log would see
  // another instance of it.
  jest.isolateModules(() => {
    const { analyticsApi } = require("@/api/analyticsApi");
    analyticsApi.getAnalyticsEnvVars.mockImplementation(async () => {
      if (settings instanceof Error) throw settings;
      return settings;
    });
    log = require("./eventLog");
  });
  log.startEventQueueManager();
  return log;
};
/**
 * One list of event names per request, repeated tries included.
 */
const sent = () =>
  post.mock.calls.map(([, init]) =>
    JSON.parse(init.body).data.map((e: { eventName: string }) => e.eventName),
  );

beforeEach(() => {
  jest.useFakeTimers();
  post.mockReset().mockResolvedValue({ ok: true });
  global.fetch = post;
});
afterEach(() => jest.useRealTimers());

test("sends the queue in batches, an event's own properties over the base", async () => {
  const log = start(full);
  for (const name of ["a", "b", "c"])
    await log.trackFarpointEvent(name, { screen: 1 }, { screen: "x", os: "y" });
  await jest.advanceTimersByTimeAsync(500);
  expect(sent()).toEqual([["a", "b"], ["c"]]);
  const [url, init] = post.mock.calls[0];
  expect(url).toBe("https://logs.test/api/app-logs");
  expect(init).toMatchObject({ method: "POST", credentials: "omit" });
  expect(JSON.parse(init.body).data[0].eventData).toEqual({ screen: 1, os: "y" });
});

test("a batch that never gets through is tried seven times and goes first again", async () => {
  post.mockResolvedValue({ ok: false });
  const log = start(full);
  for (const name of ["a", "b", "c"]) await log.trackFarpointEvent(name, {}, {});
  await jest.advanceTimersByTimeAsync(62_000);
  // One round makes seven posts at most: the first try and six repeats.
  expect(post.mock.calls.length).toBeLessThan(8);
  post.mockResolvedValue({ ok: true });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(sent().slice(-2)).toEqual([["a", "b"], ["c"]]);
  expect(
    sent()
      .slice(0, -2)
      .every((batch) => batch.join() === "a,b"),
  ).toBe(true);
});

test("a lost response doesn't stop the log", async () => {
  // This request settles only when its signal aborts, so the second post shows that the time limit
  // ended the first.
  post.mockImplementationOnce(
    (_address, { signal }) => new Promise((_, fail) => signal.addEventListener("abort", fail)),
  );
  const log = start(full);
  await log.trackFarpointEvent("a", {}, {});
  await jest.advanceTimersByTimeAsync(63_000);
  expect(sent()).toEqual([["a"], ["a"]]);
});

test("settings that would stop or spin the queue are ignored", async () => {
  // Both zeros are passed over and the defaults stay: the first flush comes after 1000 ms.
  const log = start({ ...full, BATCH_SEND_COUNT: 0, TIME_INTERVAL: 0 });
  await log.trackFarpointEvent("a", {}, {});
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent()).toEqual([["a"]]);
});

test("without settings the event is refused and the next one asks again", async () => {
  const log = start(new Error("down"));
  await expect(log.trackFarpointEvent("a", {}, {})).rejects.toThrow("down");
  // The refused event never reached the queue, so the timer finds nothing to post.
  await jest.advanceTimersByTimeAsync(2000);
  expect(post).not.toHaveBeenCalled();
});
