/*
 * Plays connection changes to the network module on a fake clock, and compares its two kinds of
 * listener: one hears of a loss only after a delay, the other at once.
 */
import { phone } from "@/testing/phoneAppState";
import { connection } from "@/testing/phoneNetwork";
import type { Network } from "./types";

test("a connection is reported as soon as it is known, its loss after 10 seconds with the app in view", async () => {
  jest.useFakeTimers();
  connection.change("unknown");
  const { network }: { network: Network } = require(".");
  const told: string[] = [];
  network.subscribe((state) => told.push(state.type));
  const first = network.fetch();
  await jest.advanceTimersByTimeAsync(5000);
  expect(told).toEqual([]);
  connection.change("wifi");
  expect((await first).type).toBe("wifi");

  const signals: boolean[] = [];
  network.followSignal((isConnected) => signals.push(isConnected));
  // Drops what was reported on subscribing, so that only the switch below counts.
  signals.length = 0;
  connection.change("cellular");
  expect(signals).toEqual([false, true]);
  connection.change("none");
  await jest.advanceTimersByTimeAsync(9000);
  phone.leave();
  await jest.advanceTimersByTimeAsync(600_000);
  phone.comeBack();
  // The 9 seconds before the app left view don't count towards these 9. The last 1000 ms complete
  // the 10.
  await jest.advanceTimersByTimeAsync(9000);
  expect((await network.fetch()).type).toBe("cellular");
  expect(told).toEqual(["wifi", "cellular"]);
  await jest.advanceTimersByTimeAsync(1000);
  expect((await network.fetch()).type).toBe("none");
  expect(told).toEqual(["wifi", "cellular", "none"]);
});
