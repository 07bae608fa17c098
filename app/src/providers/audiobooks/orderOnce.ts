import { accountApi } from "@/api/accountApi";
import { NoAnswerError } from "@/api/apiClient";
import { audiobookApi, type OrderAnswer } from "@/api/audiobookApi";
import { signedInMember } from "@/services/account/signedInMember";
import { logger } from "@/services/logger";
import { mayHaveCharged, tryRead } from "@/services/outcome";
import { memoryLibrary } from "./audiobookLibrary";
import { mergeFromClub } from "./loadLibrary";

interface Order {
  /** Names the member and the audiobook. */
  key: string;
  id: number;
  /** The member's Hearbits before the order. */
  hearbits: number;
  isSameMember: () => boolean;
  send: () => Promise<OrderAnswer>;
}

/** The orders whose response got lost, with the member's Hearbits before them. */
const unsure = new Map<string, number>();

/** If the order was carried out, the audiobook is in the member's library. */
const findOrder = async (id: number, hearbitsBefore: number): Promise<OrderAnswer | undefined> => {
  const audioBooks = await audiobookApi.getAllAudioBooks();
  if (!audioBooks.some(({ digitalAssetId }) => digitalAssetId === id)) return undefined;
  const accountId = signedInMember.id();
  const answer =
    accountId === undefined
      ? undefined
      : await tryRead("The account could not be read after an order", () => accountApi.login({ accountId }));
  const hearbits = answer?.account.loyaltyStats?.earnings ?? hearbitsBefore;
  return {
    audioBooks,
    account: answer?.account,
    earnings: hearbits - hearbitsBefore,
    box: answer?.box ?? undefined,
  };
};

/**
 * Another device may have bought the audiobook a moment ago, and a second order would take another credit. If the club
 * can't tell, the order is sent all the same. Without a connection it isn't: nobody would know whether it arrived.
 */
const refuseOwned = async (id: number) => {
  try {
    await mergeFromClub();
  } catch (error) {
    if (error instanceof NoAnswerError) throw error;
    logger.warn("The library could not be read before an order", error);
  }
  const isOwned = memoryLibrary.get().some(({ digitalAssetId }) => digitalAssetId === id);
  if (isOwned) throw new Error("This audiobook is in your library already.");
};

/**
 * Sends an order. If the response is lost or the club fails, the library shows whether the order was carried out. If it
 * can't be read either, it is read before the next attempt: the member must not pay twice.
 */
export const orderOnce = async ({ key, id, hearbits, isSameMember, send }: Order): Promise<OrderAnswer> => {
  const before = unsure.get(key) ?? hearbits;
  if (unsure.has(key)) {
    const found = await findOrder(id, before);
    if (found) {
      unsure.delete(key);
      return found;
    }
  } else await refuseOwned(id);
  if (!isSameMember()) throw new Error("The member has signed out");
  try {
    return (await send()) || {};
  } catch (error) {
    if (!mayHaveCharged(error)) throw error;
    unsure.set(key, before);
    const late = isSameMember()
      ? await tryRead("The library could not be read after an order", () => findOrder(id, before))
      : undefined;
    if (!late) throw error;
    unsure.delete(key);
    return late;
  }
};
