/*
 * Passes the password requests on to the account API. The three differ in how they fail: a failed
 * reset e-mail is logged here, a failed token check gives a fallback, and a failed password change
 * reaches the caller.
 */
import { accountApi } from "@/api/accountApi";
import type { AccountOperations } from "@/providers/account/accountContext";
import type { AccountDeps } from "@/providers/account/accountDeps";
import { logger } from "@/services/logger";
import { tryRead } from "@/services/outcome";
import { setTempData } from "@/store/actions";

type PasswordOperations = Pick<
  AccountOperations,
  "resetPassword" | "checkHasValidPasswordResetToken" | "changePassword"
>;

export const createPasswordOperations = ({ store }: AccountDeps): PasswordOperations => ({
  resetPassword: async (email, onSuccess, onFailure) => {
    try {
      // The endpoint reports to the callbacks itself and then fails as well.
      await accountApi.resetPassword(email, onSuccess, onFailure);
    } catch (e) {
      logger.warn("Error sending reset password email", e);
    }
  },

  checkHasValidPasswordResetToken: async (token) => {
    const email = await tryRead("TCL: checkHasValidPasswordResetToken -> e", async () => {
      const tokenEmailAddress = await accountApi.checkHasValidPasswordResetToken(token);
      // The spread keeps the other temporary fields beside the new address.
      store.dispatch(setTempData({ ...store.getState().tempData, tokenEmailAddress }));
      return tokenEmailAddress;
    });
    // A failed check and one without an address give the same fallback.
    return email ?? "";
  },

  changePassword: async (body) => {
    // Isn't caught, so the form must handle a rejection.
    await accountApi.changePassword(body);
  },
});
