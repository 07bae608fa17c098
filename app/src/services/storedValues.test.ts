/*
 * Checks that stored values survive the way through the store and fall back to their first value,
 * and that a sign-out clears the sign-in's keys alone.
 */
import { keyValueStore } from "@/platform/keyValueStore";
import { forgetSignIn, list, record, stored, storedValue } from "./storedValues";

// Each row holds the key, the value under test, a good text, what it reads as, and the fallback.
// The key must be the one that the value uses, since the test writes to the store directly.
test.each<[string, { read: () => Promise<unknown> }, string, unknown, unknown]>([
  ["speeds", storedValue("speeds", list<number>(), [1]), "[1.5,2]", [1.5, 2], [1]],
  [
    "position",
    storedValue("position", record<{ at: number }>(), { at: 0 }),
    `{"at":7}`,
    { at: 7 },
    { at: 0 },
  ],
  ["hasLoggedInBefore", stored.hasSeenTutorial, "true", true, false],
  ["accountId", stored.accountId, "101", 101, null],
  ["visitor_id", stored.visitorId, "k3x", "k3x", null],
])("%s: a missing or unreadable text reads as the first value", async (...row) => {
  const [key, value, text, known, first] = row;
  await keyValueStore.removeItem(key);
  expect(await value.read()).toEqual(first);
  await keyValueStore.setItem(key, text);
  expect(await value.read()).toEqual(known);
  // These texts are neither JSON records or lists, nor digits, nor base 36. The flag has no
  // unreadable texts: whatever isn't "true" reads as false, which is also its first value.
  for (const unreadable of ["{cut o", "", "-"]) {
    await keyValueStore.setItem(key, unreadable);
    expect(await value.read()).toEqual(first);
  }
});

test("a sign-out takes what the sign-in has left, and nothing of the device", async () => {
  await stored.token.write("T");
  await stored.accountId.write(101);
  await stored.claims.write({ sub: 101 });
  await stored.hasSeenTutorial.write(true);
  await forgetSignIn();
  expect(
    await Promise.all([stored.token, stored.accountId, stored.claims].map(({ read }) => read())),
  ).toEqual([null, null, null]);
  expect(await stored.hasSeenTutorial.read()).toBe(true);
});
