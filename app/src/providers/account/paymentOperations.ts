import { accountApi } from "@/api/accountApi";
import { commerceApi } from "@/api/commerceApi";
import type { AccountOperations } from "@/providers/account/accountContext";
import type { AccountDeps } from "@/providers/account/accountDeps";
import type { CardReader } from "@/providers/account/cardReader";
import { sendCommand, tryRead } from "@/services/outcome";

export const createPaymentOperations = (
  { holder }: AccountDeps,
  cardReader: CardReader,
): Pick<AccountOperations, "addPaymentMethod" | "getPaymentMethod"> => ({
  getPaymentMethod: cardReader.read,

  addPaymentMethod: async (card, onSuccess, onFailure) => {
    const run = holder.run();
    const line = "TCL: addPaymentMethod -> e";
    const sent = await sendCommand(
      async () => {
        await commerceApi.addPaymentMethod(card);
        const paymentMethod = await commerceApi.getPaymentMethod();
        cardReader.discardReads();
        const accountId = holder.get()?.id;
        if (!accountId) return paymentMethod;
        const answer = await tryRead(line, () => accountApi.login({ accountId }));
        run.overlay({ ...answer?.account, paymentMethod });
        return paymentMethod;
      },
      { onSuccess, onFailure, line },
    );
    return sent?.answer;
  },
});
