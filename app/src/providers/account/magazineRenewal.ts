import { accountApi } from "@/api/accountApi";
import { litMagApi } from "@/api/litMagApi";
import type { AccountOperations } from "@/providers/account/accountContext";
import type { AccountHolder } from "@/providers/account/accountHolder";
import { mayHaveArrived, tryRead } from "@/services/outcome";

/** The account, if its magazine is renewed already. */
const findRenewed = async (accountId: number) => {
  const { account } = await accountApi.login({ accountId });
  return account.litMagPolicy?.type === "Member" ? account : undefined;
};

/**
 * Nobody pays twice for a renewal whose answer got lost: the account tells what became of it, now or, if it can't be
 * read, before the next attempt.
 */
export const createMagazineRenewal = (holder: AccountHolder): AccountOperations["litMagCCFailRenew"] => {
  let unsureFor: number | undefined;
  return async (body) => {
    const id = holder.get()?.id;
    const renewed = id !== undefined && unsureFor === id ? await findRenewed(id) : undefined;
    if (renewed) return renewed;
    try {
      return await litMagApi.litmagCCFailRenew(body);
    } catch (error) {
      if (id === undefined || !mayHaveArrived(error)) throw error;
      unsureFor = id;
      const late = await tryRead("The account could not be read after a renewal", () => findRenewed(id));
      if (!late) throw error;
      return late;
    }
  };
};
