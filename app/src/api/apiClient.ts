import { globalApiHost } from "@/api/apiHost";
import { storeSignInClaims } from "@/api/signInClaims";
import { device } from "@/platform/device";
import { signedInMember } from "@/services/account/signedInMember";
import { appEmitter } from "@/services/appEmitter";
import { stored } from "@/services/storedValues";
import { withAnswerLimit } from "@/services/withAnswerLimit";

/** An unsuccessful answer. Its message is the server's own text, where there is one. */
export class ApiError extends Error {
  constructor(
    message: string,
    readonly status: number,
  ) {
    super(message);
    this.name = "ApiError";
  }
}

/** The question may have arrived all the same. Each platform words the failure itself, in its own way. */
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
 * Waits for an answer as long as the member who asks is signed in. What goes on after it would go on as the next one,
 * and they would pay for it. The question itself is not taken back.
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

/** An Android phone hands out what has arrived of an answer that broke off. */
const isCutOff = (error: SyntaxError) => /\bend of|unterminated/i.test(error.message);

/** Waits for a part of the answer. One that is there and can't be read fails in the parser's own words. */
const receive = async <T>(signal: AbortSignal, part: Promise<T>): Promise<T> => {
  try {
    return await part;
  } catch (error) {
    if (error instanceof SyntaxError && !isCutOff(error)) throw error;
    throw new NoAnswerError(signal.aborted, error);
  }
};

/** What stands between the app and the club refuses with a page of its own, or with nothing. */
const readableText = (text: string) =>
  /^\s*(<(!doctype|html|\?xml)|$)/i.test(text) ? "Something went wrong. Please try again." : text;

/** A member who has signed in since the question was sent is not the one it refuses. */
const reportRefusedSignIn = async (sentToken: string | undefined) => {
  const token = await stored.token.read().catch(() => sentToken);
  if ((token ?? undefined) !== sentToken) return;
  appEmitter.emit("authenticationError", { errorMessage: "Not Authorized" });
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
  const question = fetch(`${globalApiHost}${hasPrefix ? `api/${segment}` : ""}${path}`, {
    method,
    headers: sent,
    credentials: "include",
    signal,
    ...(method === "GET" ? {} : { body: JSON.stringify(body) }),
  });
  const response = await receive(signal, question);
  if (!response.ok) {
    const message = readableText(await receive(signal, response.text()));
    if (response.status === 403 && endsSignIn) await reportRefusedSignIn(sent.Authorization);
    throw new ApiError(message, response.status);
  }
  if (method === "GET") {
    const isSignedIn = () => (isMember ? isSameMember() : Boolean(sent.Authorization));
    await storeSignInClaims(response.headers.get("set-cookie"), sent.Authorization, isSignedIn);
  }
  const isJson = response.headers.get("content-type")?.includes("json");
  return receive(signal, (isJson ? response.json() : response.text()) as Promise<T>);
};

/**
 * The one way to the club's server. Paths carry their own query and arrive encoded (see `encode`). An answer
 * that is not JSON is yielded as text. Without the prefix the path follows the host directly. A 403 ends the
 * sign-in, unless the caller knows another reason for it.
 */
export const apiClient = {
  get: <T = unknown>(path: string, segment = "v1/", hasPrefix = true, endsSignIn = true) =>
    request<T>("GET", path, undefined, segment, hasPrefix, endsSignIn),
  post: <T = unknown>(path: string, body: unknown = {}, segment = "v1/", hasPrefix = true) =>
    request<T>("POST", path, body, segment, hasPrefix),
  put: <T = unknown>(
    path: string,
    body: unknown = {},
    segment = "v1/",
    hasPrefix = true,
    endsSignIn = true,
  ) => request<T>("PUT", path, body, segment, hasPrefix, endsSignIn),
  /** The token of a sign-in that is no longer stored goes out with the question that ends it. */
  del: <T = unknown>(path: string, body: unknown = {}, segment = "v1/", rememberedToken?: string | null) =>
    request<T>("DELETE", path, body, segment, true, true, rememberedToken),
  setAppVersion: (version: string) => {
    appVersion = version;
  },
};
