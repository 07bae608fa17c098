import { accountApi } from "@/api/accountApi";
import { tryRead } from "@/services/outcome";

/**
 * The member's record as the club has it now, to find out whether a command was carried out when its response got lost.
 * Undefined if it can't be read.
 */
export const readAccount = (accountId: number) =>
  tryRead("The account was not read", async () => (await accountApi.login({ accountId })).account);
