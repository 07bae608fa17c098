/*
 * Checks through `apiClient` when a response requested ahead may serve a later caller and when a
 * new request must go out. The club's request count tells the two apart, and `charges` shows
 * whether an answer is from before or after a command. Kept responses outlast a test, so they are
 * discarded before each one.
 */
import { apiClient } from "@/api/apiClient";
import { appEmitter } from "@/services/appEmitter";
import { stored } from "@/services/storedValues";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";

const question = "account/login?member_id=1";
const ask = () => apiClient.get(question);
const askAhead = () => apiClient.readAhead(ask);
/**
 * A timer fires after the promise callbacks that are already queued, which gives a request time to
 * get past reading its token and reach `fetch`.
 */
const requestsSent = () => new Promise((resolve) => setTimeout(resolve, 0));

let charges = 0;
const openClub = () => {
  charges = 0;
  return fakeClub({
    "GET account/login": async () => ({ charges }),
    "POST charge": async () => ({ charges: ++charges }),
  });
};

beforeEach(async () => {
  apiClient.forgetAhead();
  await stored.token.write("T1");
});
afterEach(() => jest.useRealTimers());

test("a request sent ahead serves the next caller, and the one after that sends its own", async () => {
  const slow = later();
  const club = fakeClub({ "GET account/login": slow.promise });
  void askAhead();
  await requestsSent();
  // Takes the entry while its response is still pending, so both callers share one request.
  const asked = ask();
  slow.resolve({ charges: 0 });
  expect(await asked).toEqual({ charges: 0 });
  expect(club.count("GET")).toBe(1);
  await ask();
  expect(club.count("GET")).toBe(2);
});

test.each<[string, () => unknown]>([
  ["a command", () => apiClient.post("charge")],
  ["a rejected command", () => apiClient.put("nowhere").catch(() => {})],
  ["another sign-in", () => stored.token.write("T2")],
  ["the sign-out", () => stored.token.clear()],
  ["ten seconds", () => jest.useFakeTimers({ now: Date.now() + 10_001, doNotFake: ["setTimeout"] })],
])("after %s a caller sends a new request", async (_, change) => {
  const club = openClub();
  expect(await askAhead()).toEqual({ charges: 0 });
  await change();
  // Only the successful command raises `charges`, so the new answer is 1 in that row and 0 in the
  // others.
  expect(await ask()).toEqual({ charges });
  expect(club.count("GET")).toBe(2);
});

test("an account requested ahead during a charge is not used after it", async () => {
  const charged = later();
  const club = openClub();
  club.answer({ "POST charge": charged.promise });
  const command = apiClient.post("charge");
  // This entry is made after the command's first discard. Only the second one, when the command
  // ends, removes it; without that, the last line would still read 0.
  expect(await askAhead()).toEqual({ charges: 0 });
  charges = 1;
  charged.resolve({});
  await command;
  expect(await ask()).toEqual({ charges: 1 });
});

test("requests that nobody waits for are aborted, since a retry would have to wait behind them", async () => {
  const slow = later();
  fakeClub({ "GET account/login": slow.promise });
  const fetched = jest.spyOn(global, "fetch");
  void askAhead();
  await requestsSent();
  // This caller takes the first entry, so the next `askAhead` has to send a second request.
  // `forgetAhead` then aborts only that one, hence false and true.
  void ask();
  await requestsSent();
  void askAhead();
  await requestsSent();
  apiClient.forgetAhead();
  expect(fetched.mock.calls.map(([, init]) => init?.signal?.aborted)).toEqual([false, true]);
  slow.resolve({});
});

test("a 403 to a request sent ahead ends no sign-in, and the next caller sends its own", async () => {
  const refused = jest.fn();
  const stop = appEmitter.on("authenticationError", refused);
  const club = fakeClub({ "GET account/login": new Refusal(403, "No.") });
  expect(await askAhead()).toBeUndefined();
  expect(refused).not.toHaveBeenCalled();
  await expect(ask()).rejects.toThrow("No.");
  expect(refused).toHaveBeenCalledTimes(1);

  void askAhead();
  await requestsSent();
  club.answer({ "GET account/login": { charges: 0 } });
  // A failed request leaves nothing to take, so this caller sends its own and gets the new answer.
  expect(await ask()).toEqual({ charges: 0 });
  stop();
});
