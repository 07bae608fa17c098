/*
 * Checks the addresses under _club through which a test can steer the local club: rules for its
 * answers, a patch of its state, a log of requests and a reset. It sends plain requests without
 * opening a page, and each step builds on the one before.
 */
import assert from "node:assert/strict";
import { walk } from "./harness/walk";

walk("tests can make the local club fail, delay, list its requests and reset", async ({ page, url }) => {
  const api = page.request;
  const ask = () => api.get(`${url}api/v1/store?getFields=emergency`);
  const control = (name: string, data: unknown) => api.post(`${url}_club/${name}`, { data });

  // Both rules match the same request and serve once each, so the first answer is the 500 and the
  // second is the late one.
  await control("rules", [
    { method: "GET", path: "/api/v1/store", times: 1, status: 500, text: "Closed for lunch" },
    { method: "GET", path: "/api/v1/store", times: 1, delayMs: 300 },
  ]);
  const refused = await ask();
  assert.deepEqual([refused.status(), await refused.text()], [500, "Closed for lunch"]);
  const start = Date.now();
  assert.deepEqual(await (await ask()).json(), { emergency: false });
  assert.ok(Date.now() - start >= 300, "the second answer comes late");

  await api.patch(`${url}_club/state`, { data: { store: { emergency: true } } });
  assert.deepEqual(await (await ask()).json(), { emergency: true });

  const log: { method: string; path: string; status: number }[] = await (
    await api.get(`${url}_club/requests`)
  ).json();
  // The log lists the three questions to the store, but not the calls to _club.
  const line = { method: "GET", path: "/api/v1/store?getFields=emergency" };
  assert.deepEqual(
    log.map(({ method, path, status }) => ({ method, path, status })),
    [500, 200, 200].map((status) => ({ ...line, status })),
  );

  // Empties the log, takes back the emergency set above and applies the given state.
  await control("reset", { state: { store: { pickingPeriodOpen: false } } });
  assert.deepEqual(await (await api.get(`${url}_club/requests`)).json(), []);
  assert.deepEqual(await (await api.get(`${url}api/v1/store?getFields=emergency,pickingPeriodOpen`)).json(), {
    emergency: false,
    pickingPeriodOpen: false,
  });
});
