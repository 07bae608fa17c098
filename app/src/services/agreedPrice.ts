import { whileSignedIn } from "@/api/apiClient";
import { signedInMember } from "@/services/account/signedInMember";
import { settleChanges } from "@/services/changesUnderWay";
import { logger } from "@/services/logger";
import { outlastDoubleTap } from "@/services/wait";

/** What a purchase costs. The texts are only compared with each other, so any will do that differs with the price. */
export interface Price {
  /** As it stood on the page at the press; nothing where the page has none yet. */
  shown: string | undefined;
  /** Reads it from the club, and puts what has changed on the page. */
  read: () => Promise<string | undefined>;
}

/** Proof that the price was checked. Every purchase takes it as a parameter, so that no page can forget the check. */
export interface AgreedPrice {
  /** Whether the member who pressed the button is still the one who would pay. */
  isSameMember: () => boolean;
}

const hasChanged = "Your order has changed. Please check its price, then confirm it.";

/**
 * For the press after a purchase whose answer got lost: if the club has been paid after all, the purchase is only
 * finished, and its price isn't read again.
 */
export const unlessPaid = ({ shown, read }: Price, hasPaid: () => Promise<boolean>): Price => ({
  shown,
  read: async () => ((await hasPaid()) ? shown : read()),
});

/**
 * Makes sure that nobody pays another price than the one on the page. Call it at the press, before a card is saved: it
 * waits for pending changes and reads the price once more. Returns undefined if the price differs or can't be read. In
 * the second case `onFailure` gets no message, as the page has its own.
 */
export const agreeOnPrice = async (
  { shown, read }: Price,
  onFailure: (message?: string) => void,
): Promise<AgreedPrice | undefined> => {
  const isSameMember = signedInMember.mark();
  try {
    const price = await whileSignedIn(settleChanges().then(read));
    if (price !== undefined && price === shown) return { isSameMember };
    await outlastDoubleTap();
    onFailure(hasChanged);
  } catch (error) {
    logger.warn("The price could not be read", error);
    onFailure();
  }
  return undefined;
};
