import { whileSignedIn } from "@/api/apiClient";
import { signedInMember } from "@/services/account/signedInMember";
import { settleChanges } from "@/services/changesUnderWay";
import { logger } from "@/services/logger";
import { outlastDoubleTap } from "@/services/wait";

/**
 * The price of a purchase. The texts are only compared with each other, so any text will do that changes with the
 * price.
 */
export interface Price {
  /** The price on the page at the press. Undefined if the page shows none yet. */
  shown: string | undefined;
  /** Reads the price from the club, and updates the page if it has changed. */
  read: () => Promise<string | undefined>;
}

/** Proof that the price was checked. Every purchase takes it as a parameter, so that no page can forget the check. */
export interface AgreedPrice {
  /** Whether the member who pressed the button is still the one who would pay. */
  isSameMember: () => boolean;
}

const hasChanged = "Your order has changed. Please check its price, then confirm it.";

/**
 * For a retry after a purchase whose response was lost: if the club has been paid after all, the price isn't read
 * again.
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
