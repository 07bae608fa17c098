import { audiobookApi } from "@/api/audiobookApi";
import { signedInMember } from "@/services/account/signedInMember";
import { logger } from "@/services/logger";
import type { Account, AudiobookPurchase } from "@/types";
import { loadLibrary, mergeLibrary } from "./loadLibrary";

/** The screens count the new figures up before the account shows them. */
const ACCOUNT_DELAY_MS = 2000;

interface Around {
  setAccount: (account: Account) => void;
  getReadingChallenge: () => Promise<unknown>;
}

type Answer = Awaited<ReturnType<typeof audiobookApi.purchaseAudiobook>>;

/** The newest purchase tells how the account stands. */
let newest: Answer | undefined;

export const createPurchases = ({ setAccount, getReadingChallenge }: Around) => {
  const take = async (isSameMember: () => boolean, answer: Answer): Promise<AudiobookPurchase> => {
    const { audioBooks, account, earnings, box } = answer;
    if (isSameMember()) {
      newest = answer;
      setTimeout(() => {
        // Without an account the answer says nothing of it; the member stays signed in.
        if (account && newest === answer && isSameMember()) setAccount(account);
      }, ACCOUNT_DELAY_MS);
      await loadLibrary();
      await mergeLibrary(audioBooks);
    }
    return { audioBooks, earnings, totalEarnings: account?.loyaltyStats?.earnings, box };
  };

  return {
    purchaseAudiobook: async (id: number, withAccount?: boolean, isAudioBookSelection?: boolean) => {
      const isSameMember = signedInMember.mark();
      const answer = await audiobookApi.purchaseAudiobook(id, withAccount, isAudioBookSelection);
      getReadingChallenge().catch((error) => logger.warn("The reading challenge stays as it was", error));
      return take(isSameMember, answer);
    },
    redeemFreeAudiobook: async (id: number) => {
      const isSameMember = signedInMember.mark();
      return take(isSameMember, await audiobookApi.redeemFreeAudiobook(id));
    },
    /** Never fails. */
    requestAudiobook: async (productId: number) => {
      try {
        await audiobookApi.requestAudioBook(productId);
      } catch (error) {
        logger.warn("Error preordering audiobook: ", error);
      }
    },
  };
};
