/*
 * Tests how a browser's download ends: by silence or by cancellation. `fetch` is replaced and the
 * timers are fake, so the retries and time limits of `fetchFile` run without a network or real
 * waiting.
 */
import { fetchFile } from "./fetchFile.web";

/** The timers of a sleeping computer stand still while its clock goes on. */
const sleep = (duration: number) => jest.setSystemTime(Date.now() + duration);

test("a browser's download survives the computer's sleep, and fails after 30 seconds without data", async () => {
  jest.useFakeTimers();
  const fetching = jest.spyOn(globalThis, "fetch").mockRejectedValue(new TypeError("Failed to fetch"));
  const outcome = fetchFile("https://club/book").catch((error: Error) => error.message);
  await jest.advanceTimersByTimeAsync(5000);
  sleep(3_600_000);
  await jest.advanceTimersByTimeAsync(5000);
  // Ten seconds have passed by the timers but over an hour by the clock. The attempts must go on,
  // one after each pause of a second.
  const attempts = fetching.mock.calls.length;
  await jest.advanceTimersByTimeAsync(10_000);
  expect(fetching.mock.calls.length).toBeGreaterThan(attempts);
  await jest.advanceTimersByTimeAsync(12_000);
  expect(await outcome).toBe("The request timed out.");
  expect(jest.getTimerCount()).toBe(0);
});

/** Never responds. As in browsers, a signal that is already aborted fires no event and ends the request at once. */
const neverRespond: typeof fetch = (_address, { signal } = {}) =>
  new Promise((_resolve, reject) => {
    const fail = () => reject(new DOMException("The request was aborted", "AbortError"));
    if (signal?.aborted) fail();
    signal?.addEventListener("abort", fail);
  });

test.each([
  ["an attempt", 2000],
  ["the pause between two attempts", 500],
])("a download that is canceled during %s ends at once", async (_when, wait) => {
  jest.useFakeTimers();
  const fetching = jest.spyOn(globalThis, "fetch").mockImplementation(neverRespond);
  // Only the first attempt fails at once. The pause after it lasts until 1000 ms, so 500 ms falls
  // within the pause and 2000 ms within the second attempt.
  fetching.mockRejectedValueOnce(new TypeError("Failed to fetch"));
  const canceling = new AbortController();
  const ended = jest.fn();
  fetchFile("https://club/book", { signal: canceling.signal }).catch(ended);
  await jest.advanceTimersByTimeAsync(wait);
  expect(ended).not.toHaveBeenCalled();
  canceling.abort();
  // Lets the waiting promises settle without letting time pass, so a wait for the next timer would
  // show as a failure.
  await jest.advanceTimersByTimeAsync(0);
  expect(ended).toHaveBeenCalled();
});
