import { commerceApi, stripeCommerceApi } from "@/api/commerceApi";
import type { AccountHolder } from "@/providers/account/accountHolder";
import { cardEntry } from "@/services/account/cardEntry";
import { isClubBusy, tryRead } from "@/services/outcome";
import type { PaymentMethodRecord } from "@/types";

/** Seconds before each retry. */
const pauses = [3, 10, 30, 90];

/** Up to a quarter longer. Phones whose requests have failed together would otherwise all retry together. */
const spread = (seconds: number) => seconds * (1 + Math.random() / 4);

/**
 * Reads the saved card into the account. If the club is busy, the read is retried in the background: without the card,
 * the app would ask the member for one until the next sign-in.
 */
export const createCardReader = (holder: AccountHolder) => {
  // Reads are numbered. The late response of an older one must not replace a card that was saved meanwhile.
  let begun = 0;
  let answered = 0;
  let retry: ReturnType<typeof setTimeout> | undefined;

  /**
   * Resolves after the first attempt, to undefined if it has failed. A newer read takes over the retries. While the member
   * is entering a card, the account stays as it is: the saved card would replace the fields on the page, and be charged
   * instead of the card in them. It is read again after the entry.
   */
  const read = () => {
    const run = holder.run();
    const number = ++begun;
    let processor: string | undefined;
    clearTimeout(retry);

    const ask = async () => {
      processor ??= (await stripeCommerceApi.getPaymentProcessor()).paymentProcessor;
      return processor === "STRIPE"
        ? stripeCommerceApi.getStripePaymentMethod()
        : commerceApi.getPaymentMethod();
    };

    const attempt = (retries = 0): Promise<PaymentMethodRecord | null | undefined> =>
      tryRead("TCL: getPaymentMethod -> e", async () => {
        try {
          const paymentMethod = await ask();
          if (number >= answered) {
            answered = number;
            if (!cardEntry.isUnderWay()) run.overlay({ paymentMethod });
            else if (number === begun) retryLater(0);
          }
          return paymentMethod;
        } catch (error) {
          if (number === begun && isClubBusy(error)) retryLater(retries);
          throw error;
        }
      });

    const retryLater = (retries: number) => {
      const pause = pauses[retries];
      if (!pause) return;
      const again = () => {
        if (!run.isCurrent()) return;
        if (cardEntry.isUnderWay()) retryLater(0);
        else void attempt(retries + 1);
      };
      retry = setTimeout(again, spread(pause) * 1000);
    };

    return attempt();
  };

  /** Ignores the responses of all reads that have begun, and ends their retries. */
  const discardReads = () => {
    answered = ++begun;
    clearTimeout(retry);
  };

  return { read, discardReads };
};

export type CardReader = ReturnType<typeof createCardReader>;
