/** Responses by "METHOD path"; the path is what follows the version, without its query unless the key has one. */
export type Answers = Record<string, unknown>;

/** A response other than 200 with JSON. */
export class Refusal {
  constructor(
    readonly status: number,
    readonly text: string,
  ) {}
}

const pathOf = (url: string) => url.replace(/^https?:\/\/[^/]*\//, "").replace(/^api\/v\d\/(rdvn\/)?/, "");

const response = (answer: unknown) => {
  const isRefusal = answer instanceof Refusal;
  return {
    ok: !isRefusal,
    status: isRefusal ? answer.status : 200,
    headers: new Headers(answer === undefined ? {} : { "content-type": "application/json" }),
    json: async () => answer,
    text: async () => (isRefusal ? answer.text : ""),
  };
};

/**
 * A server for provider tests, in place of `fetch`. A response is a value, a promise that the test settles, or a
 * function of the request's body. A request without a response gets a 500.
 */
export const fakeClub = (answers: Answers) => {
  const log: { request: string; body: unknown }[] = [];
  global.fetch = (async (url: string, init: RequestInit = {}) => {
    const path = pathOf(String(url));
    const method = init.method ?? "GET";
    const body = init.body ? JSON.parse(String(init.body)) : undefined;
    log.push({ request: `${method} ${path}`, body });
    const key = [`${method} ${path}`, `${method} ${path.split("?")[0]}`].find((name) => name in answers);
    const answer = key === undefined ? new Refusal(500, `nobody answers ${method} ${path}`) : answers[key];
    return response(await (typeof answer === "function" ? answer(body) : answer));
  }) as unknown as typeof fetch;
  return {
    /** Changes what the server answers from now on. */
    answer: (more: Answers) => Object.assign(answers, more),
    log,
    /** How often a request was made; `request` may be just the start of its name. */
    count: (request: string) => log.filter((entry) => entry.request.startsWith(request)).length,
  };
};

/** A promise that the test settles when the response should arrive. */
export const later = <T = unknown>() => {
  let resolve: (value: T) => void = () => {};
  const promise = new Promise<T>((settle) => {
    resolve = settle;
  });
  return { promise, resolve };
};
