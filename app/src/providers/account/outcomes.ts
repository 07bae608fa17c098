import type { OnFailure, OnSuccess } from "@/providers/account/accountContext";
import { logger } from "@/services/logger";

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** The server answers some changes with nothing at all; an empty record or list is an answer. */
export const isPresent = <T>(answer: T | null | undefined | ""): answer is T =>
  answer !== null && answer !== undefined && answer !== "";

/** A read that follows an accepted change: its failure is logged and cannot undo the change. */
export const tryRead = async <T>(line: string, read: () => Promise<T>): Promise<T | undefined> => {
  try {
    return await read();
  } catch (e) {
    logger.warn(line, e);
    return undefined;
  }
};

interface Report {
  onSuccess?: OnSuccess;
  onFailure?: OnFailure;
  /** Logged with the failure. */
  line?: string;
  /** The caller gets the failure too. */
  failsOn?: boolean;
}

/** Carries out a change and reports its outcome to one callback, once. */
export const reported = async <T>(
  change: () => Promise<T>,
  { onSuccess, onFailure, line, failsOn }: Report,
): Promise<T | undefined> => {
  let result: T;
  try {
    result = await change();
  } catch (e) {
    onFailure?.(messageOf(e));
    if (line) logger.warn(line, e);
    if (failsOn) throw e;
    return undefined;
  }
  onSuccess?.();
  return result;
};
