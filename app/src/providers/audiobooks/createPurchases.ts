import { audiobookApi, type OrderAnswer } from "@/api/audiobookApi";
import { signedInMember } from "@/services/account/signedInMember";
import { logger } from "@/services/logger";
import type { Account, AudiobookPurchase } from "@/types";
import { loadLibrary, mergeLibrary } from "./loadLibrary";
import { orderOnce } from "./orderOnce";

/** Time for the screens to animate the change of the Hearbits before the account shows the new number. */
const ACCOUNT_DELAY_MS = 2000;

interface Around {
  account?: Account;
  setAccount: (account: Account) => void;
  getReadingChallenge: () => Promise<unknown>;
}

/** The response to the newest purchase: an older one must not overwrite its account. */
let newest: OrderAnswer | undefined;

/** The pending orders, by member and audiobook. */
const underWay = new Map<string, Promise<AudiobookPurchase>>();

export const createPurchases = ({ account: accountBefore, setAccount, getReadingChallenge }: Around) => {
  const take = async (isSameMember: () => boolean, answer: OrderAnswer): Promise<AudiobookPurchase> => {
    const { audioBooks = [], account, earnings, box } = answer;
    if (isSameMember()) {
      newest = answer;
      setTimeout(() => {
        // The response may lack the account. `setAccount` without one would sign the member out.
        if (account && newest === answer && isSameMember()) setAccount(account);
      }, ACCOUNT_DELAY_MS);
      await loadLibrary();
      await mergeLibrary(audioBooks);
    }
    return { audioBooks, earnings, totalEarnings: account?.loyaltyStats?.earnings, box };
  };

  /** Cards, pages and sheets can order the same audiobook. While an order is pending, all of them get its outcome. */
  const order = (id: number, send: () => Promise<OrderAnswer>, onDone?: () => void) => {
    const key = `${signedInMember.id()} ${id}`;
    const run = async () => {
      const isSameMember = signedInMember.mark();
      const hearbits = accountBefore?.loyaltyStats?.earnings ?? 0;
      const answer = await orderOnce({ key, id, hearbits, isSameMember, send });
      onDone?.();
      return take(isSameMember, answer);
    };
    const running = underWay.get(key) ?? run().finally(() => underWay.delete(key));
    underWay.set(key, running);
    return running;
  };

  return {
    purchaseAudiobook: (id: number, withAccount?: boolean, isAudioBookSelection?: boolean) =>
      order(
        id,
        () => audiobookApi.purchaseAudiobook(id, withAccount, isAudioBookSelection),
        () => {
          getReadingChallenge().catch((error) => logger.warn("The reading challenge stays as it was", error));
        },
      ),
    redeemFreeAudiobook: (id: number) => order(id, () => audiobookApi.redeemFreeAudiobook(id)),
    /** Never fails. Yields whether the club has taken the request. */
    requestAudiobook: async (productId: number) => {
      try {
        await audiobookApi.requestAudioBook(productId);
        return true;
      } catch (error) {
        logger.warn("Error preordering audiobook: ", error);
        return false;
      }
    },
  };
};
