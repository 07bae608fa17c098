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
  const attempts = fetching.mock.calls.length;
  await jest.advanceTimersByTimeAsync(10_000);
  expect(fetching.mock.calls.length).toBeGreaterThan(attempts);
  await jest.advanceTimersByTimeAsync(12_000);
  expect(await outcome).toBe("The request timed out.");
  expect(jest.getTimerCount()).toBe(0);
});
