import { accountApi } from "@/api/accountApi";
import { tryRead } from "@/services/outcome";

/**
 * The member's record as the club has it now. It tells what became of a command whose answer got lost; nothing if it
 * can't be read.
 */
export const readAccount = (accountId: number) =>
  tryRead("The account was not read", async () => (await accountApi.login({ accountId })).account);
