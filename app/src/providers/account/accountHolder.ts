import { isProspect } from "@/services/account/accountRules";
import { signedInMember } from "@/services/account/signedInMember";
import type { Account } from "@/types";

/**
 * An operation's access to the account while it waits for the server. Once the member has signed out, or another one
 * has signed in, its changes are ignored.
 */
export interface Run {
  isCurrent: () => boolean;
  /** Also does nothing if there is no account and the fields have no id. */
  overlay: (patch: Partial<Account>) => void;
}

export interface AccountHolder {
  get: () => Account | undefined;
  subscribe: (listener: () => void) => () => void;
  /**
   * Merges the fields into the account. If their id is another member's, they replace it, or two members' data would
   * be mixed.
   */
  overlay: (patch: Partial<Account>) => void;
  clear: () => void;
  run: () => Run;
}

/** Removes the password that a form has sent. Later edits send the whole account again, which must not contain it. */
const withoutPassword = ({ password: _, ...account }: Partial<Account> & { password?: unknown }) => account;

/** Calls `onLeave` when a member signs out, or when another account replaces theirs without a sign-out. */
export const createAccountHolder = (onLeave: () => void): AccountHolder => {
  let account: Account | undefined;
  let session = 0;
  const listeners = new Set<() => void>();

  const hold = (next: Account | undefined) => {
    const isAnother = next?.id !== account?.id;
    // A newcomer who types another e-mail address gets another account, but keeps what they have chosen.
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
