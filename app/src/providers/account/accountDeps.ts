import { type AccountHolder, createAccountHolder } from "@/providers/account/accountHolder";
import { forgetMember } from "@/providers/account/forgetMember";
import type { AppStore } from "@/store";

/** What the account operations share. */
export interface AccountDeps {
  holder: AccountHolder;
  store: Pick<AppStore, "dispatch" | "getState">;
  /** Marks the account that a newcomer has just created and cannot sign in with yet. */
  newcomer: { mark: () => void; isHeld: () => boolean; forget: () => void };
}

export const createAccountDeps = (store: AccountDeps["store"]): AccountDeps => {
  const holder = createAccountHolder(() => forgetMember(store));
  let id: number | undefined;
  return {
    holder,
    store,
    newcomer: {
      mark: () => {
        id = holder.get()?.id;
      },
      isHeld: () => id !== undefined && holder.get()?.id === id,
      forget: () => {
        id = undefined;
      },
    },
  };
};
