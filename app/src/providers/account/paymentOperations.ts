import { accountApi } from "@/api/accountApi";
import { commerceApi, stripeCommerceApi } from "@/api/commerceApi";
import type { AccountOperations } from "@/providers/account/accountContext";
import type { AccountDeps } from "@/providers/account/accountDeps";
import { sendCommand, tryRead } from "@/services/outcome";

export const createPaymentOperations = ({
  holder,
}: AccountDeps): Pick<AccountOperations, "addPaymentMethod" | "getPaymentMethod"> => ({
  getPaymentMethod: () => {
    const run = holder.run();
    return tryRead("TCL: getPaymentMethod -> e", async () => {
      const { paymentProcessor } = await stripeCommerceApi.getPaymentProcessor();
      const paymentMethod =
        paymentProcessor === "STRIPE"
          ? await stripeCommerceApi.getStripePaymentMethod()
          : await commerceApi.getPaymentMethod();
      run.overlay({ paymentMethod });
      return paymentMethod;
    });
  },

  addPaymentMethod: async (card, onSuccess, onFailure) => {
    const run = holder.run();
    const line = "TCL: addPaymentMethod -> e";
    const sent = await sendCommand(
      async () => {
        await commerceApi.addPaymentMethod(card);
        const paymentMethod = await commerceApi.getPaymentMethod();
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
