/*
 * Sends two message changes to the server and lays the returned list over the held account. Both
 * go through `tryRead`, so a failed request is logged and the caller's promise still resolves.
 */
import { accountApi } from "@/api/accountApi";
import type { AccountOperations } from "@/providers/account/accountContext";
import type { AccountDeps } from "@/providers/account/accountDeps";
import { isPresent } from "@/providers/account/isPresent";
import { tryRead } from "@/services/outcome";

type MessageOperations = Pick<AccountOperations, "markMessageAsSeen" | "createMessage">;

export const createMessageOperations = ({ holder }: AccountDeps): MessageOperations => ({
  markMessageAsSeen: async (messageId) => {
    const accountId = holder.get()?.id;
    if (!accountId) return;
    const run = holder.run();
    await tryRead("Error marking message as seen: ", async () => {
      const messages = await accountApi.markMessageAsSeen(messageId);
      const answer = await accountApi.login({ accountId });
      // `messages` comes after the spread, so the list from the change wins over one in the
      // account. If the login fails, this line isn't reached.
      if (isPresent(messages)) run.overlay({ ...answer.account, messages });
    });
  },

  createMessage: async (messageId) => {
    const run = holder.run();
    await tryRead("Error creating message: ", async () => {
      const messages = await accountApi.createMessage(messageId, true);
      if (isPresent(messages)) run.overlay({ messages });
    });
  },
});
