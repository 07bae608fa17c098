import { ApiError, NoAnswerError } from "@/api/apiClient";
import { logger } from "@/services/logger";

/** A `status` of 403 means that the sign-in was rejected. The app then already shows the entry screens. */
export type OnFailure = (message: string, status?: number) => void;

interface Report {
  onSuccess?: () => void;
  onFailure?: OnFailure;
  /** Logged with the failure. */
  line?: string;
  /** Also throws the failure to the caller. */
  failsOn?: boolean;
  /** Neither callback is called if the member has signed out meanwhile. */
  isSameMember?: () => boolean;
}

export const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** Whether the club may have carried out a command that failed here: its response got lost or couldn't be read. */
export const mayHaveArrived = (error: unknown) =>
  error instanceof NoAnswerError ||
  error instanceof SyntaxError ||
  (error instanceof ApiError && [502, 504].includes(error.status));

const hasFailedInside = (error: unknown) => error instanceof ApiError && [500, 503].includes(error.status);

/** For purchases: the club may also have charged the member before it failed, and would charge them again. */
export const mayHaveCharged = (error: unknown) => mayHaveArrived(error) || hasFailedInside(error);

/** Whether the club has rejected a command and would reject it again. After the codes listed here it may accept it. */
export const isRefusedForGood = (error: unknown) =>
  error instanceof ApiError &&
  error.status >= 400 &&
  error.status < 500 &&
  ![401, 403, 408, 409, 429].includes(error.status);

/**
 * The sign-in is no longer valid. Each further 403 would take whoever signs in next back to the welcome page. Some
 * endpoints replace the club's message, and keep its refusal as the `cause`.
 */
export const isRefusedSignIn = (error: unknown): boolean =>
  error instanceof ApiError
    ? [401, 403].includes(error.status)
    : error instanceof Error && isRefusedSignIn(error.cause);

/** The club hasn't answered or is overloaded: the same read may succeed a little later. */
export const isClubBusy = (error: unknown) =>
  error instanceof NoAnswerError ||
  (error instanceof ApiError && (error.status === 429 || error.status >= 500));

/** Returns undefined if the club rejects a read, and the caller keeps what it has. Throws if the response was lost. */
export const unlessRefused = async <Value>(question: Promise<Value>): Promise<Value | undefined> => {
  try {
    return await question;
  } catch (error) {
    if (error instanceof ApiError && [400, 404, 410].includes(error.status)) return undefined;
    throw error;
  }
};

/**
 * Sends a command and calls one of the callbacks, once. Only the command's own failure counts: reads that follow it go
 * through `tryRead`. Returns undefined after a failure.
 */
export const sendCommand = async <Answer>(
  command: () => Promise<Answer>,
  { onSuccess, onFailure, line, failsOn, isSameMember = () => true }: Report = {},
): Promise<{ answer: Answer } | undefined> => {
  let answer: Answer;
  try {
    answer = await command();
  } catch (error) {
    if (isSameMember()) onFailure?.(messageOf(error), (error as Partial<ApiError> | null)?.status);
    if (line) logger.warn(line, error);
    if (failsOn) throw error;
    return undefined;
  }
  if (isSameMember()) onSuccess?.();
  return { answer };
};

/** For endpoints whose callers may pass callbacks. The returned promise gives the response or the failure as well. */
export const reported = async <Answer>(
  send: () => Promise<Answer>,
  onSuccess?: (answer: Answer) => void,
  onFailure?: (message: string) => void,
): Promise<Answer> => {
  let answer: Answer;
  try {
    answer = await send();
  } catch (error) {
    onFailure?.(messageOf(error));
    throw error;
  }
  onSuccess?.(answer);
  return answer;
};

/** A read that follows an accepted command: its failure is logged, yields nothing and cannot undo the command. */
export const tryRead = async <Value>(
  line: string,
  read: () => Promise<Value>,
): Promise<Value | undefined> => {
  try {
    return await read();
  } catch (error) {
    logger.warn(line, error);
    return undefined;
  }
};
