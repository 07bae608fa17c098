import { whileSignedIn } from "@/api/apiClient";
import { signedInMember } from "@/services/account/signedInMember";
import { settleChanges } from "@/services/changesUnderWay";
import { logger } from "@/services/logger";
import { outlastDoubleTap } from "@/services/wait";

/** What a purchase costs, in any words that tell one price from another. */
export interface Price {
  /** As it stood on the page at the press; nothing where the page has none yet. */
  shown: string | undefined;
  /** Reads it from the club, and puts what has changed on the page. */
  read: () => Promise<string | undefined>;
}

/** Every purchase asks for one, which only `agreeOnPrice` gives: no page can forget to look at the price. */
export interface AgreedPrice {
  /** Whether the member who pressed the button is still the one who would pay. */
  isSameMember: () => boolean;
}

const hasChanged = "Your order has changed. Please check its price, then confirm it.";

/** For a press after a lost answer: an order that turns out to be paid is finished, and not priced again. */
export const unlessPaid = ({ shown, read }: Price, hasPaid: () => Promise<boolean>): Price => ({
  shown,
  read: async () => ((await hasPaid()) ? shown : read()),
});

/**
 * Nobody pays another price than the one on the page. Asked at the press, before a card is saved: it waits for the
 * changes under way and reads the price once more. Yields nothing where the member has to look again, or where the
 * price can't be read, for which the page has words of its own.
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
