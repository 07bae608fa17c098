import { ApiError, NoAnswerError } from "@/api/apiClient";
import { logger } from "@/services/logger";

/** The status tells a refused sign-in (403), after which the member is on the entry screens. */
export type OnFailure = (message: string, status?: number) => void;

interface Report {
  onSuccess?: () => void;
  onFailure?: OnFailure;
  /** Logged with the failure. */
  line?: string;
  /** The caller gets the failure too. */
  failsOn?: boolean;
  /** Neither callback is called for a member who has left meanwhile. */
  isSameMember?: () => boolean;
}

export const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** Without an answer that can be read, the club may have carried out the command all the same. */
export const mayHaveArrived = (error: unknown) =>
  error instanceof NoAnswerError ||
  error instanceof SyntaxError ||
  (error instanceof ApiError && [502, 504].includes(error.status));

/** A question that the club refuses yields nothing, and what is known holds. An answer that got lost is a failure. */
export const unlessRefused = async <Value>(question: Promise<Value>): Promise<Value | undefined> => {
  try {
    return await question;
  } catch (error) {
    if (error instanceof ApiError && [400, 404, 410].includes(error.status)) return undefined;
    throw error;
  }
};

/**
 * Carries out a command and reports its outcome to one callback, once. Only its own refusal is a failure: what
 * is read after it goes through `tryRead`. Yields nothing after a refusal.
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

/** For endpoints whose callers may listen by callbacks: these are told, and the caller gets the answer or failure too. */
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
