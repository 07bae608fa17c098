/*
 * Runs `apiClient` against a replaced `fetch` and checks the requests it builds, the errors it
 * throws and when a response may touch the stored sign-in. The token is set in `keyValueStore` and
 * the member through `signedInMember`; these are separate, so a test can have one without the
 * other. Both outlast a test: the keys are removed before each one, and tests that sign a member
 * in sign them out at the end.
 */
import { ExpoFetchModule } from "expo/src/winter/fetch/ExpoFetchModule";
import { apiClient, NoAnswerError } from "@/api/apiClient";
import { apiHost, setGlobalApiHost } from "@/api/apiHost";
import { keyValueStore } from "@/platform/keyValueStore";
import { signedInMember } from "@/services/account/signedInMember";
import { appEmitter } from "@/services/appEmitter";

// Gives the phone's own fetch, loaded further down, a native side to build on. The tests that use
// it add `NativeRequest`.
jest.mock("expo/src/winter/fetch/ExpoFetchModule", () => ({
  ExpoFetchModule: {
    NativeResponse: class {
      addListener() {}
      removeAllRequestListeners() {}
    },
  },
}));

/**
 * Replaces `fetch` with a single fixed response. The returned function reads the first call only
 * when it is asked, since there is none until a request is sent. A 204 must have a null body, or
 * `Response` throws.
 */
const answer = (status: number, body: string, headers: Record<string, string> = {}) => {
  const fetched = jest.fn(async () => new Response(status === 204 ? null : body, { status, headers }));
  global.fetch = fetched as never;
  return () =>
    fetched.mock.calls[0] as unknown as [string, RequestInit & { headers: Record<string, string> }];
};

/**
 * Puts the claims in the middle of three parts joined by dots, as in a JWT. The outer parts are
 * mere fillers.
 */
const jwt = (claims: string) => `first=a.${Buffer.from(claims).toString("base64url")}.c; Path=/, b=2; Path=/`;

beforeEach(async () => {
  await keyValueStore.removeItem("token");
  await keyValueStore.removeItem("jwt");
});
afterEach(() => setGlobalApiHost(apiHost));

test("requests have the right URL, body and headers", async () => {
  setGlobalApiHost("https://a.test/");
  // 330 minutes ahead of UTC: -330 / 60 gives the header "-5.5".
  jest.spyOn(Date.prototype, "getTimezoneOffset").mockReturnValue(-330);
  let sent = answer(200, "ok");
  expect(await apiClient.post("x")).toBe("ok");
  expect(sent()[0]).toBe("https://a.test/api/v1/x");
  expect(sent()[1]).toMatchObject({
    method: "POST",
    body: "{}",
    credentials: "include",
    cache: "no-store",
  });
  expect(sent()[1].headers).toMatchObject({ timezone: "-5.5", "X-Rdvn-App-Version": "" });
  expect(sent()[1].headers).not.toHaveProperty("Authorization");

  await keyValueStore.setItem("token", "T1");
  apiClient.setAppVersion("1.2.3");
  // The charset after the type must not stop the body from being parsed as JSON.
  sent = answer(200, `{"a":1}`, { "Content-Type": "application/json; charset=utf-8" });
  expect(await apiClient.get("svc/commerce/token", undefined, false)).toEqual({ a: 1 });
  expect(sent()[0]).toBe("https://a.test/svc/commerce/token");
  expect(sent()[1].body).toBeUndefined();
  expect(sent()[1].headers).toMatchObject({ Authorization: "T1", "X-Rdvn-App-Version": "1.2.3" });
});

describe("without a response, the phone's own fetch", () => {
  const { fetch } = jest.requireActual("expo/src/winter/fetch/fetch");
  let isLost = false;
  /** Like the native code, rejects with messages of its own, and doesn't know the reason of an abort. */
  class NativeRequest {
    cancel = () => {};
    start = () =>
      new Promise((_answer, fail) => {
        // An abort ends in the same kind of error as a lost connection. Only the aborted signal
        // lets `apiClient` choose the words about time.
        this.cancel = () => fail(new Error("FetchRequestCanceledException"));
        if (isLost) fail(new Error("java.net.UnknownHostException"));
      });
  }

  beforeEach(() => {
    jest.useFakeTimers();
    global.fetch = fetch;
    ExpoFetchModule.NativeRequest = NativeRequest as never;
  });
  afterEach(() => jest.useRealTimers());

  test.each([
    [true, "We lost the connection. Please check your connection and try again."],
    [false, "That took too long. Please check your connection and try again."],
  ])("fails in plain words (connection lost: %p)", async (lost, message) => {
    isLost = lost;
    // The expectation is attached before the clock moves, so that the rejection already has a
    // handler when it comes.
    const asked = expect(apiClient.post("x")).rejects.toMatchObject({ message });
    await jest.advanceTimersByTimeAsync(60_000);
    await asked;
  });
});

test.each([
  [
    "JSON Parse error: Unexpected end of input",
    "We lost the connection. Please check your connection and try again.",
  ],
  ["JSON Parse error: Unexpected character: <", "JSON Parse error: Unexpected character: <"],
])("a response that phones can't read, with %s, fails in the words: %s", async (native, message) => {
  // Only the parser's message differs between the rows: "end of" marks a body that was cut off,
  // while an unexpected character means a complete but wrong one, whose error is passed on.
  const headers = new Headers({ "Content-Type": "application/json" });
  const json = () => Promise.reject(new SyntaxError(native));
  global.fetch = jest.fn(async () => ({ ok: true, headers, json })) as never;
  await expect(apiClient.get("x")).rejects.toThrow(message);
});

test("a refusal that comes after another member has signed in does not end their sign-in", async () => {
  const refused = jest.fn();
  const stop = appEmitter.on("authenticationError", refused);
  for (const token of [null, "T2"]) {
    await keyValueStore.setItem("token", "T1");
    // The stored token changes while the request is pending. The request was sent with T1, and
    // neither no token nor T2 matches that, so the 403 is not reported.
    global.fetch = (async () => {
      await (token ? keyValueStore.setItem("token", token) : keyValueStore.removeItem("token"));
      return new Response("No.", { status: 403 });
    }) as never;
    await expect(apiClient.get("x")).rejects.toThrow("No.");
  }
  expect(refused).not.toHaveBeenCalled();
  stop();
});

test("a member's pending request fails at the sign-out, a visitor's request continues", async () => {
  let answerAll = () => {};
  const answered = new Promise<void>((resolve) => (answerAll = resolve));
  global.fetch = (async () => {
    await answered;
    return new Response("late");
  }) as never;
  // Whether a request belongs to a member is settled when it is called, so the order of these four
  // lines matters. The visitor's request is never tied to a sign-out.
  const asVisitor = apiClient.get("x");
  signedInMember.change(1);
  const asMember = apiClient.put("x");
  signedInMember.change(undefined);
  // Fails although `fetch` is still waiting for `answerAll`.
  await expect(asMember).rejects.toBeInstanceOf(NoAnswerError);
  signedInMember.change(2);
  answerAll();
  expect(await asVisitor).toBe("late");
  signedInMember.change(undefined);
});

test.each(["", "<html><h1>502 Bad Gateway</h1></html>"])(
  "a rejection without a message, %p, gets a default one",
  async (text) => {
    answer(502, text);
    const message = "Something went wrong. Please try again.";
    await expect(apiClient.get("x")).rejects.toMatchObject({ message, status: 502 });
  },
);

test("a failure carries the server's text and its status; only a 403 ends the sign-in", async () => {
  const refused = jest.fn();
  const stop = appEmitter.on("authenticationError", refused);
  for (const [status, times] of [
    [500, 0],
    [401, 0],
    [403, 1],
  ] as const) {
    // `refused` isn't reset between the rounds, so the expected numbers are running totals.
    answer(status, "No.");
    await expect(apiClient.get("x")).rejects.toMatchObject({ message: "No.", status });
    expect(refused).toHaveBeenCalledTimes(times);
  }
  stop();
});

test.each([
  ["a payload", jwt(`{"sub":1,"fnm":"Zoë?>~"}`), true],
  ["another kind of cookie", "a.Zm9v.b=1; Path=/", false],
  ["a foreign cookie with dots", "x=a.Zm9v.b; Path=/", false],
  ["no dots", "x=abc; Path=/", false],
])("the sign-in cookie: %s", async (_, cookie, isStored) => {
  await keyValueStore.setItem("token", "T1");
  answer(200, "", { "set-cookie": cookie });
  await apiClient.post("x");
  // The response to a POST carries the same cookie, but only those to GET requests are searched
  // for claims.
  expect(await keyValueStore.getItem("jwt")).toBeNull();
  await apiClient.get("x");
  expect((await keyValueStore.getItem("jwt")) !== null).toBe(isStored);
});

test.each<[string, string | undefined, () => unknown]>([
  ["a member's, after the sign-out", "T1", () => keyValueStore.removeItem("token")],
  [
    "a newcomer's, who has no token yet, after the sign-out",
    undefined,
    () => signedInMember.change(undefined),
  ],
  ["the next visitor's, with the former member's cookie", undefined, () => {}],
])("the claims in a response's cookie aren't stored if the response is %s", async (whose, token, leave) => {
  if (token) await keyValueStore.setItem("token", token);
  // Signs a member in for the first two rows only; the third begins with "the".
  if (whose.startsWith("a ")) signedInMember.change(1);
  global.fetch = (async () => {
    // Leaves while the request is pending, after its token has been read and before the cookie
    // arrives.
    await leave();
    return new Response("", { headers: { "set-cookie": jwt(`{"sub":1}`) } });
  }) as never;
  // In the second row the sign-out rejects this at once, while the request itself goes on. The
  // wait after it lets that request reach the point of storing claims; without it, the check could
  // pass too early.
  await apiClient.get("x").catch(() => {});
  await new Promise((resolve) => setTimeout(resolve, 0));
  expect(await keyValueStore.getItem("jwt")).toBeNull();
  signedInMember.change(undefined);
});
