import { answersAhead } from "@/api/answersAhead";
import { globalApiHost } from "@/api/apiHost";
import { storeSignInClaims } from "@/api/signInClaims";
import { device } from "@/platform/device";
import { signedInMember } from "@/services/account/signedInMember";
import { appEmitter } from "@/services/appEmitter";
import { stored } from "@/services/storedValues";
import { withAnswerLimit } from "@/services/withAnswerLimit";

/** An unsuccessful response. Its message is the server's own text, where there is one. */
export class ApiError extends Error {
  constructor(
    message: string,
    readonly status: number,
  ) {
    super(message);
    this.name = "ApiError";
  }
}

/**
 * No response has arrived, but the server may have received the request. The message replaces those of the platforms,
 * which all differ.
 */
export class NoAnswerError extends Error {
  constructor(isTooLate: boolean, cause: unknown) {
    const what = isTooLate ? "That took too long." : "We lost the connection.";
    super(`${what} Please check your connection and try again.`, { cause });
    this.name = "NoAnswerError";
  }
}

type Method = "GET" | "POST" | "PUT" | "DELETE";

let appVersion = "";

const headers = async (rememberedToken?: string | null) => {
  const token = rememberedToken ?? (await stored.token.read());
  return {
    "Content-Type": "application/json",
    ...(token ? { Authorization: token } : {}),
    "X-Rdvn-Platform": device.platform,
    "X-Rdvn-App-Version": appVersion,
    // Hours behind UTC: positive west of Greenwich.
    timezone: String(new Date().getTimezoneOffset() / 60),
  };
};

/**
 * Fails when the member signs out. Otherwise the code after it would act, and pay, for the next one. The request
 * isn't aborted.
 */
export const whileSignedIn = async <Answer>(answer: Promise<Answer>): Promise<Answer> => {
  if (signedInMember.id() === undefined) return answer;
  let stop = () => {};
  const leaving = new Promise<never>((_, fail) => {
    stop = signedInMember.subscribe(() => fail(new NoAnswerError(false, "The member has left")));
  });
  return Promise.race([answer, leaving]).finally(stop);
};

type Question = [Method, string, unknown, string, boolean, boolean?, (string | null)?];

const request = <T>(...question: Question) =>
  whileSignedIn(withAnswerLimit((signal) => ask<T>(signal, ...question)));

/** Android returns the received part of a response that was cut off, which then can't be parsed. */
const isCutOff = (error: SyntaxError) => /\bend of|unterminated/i.test(error.message);

/**
 * Waits for the response or its body, and throws a `NoAnswerError` if it doesn't arrive. If a complete body can't be
 * parsed, the parser's error is thrown.
 */
const receive = async <T>(signal: AbortSignal, part: Promise<T>): Promise<T> => {
  try {
    return await part;
  } catch (error) {
    if (error instanceof SyntaxError && !isCutOff(error)) throw error;
    throw new NoAnswerError(signal.aborted, error);
  }
};

/**
 * Servers between the app and the club reject requests with an HTML page or without a text. Members get a message
 * instead.
 */
const readableText = (text: string) =>
  /^\s*(<(!doctype|html|\?xml)|$)/i.test(text) ? "Something went wrong. Please try again." : text;

/** If another token is stored by now, the rejection was for a former sign-in, and must not end the current one. */
const reportRefusedSignIn = async (sentToken: string | undefined) => {
  const token = await stored.token.read().catch(() => sentToken);
  if ((token ?? undefined) !== sentToken) return;
  appEmitter.emit("authenticationError", { errorMessage: "Not Authorized" });
};

const addressOf = (path: string, segment: string, hasPrefix: boolean) =>
  `${globalApiHost}${hasPrefix ? `api/${segment}` : ""}${path}`;

const send = async (
  signal: AbortSignal,
  address: string,
  question: RequestInit,
  onRefused = async () => {},
) => {
  // With its cache on, Chrome lets a repeated request wait 20 seconds for a pending one to the same address.
  const options = { ...question, credentials: "include", cache: "no-store", signal } as const;
  const response = await receive(signal, fetch(address, options));
  if (response.ok) return response;
  const message = readableText(await receive(signal, response.text()));
  if (response.status === 403) await onRefused();
  throw new ApiError(message, response.status);
};

const readBody = (signal: AbortSignal, response: Response): Promise<unknown> => {
  const isJson = response.headers.get("content-type")?.includes("json");
  return receive(signal, isJson ? response.json() : response.text());
};

const ask = async <T>(
  signal: AbortSignal,
  method: Method,
  path: string,
  body: unknown,
  segment: string,
  hasPrefix: boolean,
  endsSignIn = true,
  rememberedToken?: string | null,
): Promise<T> => {
  const isMember = signedInMember.id() !== undefined;
  const isSameMember = signedInMember.mark();
  const sent = await headers(rememberedToken);
  const address = addressOf(path, segment, hasPrefix);
  const isRead = method === "GET";
  const ahead = isRead ? await answersAhead.take(address, sent.Authorization) : undefined;
  const question = { method, headers: sent, ...(isRead ? {} : { body: JSON.stringify(body) }) };
  const endSignIn = endsSignIn ? () => reportRefusedSignIn(sent.Authorization) : undefined;
  const response = ahead?.response ?? (await send(signal, address, question, endSignIn));
  if (isRead) {
    const isSignedIn = () => (isMember ? isSameMember() : Boolean(sent.Authorization));
    await storeSignInClaims(response.headers.get("set-cookie"), sent.Authorization, isSignedIn);
  }
  return (ahead ? ahead.body : await readBody(signal, response)) as T;
};

/** Responses that were requested ahead, before the command or during it, may be outdated afterwards. */
const command = async <T>(...question: Question) => {
  answersAhead.forget();
  try {
    return await request<T>(...question);
  } finally {
    answersAhead.forget();
  }
};

const askAhead = async <T>(path: string, segment: string, hasPrefix: boolean) => {
  const sent = await headers();
  const address = addressOf(path, segment, hasPrefix);
  const limit = new AbortController();
  const answer = withAnswerLimit(async (signal) => {
    const response = await send(signal, address, { method: "GET", headers: sent });
    return { response, body: await readBody(signal, response) };
  }, limit);
  answersAhead.keep(address, { token: sent.Authorization, answer, abort: () => limit.abort() });
  return (await answer).body as T;
};

let isAhead = false;

/** Covers the requests that `read` sends synchronously. After its first `await` they are ordinary ones. */
const beginAhead = <Answer>(read: () => Promise<Answer>) => {
  isAhead = true;
  try {
    return read();
  } finally {
    isAhead = false;
  }
};

/**
 * Sends the requests to the club's server. A path includes its query and must be encoded (see `encode`). Without
 * `hasPrefix` it follows the host directly. A response that isn't JSON is returned as text. A 403 ends the sign-in,
 * unless `endsSignIn` is false.
 */
export const apiClient = {
  get: <T = unknown>(path: string, segment = "v1/", hasPrefix = true, endsSignIn = true) =>
    isAhead
      ? askAhead<T>(path, segment, hasPrefix)
      : request<T>("GET", path, undefined, segment, hasPrefix, endsSignIn),
  /**
   * Sends the first request of `read` before anything needs it. The next caller of `get` with the same address gets its
   * response (see `answersAhead`). Returns what `read` returns. A failure returns nothing and ends no sign-in: the next
   * caller sends the request again.
   */
  readAhead: async <Answer>(read: () => Promise<Answer>): Promise<Answer | undefined> => {
    try {
      return await beginAhead(read);
    } catch {
      return undefined;
    }
  },
  isReadAhead: (path: string, segment = "v1/") => answersAhead.has(addressOf(path, segment, true)),
  forgetAhead: answersAhead.forget,
  post: <T = unknown>(path: string, body: unknown = {}, segment = "v1/", hasPrefix = true) =>
    command<T>("POST", path, body, segment, hasPrefix),
  put: <T = unknown>(
    path: string,
    body: unknown = {},
    segment = "v1/",
    hasPrefix = true,
    endsSignIn = true,
  ) => command<T>("PUT", path, body, segment, hasPrefix, endsSignIn),
  /** A sign-out passes its token as `rememberedToken`, since it is no longer stored. */
  del: <T = unknown>(path: string, body: unknown = {}, segment = "v1/", rememberedToken?: string | null) =>
    command<T>("DELETE", path, body, segment, true, true, rememberedToken),
  setAppVersion: (version: string) => {
    appVersion = version;
  },
};
