/*
 * Reads the payment method through the shared card reader, and saves a new one with a command that
 * reports to the caller's callbacks. After a save, the account is read again and laid over the
 * held one together with the card.
 */
import { accountApi } from "@/api/accountApi";
import { commerceApi } from "@/api/commerceApi";
import type { AccountOperations, CardBody } from "@/providers/account/accountContext";
import type { AccountDeps } from "@/providers/account/accountDeps";
import type { CardReader } from "@/providers/account/cardReader";
import { isClubBusy, sendCommand, tryRead } from "@/services/outcome";

const save = async (card: CardBody) => {
  await commerceApi.addPaymentMethod(card);
  return commerceApi.getPaymentMethod();
};

export const createPaymentOperations = (
  { holder }: AccountDeps,
  cardReader: CardReader,
): Pick<AccountOperations, "addPaymentMethod" | "getPaymentMethod"> => ({
  getPaymentMethod: () => cardReader.read(),

  addPaymentMethod: async (card, onSuccess, onFailure) => {
    const run = holder.run();
    const line = "TCL: addPaymentMethod -> e";
    const sent = await sendCommand(
      async () => {
        const paymentMethod = await save(card).catch((error) => {
          // The club may have saved the card, and the app would go on asking for one.
          if (run.isCurrent() && isClubBusy(error)) void cardReader.read();
          throw error;
        });
        // Comes before the overlay: a read begun earlier may still bring the old card.
        cardReader.discardReads();
        const accountId = holder.get()?.id;
        if (!accountId) return paymentMethod;
        const answer = await tryRead(line, () => accountApi.login({ accountId }));
        // If the account can't be read, `answer` is undefined, the spread adds nothing, and the
        // saved card is stored alone.
        run.overlay({ ...answer?.account, paymentMethod });
        return paymentMethod;
      },
      { onSuccess, onFailure, line },
    );
    return sent?.answer;
  },
});
