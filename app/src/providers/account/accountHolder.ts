import { isProspect } from "@/services/account/accountRules";
import { signedInMember } from "@/services/account/signedInMember";
import type { Account } from "@/types";

/**
 * The part an operation plays while it waits for the server. Once the member has signed out, or another one
 * signed in, what it still brings belongs to nobody and is dropped.
 */
export interface Run {
  isCurrent: () => boolean;
  /** Does nothing when nobody is held and the fields name nobody. */
  overlay: (patch: Partial<Account>) => void;
}

export interface AccountHolder {
  get: () => Account | undefined;
  subscribe: (listener: () => void) => () => void;
  /** Lays the fields over the record held now. Another member's record replaces it: two are never mixed. */
  overlay: (patch: Partial<Account>) => void;
  clear: () => void;
  run: () => Run;
}

/** The form that set a password sends it once; no record that is held, and sent again later, may carry it. */
const withoutPassword = ({ password: _, ...account }: Partial<Account> & { password?: unknown }) => account;

/** `onLeave` is told when a member signs out, or gives way to another after a refused sign-in. */
export const createAccountHolder = (onLeave: () => void): AccountHolder => {
  let account: Account | undefined;
  let session = 0;
  const listeners = new Set<() => void>();

  const hold = (next: Account | undefined) => {
    const isAnother = next?.id !== account?.id;
    // A newcomer who types another address goes on with what they have chosen.
    const hasLeft = isAnother && account?.id !== undefined && (!next || !isProspect(account));
    if (isAnother) session += 1;
    account = next;
    signedInMember.change(next?.id);
    for (const listener of listeners) listener();
    if (hasLeft) onLeave();
  };

  const holder: AccountHolder = {
    get: () => account,
    subscribe: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    overlay: (patch) => {
      const isAnother = patch.id !== undefined && patch.id !== account?.id;
      hold({ ...(isAnother ? undefined : account), ...withoutPassword(patch) } as Account);
    },
    clear: () => {
      if (account) hold(undefined);
    },
    run: () => {
      let own = session;
      return {
        isCurrent: () => own === session,
        overlay: (patch) => {
          if (own !== session || (!account && patch.id === undefined)) return;
          holder.overlay(patch);
          own = session;
        },
      };
    },
  };
  return holder;
};
