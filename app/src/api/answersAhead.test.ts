import { apiClient } from "@/api/apiClient";
import { appEmitter } from "@/services/appEmitter";
import { stored } from "@/services/storedValues";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";

const question = "account/login?member_id=1";
const ask = () => apiClient.get(question);
const askAhead = () => apiClient.readAhead(ask);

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

test("the next one who asks gets the answer that was read ahead, on its way or here, and the one after asks anew", async () => {
  const slow = later();
  const club = fakeClub({ "GET account/login": slow.promise });
  void askAhead();
  await new Promise((resolve) => setTimeout(resolve, 0));
  const asked = ask();
  slow.resolve({ charges: 0 });
  expect(await asked).toEqual({ charges: 0 });
  expect(club.count("GET")).toBe(1);
  await ask();
  expect(club.count("GET")).toBe(2);
});

test.each<[string, () => unknown]>([
  ["a command", () => apiClient.post("charge")],
  ["a command without an answer", () => apiClient.put("nowhere").catch(() => {})],
  ["another sign-in", () => stored.token.write("T2")],
  ["the sign-out", () => stored.token.clear()],
  ["ten seconds", () => jest.useFakeTimers({ now: Date.now() + 10_001, doNotFake: ["setTimeout"] })],
])("after %s the club is asked anew", async (_, change) => {
  const club = openClub();
  expect(await askAhead()).toEqual({ charges: 0 });
  await change();
  expect(await ask()).toEqual({ charges });
  expect(club.count("GET")).toBe(2);
});

test("what was read while a command was under way tells nobody afterwards whether they were charged", async () => {
  const charged = later();
  const club = openClub();
  club.answer({ "POST charge": charged.promise });
  const command = apiClient.post("charge");
  expect(await askAhead()).toEqual({ charges: 0 });
  charges = 1;
  charged.resolve({});
  await command;
  expect(await ask()).toEqual({ charges: 1 });
});

test("a failure ahead ends no sign-in and counts for nobody; the same one after a question does", async () => {
  const refused = jest.fn();
  const stop = appEmitter.on("authenticationError", refused);
  const club = fakeClub({ "GET account/login": new Refusal(403, "No.") });
  expect(await askAhead()).toBeUndefined();
  expect(refused).not.toHaveBeenCalled();
  await expect(ask()).rejects.toThrow("No.");
  expect(refused).toHaveBeenCalledTimes(1);

  void askAhead();
  await new Promise((resolve) => setTimeout(resolve, 0));
  club.answer({ "GET account/login": { charges: 0 } });
  expect(await ask()).toEqual({ charges: 0 });
  stop();
});
