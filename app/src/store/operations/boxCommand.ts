import { signedInMember } from "@/services/account/signedInMember";
import { logger } from "@/services/logger";
import type { AppThunk } from "@/store";
import { getShipmentQuote } from "./quote";

/** The status tells a refused sign-in (403), after which the member is on the entry screens. */
export type OnFailure = (message: string, status?: number) => void;

/** Tells whether the member who started an operation is still the one signed in. */
export const memberCheck = () => {
  const isSameMember = signedInMember.mark();
  return async () => isSameMember();
};

/**
 * Sends a box command. Only its own refusal reaches the failure callback: once the server has accepted it,
 * nothing that follows may report it as failed. Yields nothing after a refusal, and nothing for a member who
 * has signed out meanwhile.
 */
export const sendCommand = async <Answer>(
  command: () => Promise<Answer>,
  onFailure?: OnFailure,
): Promise<{ answer: Answer; isSameMember: () => Promise<boolean> } | undefined> => {
  const isSameMember = memberCheck();
  try {
    const answer = await command();
    return (await isSameMember()) ? { answer, isSameMember } : undefined;
  } catch (error) {
    const { message, status } = error as Error & { status?: number };
    onFailure?.(message, status);
  }
};

/**
 * Reads again what an accepted command may have changed. A failed read is logged and what was held stays;
 * an answer that comes after a sign-out is dropped.
 */
export const reread = async <Value>(
  isSameMember: () => Promise<boolean>,
  read: () => Promise<Value>,
  store: (value: Value) => void,
  onFailure?: () => void,
) => {
  let value: Value;
  try {
    value = await read();
  } catch (error) {
    logger.warn("A read of the box or what belongs to it failed", error);
    if (await isSameMember()) onFailure?.();
    return;
  }
  if (await isSameMember()) store(value);
};

/** The quote follows the box by itself; when it fails the last one stays. */
export const refreshQuote = (): AppThunk => (dispatch) => {
  dispatch(getShipmentQuote()).catch(() => {});
};
