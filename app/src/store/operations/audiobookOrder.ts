import { signedInMember } from "@/services/account/signedInMember";
import { countChange } from "@/services/changesUnderWay";
import { logger } from "@/services/logger";
import { messageOf, type OnFailure } from "@/services/outcome";
import type { AppThunk } from "@/store";
import { setBox, setTempData } from "@/store/actions";
import type { AudiobookPurchase, TempData } from "@/types";
import { readOrderHistory } from "./orderHistory";
import { refreshQuote } from "./quote";

/**
 * Sends an order or a redemption, and puts what `wordOf` makes of the response into `tempData`, which opens the success
 * sheet. Yields the same; nothing after a failure, or when the member has signed out meanwhile.
 */
export const orderAudiobook =
  (
    send: () => Promise<AudiobookPurchase>,
    wordOf: (purchase: AudiobookPurchase) => TempData,
    onFailure: OnFailure,
  ): AppThunk<Promise<TempData | undefined>> =>
  async (dispatch) => {
    const isSameMember = signedInMember.mark();
    try {
      const purchase = await countChange(send());
      if (!isSameMember()) return undefined;
      if (purchase.box) {
        // The credit that this took may have paid for a book in the box, which now costs money.
        void dispatch(refreshQuote());
        dispatch(setBox(purchase.box));
      }
      void dispatch(readOrderHistory());
      const word = wordOf(purchase);
      dispatch(setTempData(word));
      return word;
    } catch (error) {
      logger.warn("Error ordering an audio book -> ", error);
      if (isSameMember()) onFailure(messageOf(error));
      return undefined;
    }
  };
